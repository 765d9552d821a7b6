import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useImperativeHandle as mockUseHandle, type PropsWithChildren, type ReactElement } from 'react';
import { Text } from 'react-native';
import type { SwipeableProps } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { makeMutable } from 'react-native-reanimated';
import { Provider } from 'react-redux';

import { store } from '@/core/store';
import { copyText } from '@/platform/clipboard';

import { Button } from './Button';
import { Copy } from './Copy';
import { Input } from './Input';
import { SwipeableItem, type SwipeAction } from './SwipeableItem';
import { Touchable } from './Touchable';
import { TouchableScaleAnimated } from './TouchableScaleAnimated';

jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn(() => Promise.resolve()) }));

const mockClose = jest.fn();
const mockDrag = makeMutable(0);
jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () => ({
  __esModule: true,
  default: function Row({ ref, renderRightActions, children }: SwipeableProps) {
    const methods = { close: mockClose, openLeft: jest.fn(), openRight: jest.fn(), reset: jest.fn() };
    mockUseHandle(ref, () => methods);
    return (
      <>
        {renderRightActions?.(mockDrag, mockDrag, methods)}
        {children}
      </>
    );
  },
}));

const App = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const show = (control: ReactElement) => render(control, { wrapper: App });

interface Look {
  opacity?: number;
  transform?: { scale?: number; translateX?: number }[];
}

/** How every animated layer is drawn at this moment. */
const looks = () =>
  screen.UNSAFE_root.findAll(({ type, props }) => typeof type === 'string' && props.jestAnimatedStyle).map(
    ({ props }): Look => props.jestAnimatedStyle.value,
  );
const scales = () =>
  looks().flatMap(({ transform = [] }) =>
    transform.map(({ scale }) => scale).filter((scale) => scale !== undefined),
  );

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('a button takes every press, but none while it is disabled or loading', () => {
  const onPress = jest.fn();
  show(<Button type="blue" text="Save" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(onPress).toHaveBeenCalledTimes(2);

  for (const state of [{ disabled: true }, { loading: true }]) {
    show(<Button type="blue" text="Save" onPress={onPress} {...state} />);
    fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  }
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('a card shrinks only while it is pressed', () => {
  show(
    <TouchableScaleAnimated onPress={() => {}}>
      <Text>Card</Text>
    </TouchableScaleAnimated>,
  );
  fireEvent(screen.getByRole('button'), 'pressIn');
  act(() => jest.advanceTimersByTime(300));
  expect(scales()).toEqual([0.95]);
  fireEvent(screen.getByRole('button'), 'pressOut');
  act(() => jest.advanceTimersByTime(300));
  expect(scales()).toEqual([1]);
});

test('the check mark answers a copy, and stays two seconds from the last press', async () => {
  show(<Copy data="0xabc" />);
  const press = () => act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Copy' })));
  const isChecked = async (afterMs: number) => {
    await act(() => jest.advanceTimersByTimeAsync(afterMs));
    const [copy = 0, check = 0] = scales();
    return check > copy;
  };

  await press();
  expect(copyText).toHaveBeenCalledWith('0xabc');
  expect(await isChecked(1000)).toBe(true);
  await press();
  expect(await isChecked(1500)).toBe(true);
  expect(await isChecked(1500)).toBe(false);

  jest.mocked(copyText).mockRejectedValueOnce(new Error('refused'));
  await press();
  expect(await isChecked(1000)).toBe(false);

  screen.rerender(<Copy data="" />);
  await press();
  expect(await isChecked(1000)).toBe(false);
});

test('the actions of a row come in with the drag, and one of them closes the row before it runs', () => {
  const steps: string[] = [];
  mockClose.mockImplementation(() => steps.push('close'));
  const onPress = () => steps.push('delete');
  show(
    <SwipeableItem rightActions={[{ icon: 'bin', text: 'Delete', onPress }]}>
      <Text>Row</Text>
    </SwipeableItem>,
  );
  const stripAt = (drag: number) => {
    act(() => {
      mockDrag.set(drag);
      jest.advanceTimersByTime(50);
    });
    const [strip] = looks();
    return { opacity: strip?.opacity, shift: strip?.transform?.[0]?.translateX };
  };

  expect(stripAt(-30)).toEqual({ opacity: 0.5, shift: 30 });
  expect(stripAt(-60)).toEqual({ opacity: 1, shift: 0 });
  expect(stripAt(-200)).toEqual({ opacity: 1, shift: 0 });
  fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  expect(steps).toEqual(['close', 'delete']);
});

test('a screen reader, which cannot swipe a row, is offered its actions where the row is pressed', () => {
  const remove = jest.fn();
  const row = (...rightActions: SwipeAction[]) => (
    <SwipeableItem rightActions={rightActions}>
      <Touchable>
        <Text>Bitcoin</Text>
      </Touchable>
    </SwipeableItem>
  );
  const button = () => screen.getByRole('button', { name: 'Bitcoin' });

  show(row({ icon: 'bin', text: 'Delete', onPress: remove }));
  expect(button()).toHaveProp('accessibilityActions', [{ name: 'Delete', label: 'Delete' }]);
  fireEvent(button(), 'accessibilityAction', { nativeEvent: { actionName: 'Delete' } });
  expect(remove).toHaveBeenCalledTimes(1);

  // Android forgets them only for others, be it none.
  screen.rerender(row());
  expect(button()).toHaveProp('accessibilityActions', []);
});

test('a password is shown on request, and a reset asks the caller for an empty text', () => {
  const onReset = jest.fn();
  show(
    <Input
      label="Password"
      secureTextEntry
      error={{ text: 'Too short' }}
      reset={{ visible: true, onPress: onReset }}
    />,
  );
  expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', true);
  fireEvent.press(screen.getByRole('button', { name: 'Show password' }));
  expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', false);
  expect(screen.getByText('Too short')).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  expect(onReset).toHaveBeenCalledWith('');
});
