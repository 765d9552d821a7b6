import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useImperativeHandle as mockUseHandle, type ComponentProps } from 'react';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import type { BottomSheetModalCustom } from '@/components/sheet/BottomSheetModalCustom';
import { store } from '@/core/store';

import { changePart, listPart } from './dateParts';
import { PickerModal } from './PickerModal';
import type { WheelProps } from './Wheel';

const mockSheet = { present: jest.fn(), dismiss: jest.fn() };
jest.mock('@/components/sheet/BottomSheetModalCustom', () => ({
  BottomSheetModalCustom: (props: ComponentProps<typeof BottomSheetModalCustom>) => {
    mockUseHandle<object | null, object>(props.forwardRef, () => mockSheet);
    return (
      <>
        {props.renderTitle?.()}
        {props.renderHeaderClose?.()}
        {props.content}
      </>
    );
  },
}));

let mockWheel: WheelProps<string>;
jest.mock('./Wheel', () => ({ Wheel: (props: WheelProps<string>) => void (mockWheel = props) }));

const data = ['usd', 'btc', 'eth'].map((value) => ({ value, label: value.toUpperCase() }));
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const press = (name: string) => fireEvent.press(screen.getByText(name));

test('a choice counts when it is saved, and is forgotten when the sheet closes in any other way', () => {
  const setSelected = jest.fn();
  const picker = (selected: string) => (
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <PickerModal data={data} selected={selected} setSelected={setSelected}>
          <Text>Currency</Text>
        </PickerModal>
      </Provider>
    </SafeAreaProvider>
  );
  const { rerender } = render(picker('usd'));

  press('Currency');
  act(() => mockWheel.onChange('btc'));
  expect(mockWheel.value).toBe('btc');
  expect(setSelected).not.toHaveBeenCalled();

  // Closed by its backdrop, and meanwhile the caller chose something else.
  rerender(picker('eth'));
  press('Currency');
  expect(mockWheel.value).toBe('eth');
  press('Save');
  expect(setSelected).toHaveBeenLastCalledWith('eth');

  press('Currency');
  act(() => mockWheel.onChange('btc'));
  press('Save');
  expect(setSelected).toHaveBeenLastCalledWith('btc');
});

test('a changed date stays in its month and within its limits', () => {
  const january = new Date(2024, 0, 31, 10, 30);
  expect(changePart(january, 'month', 1, {})).toEqual(new Date(2024, 1, 29, 10, 30));
  expect(changePart(january, 'day', 1, { minimumDate: new Date(2024, 0, 5) })).toEqual(new Date(2024, 0, 5));
  expect(changePart(january, 'year', 2030, { maximumDate: january })).toEqual(january);
  expect(listPart('day', new Date(2023, 1, 3), {}, []).at(-1)).toEqual({ value: 28, label: '28' });
});
