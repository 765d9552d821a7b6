import { readOutline } from './iconOutline';

test('the shapes of an icon become one, each where it stood', () => {
  const icon = `<svg width="24"><path d="m15 18-6-6" /><line x1="2" x2="5" y1="9" y2="9" />
    <circle cx="8" cy="8" r="6" /><rect width="8" height="4" x="2" y="3" rx="1" /></svg>`;
  expect(readOutline(icon)).toBe(
    'M0 0m15 18-6-6' +
      'M0 0M2 9L5 9' +
      'M0 0M2 8a6 6 0 0 1 12 0a6 6 0 0 1 -12 0z' +
      'M0 0M3 3h6a1 1 0 0 1 1 1v2a1 1 0 0 1 -1 1h-6a1 1 0 0 1 -1 -1v-2a1 1 0 0 1 1 -1z',
  );
});
