import { View } from 'react-native';

import { useGetTabNavigatorHeight } from '@/hooks/useGetTabNavigatorHeight';

/** Keeps the end of a tab screen's content clear of the floating tab bar. */
export function TabNavigatorHeight() {
  return <View style={{ height: useGetTabNavigatorHeight() }} />;
}
