import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { EnumStoryActionType } from '@/core/enums';
import { store } from '@/core/store';
import { openUrl } from '@/platform/links';

import StoriesViewer from './StoriesViewer';

jest.mock('@/platform/links');
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

test('a screen reader that takes a story for one thing can follow its button', () => {
  jest.useFakeTimers();
  const link = { actionText: 'Read', actionType: EnumStoryActionType.web, actionLink: 'https://a.io' };
  const slides = [{ slide_id: 1, text: 'News', img: 'https://a.io/1.png', ...link }];
  const groups = [{ id: 1, name: 'Group', logo: '', priority: 1, slides }];
  const close = jest.fn();
  render(
    <Provider store={store}>
      <NavigationContainer>
        <StoriesViewer groups={groups} start={{ group: 0, slide: 0 }} onSeen={() => {}} onClose={close} />
      </NavigationContainer>
    </Provider>,
  );

  const story = screen.getByLabelText('News');
  expect(story.props.accessibilityActions).toEqual([{ name: 'open', label: 'Read' }]);
  fireEvent(story, 'accessibilityAction', { nativeEvent: { actionName: 'Read' } });
  act(() => jest.advanceTimersByTime(300));
  expect(close).toHaveBeenCalled();
  expect(openUrl).toHaveBeenCalledWith('https://a.io');
});
