import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { store } from '@/core/store';

import { OutsidePage } from './OutsidePage';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const findPage = () => screen.UNSAFE_getByProps({ incognito: true });

test.each(['contentProcessDidTerminate', 'renderProcessGone'])(
  'a page begins anew after %s, and after the next one only when somebody wants it',
  (end) => {
    render(
      <Provider store={store}>
        <OutsidePage title="X" source={{ uri: 'https://x.com/' }} onReport={jest.fn()} />
      </Provider>,
    );
    const first = findPage();
    fireEvent(first, end);
    expect(findPage() === first).toBe(false);

    fireEvent(findPage(), end);
    expect(findPage).toThrow();
    fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
    findPage();
  },
);
