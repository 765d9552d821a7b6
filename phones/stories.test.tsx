import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';

import { store } from '@/core/store';
import StoriesViewer from '@/screens/home/stories/StoriesViewer';

const slides = [1, 2, 3, 4].map((id) => ({ slide_id: id, text: `Slide ${id}`, img: `${id}.png` }));
const groups = [{ id: 1, name: 'Group', logo: '', priority: 1, slides }];

const findShown = () => slides.find(({ text }) => screen.queryByText(text));

/** Animations go on by a frame at a time. */
const wait = async (time: number) => {
  for (let passed = 0; passed < time; passed += 10) await act(async () => jest.advanceTimersByTime(10));
};

const loadPicture = () => {
  const [picture] = screen.UNSAFE_root.findAll(
    ({ type, props: { source } }) =>
      typeof type === 'string' && JSON.stringify(source ?? '').includes(`"${findShown()?.img}"`),
  );
  fireEvent(picture!, 'load', { nativeEvent: {} });
};

const open = (slide: number) =>
  render(
    <Provider store={store}>
      <NavigationContainer>
        <StoriesViewer groups={groups} start={{ group: 0, slide }} onSeen={() => {}} onClose={() => {}} />
      </NavigationContainer>
    </Provider>,
  );

test.each([
  ['back', 2, 50, [1, 2]],
  ['on', 2, 300, [3, 4]],
  ['back from the first', 1, 50, [1, 2]],
])('after a quick tap %s stories go on', async (_, start, pageX, expected) => {
  jest.useFakeTimers();
  open(start - 1);
  loadPicture();
  await wait(1000);

  const story = screen.getByLabelText(/^Slide/);
  const touch = { nativeEvent: { pageX, pageY: 300 }, persist() {}, currentTarget: { measure() {} } };
  fireEvent(story, 'responderGrant', touch);
  await wait(80);
  fireEvent(story, 'responderRelease', touch);
  const turned = findShown()?.slide_id;
  // The next picture is on the phone already. Only after it the story hears that the finger has left.
  await wait(30);
  if (turned !== start) loadPicture();
  await wait(5500);
  expect([turned, findShown()?.slide_id]).toEqual(expected);
});

test('a story waits while another app is in front, also one whose picture comes then', async () => {
  jest.useFakeTimers();
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
  const turnApp = (state: AppStateStatus) =>
    act(() => {
      AppState.currentState = state;
      listeners.forEach((listener) => listener(state));
    });
  const shown: unknown[] = [];
  const look = async (time: number) => {
    await wait(time);
    shown.push(findShown()?.slide_id);
  };

  open(0);
  turnApp('background');
  loadPicture();
  await look(6000);
  turnApp('active');
  await look(3000);
  turnApp('background');
  await look(6000);
  turnApp('active');
  await look(2500);
  expect(shown).toEqual([1, 1, 1, 2]);
});
