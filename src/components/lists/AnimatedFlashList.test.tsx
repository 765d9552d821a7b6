import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View, type ViewProps } from 'react-native';

import { AnimatedFlashList } from './AnimatedFlashList';

test('a row that tells its size when the list has become shorter does no harm', () => {
  const reports: (() => void)[] = [];
  const Row = ({ index, onLayout, ...row }: ViewProps & { index: number }) => (
    <View {...row} testID={`row ${index}`} onLayout={(event) => reports.push(() => onLayout?.(event))} />
  );
  const listOf = (data: string[]) => (
    <AnimatedFlashList data={data} renderItem={() => null} CellRendererComponent={Row} />
  );
  const { rerender } = render(listOf(['first', 'last']));
  fireEvent(screen.getByTestId('row 1'), 'layout', { nativeEvent: { layout: { width: 300, height: 40 } } });
  rerender(listOf(['first']));
  act(() => reports.forEach((report) => report()));
  expect(reports).toHaveLength(1);
});
