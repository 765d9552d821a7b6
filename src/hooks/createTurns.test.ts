import { createTurns } from './createTurns';

test('one begins after the other has left, and whoever gives up is passed over', () => {
  const takeTurn = createTurns();
  const begun: string[] = [];
  const [leaveFirst, leaveSecond, leaveThird] = ['first', 'second', 'third'].map((name) =>
    takeTurn(() => begun.push(name)),
  );
  expect(begun).toEqual(['first']);

  leaveSecond?.();
  expect(begun).toEqual(['first']);
  leaveFirst?.();
  expect(begun).toEqual(['first', 'third']);
  leaveThird?.();
  takeTurn(() => begun.push('last'));
  expect(begun).toEqual(['first', 'third', 'last']);
});
