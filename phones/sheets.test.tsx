import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ReactNode } from 'react';
import { DeviceEventEmitter, Text } from 'react-native';
import { Provider } from 'react-redux';

import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { SheetsProvider } from '@/components/sheet/SheetsProvider';
import { store } from '@/core/store';
import { closeOverlays } from '@/platform/backButton';
import { osName } from '@/platform/device';

const sheets = ['Lower', 'Upper'].map((title) => ({ title, forwardRef: createRef<SheetHandle>() }));
const listOpen = () => sheets.map(({ title }) => title).filter((title) => screen.queryByText(title));

/** Sheets rise once they know how high they are, and go on by a frame at a time. */
const glide = async () => {
  for (const { props } of screen.UNSAFE_root.findAll(({ type }) => typeof type === 'string')) {
    props.onLayout?.({ nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 400 } } });
    props.onContentSizeChange?.(390, 200);
  }
  for (let passed = 0; passed < 500; passed += 10) await act(async () => jest.advanceTimersByTime(10));
};

const pressBack = () =>
  osName === 'android'
    ? act(() => DeviceEventEmitter.emit('hardwareBackPress'))
    : fireEvent(screen.getByText('Upper'), 'accessibilityEscape');

const Page = ({ content }: { content?: ReactNode }) => (
  <Provider store={store}>
    <SheetsProvider>
      <Text>Page</Text>
      {sheets.map((sheet) => (
        <BottomSheetModalCustom key={sheet.title} {...sheet} content={content} />
      ))}
    </SheetsProvider>
  </Provider>
);

async function open({ title, forwardRef }: (typeof sheets)[number]) {
  act(() => forwardRef.current?.present());
  await screen.findByText(title);
  await glide();
}

test('two sheets, one above the other: Back closes the upper one, a pressed message both', async () => {
  jest.useFakeTimers();
  render(<Page />);
  for (const sheet of sheets) await open(sheet);

  pressBack();
  await glide();
  expect(listOpen()).toEqual(['Lower']);
  await open(sheets[1]!);
  act(closeOverlays);
  await glide();
  expect(listOpen()).toEqual([]);
});

test('a sheet that cannot be drawn: the page below stays, and the sheet offers to try again', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  let isBroken = true;
  const Content = () => {
    if (isBroken) throw new Error('No data');
    return <Text>Content</Text>;
  };
  render(<Page content={<Content />} />);
  await open(sheets[0]!);
  screen.getByText('Page');

  isBroken = false;
  fireEvent.press(screen.getByText('Try again'));
  screen.getByText('Content');
});
