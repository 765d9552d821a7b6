import { act, renderHook } from '@testing-library/react-native';

import { useSavedSwitch } from './useSavedSwitch';

test('quick taps are saved one after the other, and only the last one counts', async () => {
  const answers: { isOn: boolean; accept: () => void; refuse: () => void }[] = [];
  const save = (isOn: boolean) =>
    new Promise<void>((accept, refuse) => answers.push({ isOn, accept, refuse: () => refuse(new Error()) }));
  const { result } = renderHook(() => useSavedSwitch(false, save));
  const tap = (isOn: boolean) => act(async () => void result.current[1](isOn));

  await tap(true);
  await tap(false);
  await tap(true);
  await tap(false);
  expect(result.current[0]).toBe(false);
  expect(answers.map(({ isOn }) => isOn)).toEqual([true]);
  await act(async () => answers[0]?.accept());
  expect(answers.map(({ isOn }) => isOn)).toEqual([true, false]);
  await act(async () => answers[1]?.accept());

  await tap(true);
  expect(result.current[0]).toBe(true);
  await act(async () => answers[2]?.refuse());
  expect(result.current[0]).toBe(false);
});
