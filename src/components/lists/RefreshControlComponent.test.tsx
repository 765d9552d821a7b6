import { render } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { Provider } from 'react-redux';

import { store } from '@/core/store';

import { RefreshControlComponent } from './RefreshControlComponent';

let mockIsShown = true;
jest.mock('@/hooks/useIsScreenShown', () => ({ useIsScreenShown: () => mockIsShown }));

test('whoever leaves during a refresh finds its spinner gone, and sees that of the next one', () => {
  const draw = (refreshing: boolean) => (
    <Provider store={store}>
      <RefreshControlComponent refreshing={refreshing} />
    </Provider>
  );
  const page = render(draw(true));
  const isSpinning = (refreshing: boolean, isShown: boolean) => {
    mockIsShown = isShown;
    page.rerender(draw(refreshing));
    return page.UNSAFE_getByType(RefreshControl).props.refreshing;
  };

  expect(isSpinning(true, true)).toBe(true);
  expect(isSpinning(true, false)).toBe(false);
  expect(isSpinning(true, true)).toBe(false);
  expect(isSpinning(false, true)).toBe(false);
  expect(isSpinning(true, true)).toBe(true);
});
