import { render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { getAnimatedStyle } from 'react-native-reanimated';

import { TabBarHideProgressContext, useTabBarHideProgress } from '@/hooks/useAnimTabNavigator';

import { HidingBar } from './HidingBar';

function Tabs({ children }: { children: ReactNode }) {
  return <TabBarHideProgressContext value={useTabBarHideProgress()}>{children}</TabBarHideProgressContext>;
}

test('a bar is in its place until somebody scrolls', () => {
  render(
    <HidingBar depth={90}>
      <Text>Home</Text>
    </HidingBar>,
    { wrapper: Tabs },
  );
  expect(getAnimatedStyle(screen.root)).toMatchObject({ transform: [{ translateY: 1 }] });
});
