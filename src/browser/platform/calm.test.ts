/** @jest-environment jsdom */
test('work that nobody waits for comes piece by piece, once nothing has moved for a while', async () => {
  jest.useFakeTimers();
  const { whenCalm } = await import('./calm');
  await jest.advanceTimersByTimeAsync(1000);
  const done: string[] = [];
  whenCalm().then(() => done.push('texts'));
  whenCalm().then(() => done.push('coins'));

  await jest.advanceTimersByTimeAsync(60);
  expect(done).toEqual(['texts']);

  window.dispatchEvent(new Event('scroll'));
  await jest.advanceTimersByTimeAsync(800);
  window.dispatchEvent(new Event('touchmove'));
  await jest.advanceTimersByTimeAsync(800);
  expect(done).toEqual(['texts']);

  await jest.advanceTimersByTimeAsync(300);
  expect(done).toEqual(['texts', 'coins']);
});
