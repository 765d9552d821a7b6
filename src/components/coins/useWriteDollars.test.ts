import { renderHook } from '@testing-library/react-native';

import { AppData } from '@/hooks/testing/AppData';

import { useWriteDollars } from './useWriteDollars';

test('only amounts that somebody hides are hidden', () => {
  const write = renderHook(useWriteDollars, { wrapper: AppData }).result.current;
  expect([write(250), write(250, { isHidden: true })]).toEqual(['$ 250.00', '*****']);
});
