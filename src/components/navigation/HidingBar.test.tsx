import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { getAnimatedStyle, makeMutable } from 'react-native-reanimated';

import { TabBarHideProgressContext } from '@/hooks/useAnimTabNavigator';

import { HidingBar } from './HidingBar';

test('a bar is in its place until somebody scrolls, and comes back when a keyboard reaches it', async () => {
  const progress = makeMutable(0);
  render(
    <TabBarHideProgressContext value={progress}>
      <HidingBar depth={90}>
        <Text>Home</Text>
      </HidingBar>
    </TabBarHideProgressContext>,
  );
  expect(getAnimatedStyle(screen.root)).toMatchObject({ transform: [{ translateY: 1 }] });
  act(() => progress.set(1));
  fireEvent(screen.getByText('Home'), 'focus');
  await waitFor(() => expect(progress.get()).toBe(0));
});
