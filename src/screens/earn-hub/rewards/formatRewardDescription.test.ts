import { formatRewardDescription } from './formatRewardDescription';

test('a description keeps its looks as long as it is short without them', () => {
  const short = `<b>${'a'.repeat(78)}</b>&nbsp;<i>b</i>`;
  expect(formatRewardDescription(short)).toBe(short);
  expect(formatRewardDescription(`<ul><li>${'a'.repeat(80)}</li></ul> &amp; <b`)).toBe(
    `<p>${'a'.repeat(80)} &amp; </p>`,
  );
  expect(formatRewardDescription(undefined)).toBe('');
});

test('a description of endless beginnings of tags holds nobody up', () => {
  const start = performance.now();
  formatRewardDescription('<'.repeat(100_000));
  expect(performance.now() - start).toBeLessThan(1000);
});
