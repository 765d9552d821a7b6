import { renderHook } from '@testing-library/react-native';

import { AppData } from '@/hooks/testing/AppData';

import { useWriteAmount } from './useWriteAmount';

test('amounts stay beside their currency, and only those that somebody hides are hidden', () => {
  const write = renderHook(useWriteAmount, { wrapper: AppData }).result.current;
  expect([write(250), write(250, { isHidden: true })]).toEqual(['$\u00a0250.00', '*****']);
});
