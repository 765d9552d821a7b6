import { act, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebView } from 'react-native-webview';

import { ChartPage } from './ChartPage';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

/** What the web view does with an address before it loads it. */
const { createOnShouldStartLoadWithRequest } = jest.requireActual<{
  createOnShouldStartLoadWithRequest: (...rules: unknown[]) => (event: object) => void;
}>('react-native-webview/src/WebViewShared');

test.each([
  ['about:srcdoc', true],
  ['https://example.com/widget', true],
  ['http://example.com/widget', false],
  ['tel:112', false],
  ['sms:112', false],
  ['market://details?id=app', false],
])('an outside script that goes to %s opens no other app', (url, isLoaded) => {
  const openApp = jest.spyOn(Linking, 'canOpenURL');
  const load = jest.fn();
  render(<ChartPage html="" title="Chart" isVisible />);
  const { originWhitelist, onShouldStartLoadWithRequest } = screen.UNSAFE_getByType(WebView).props;

  const ask = createOnShouldStartLoadWithRequest(load, originWhitelist, onShouldStartLoadWithRequest);
  ask({ nativeEvent: { url, lockIdentifier: 1 } });
  expect(load).toHaveBeenCalledWith(isLoaded, url, 1);
  expect(openApp).not.toHaveBeenCalled();
});

test.each(['onContentProcessDidTerminate', 'onRenderProcessGone'])(
  'begins anew after %s, but not unseen',
  (end) => {
    const { rerender } = render(<ChartPage html="" title="Chart" isVisible />);
    const ended = screen.UNSAFE_getByType(WebView);
    act(() => ended.props[end]());
    const revived = screen.UNSAFE_getByType(WebView);
    expect(revived === ended).toBe(false);

    rerender(<ChartPage html="" title="Chart" isVisible={false} />);
    act(() => revived.props[end]());
    expect(screen.UNSAFE_queryByType(WebView)).toBeNull();
    rerender(<ChartPage html="" title="Chart" isVisible />);
    expect(screen.UNSAFE_getByType(WebView)).toBeTruthy();
  },
);
