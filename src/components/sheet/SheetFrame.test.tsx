import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';

import { SheetFrame } from './SheetFrame';

const Page = ({ isSheetOpen = false }) => (
  <View>
    <Touchable aria-label="Sort" onPress={() => {}} />
    {isSheetOpen && (
      <SheetFrame onClose={() => {}}>
        <Touchable aria-label="By price" onPress={() => {}} />
      </SheetFrame>
    )}
  </View>
);

function press(label: string) {
  const button = { label, isConnected: true };
  fireEvent.press(screen.getByLabelText(label), { currentTarget: button });
  return button;
}

test.each([
  ['leads a screen reader back to what has opened it', 300, 1],
  ['leaves a screen reader alone if it has opened by itself', 5000, 0],
])('a closed sheet %s', (_, pause, times) => {
  jest.useFakeTimers();
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReset().mockReturnValue();
  const { rerender } = render(<Page />);
  const opener = press('Sort');
  jest.advanceTimersByTime(pause);
  rerender(<Page isSheetOpen />);
  press('By price');
  rerender(<Page />);
  jest.runAllTimers();
  expect(lead.mock.calls).toEqual(Array(times).fill([opener, 'focus']));
});
