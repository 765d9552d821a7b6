import { renderHook } from '@testing-library/react-native';

import { useSlideShow } from './useSlideShow';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

test('the first words stand below the first picture', () => {
  const { slide, progress } = renderHook(useSlideShow).result.current;
  expect(progress.get()).toBe(slide);
});
