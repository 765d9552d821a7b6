import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Calls back when the screen is removed, by its back button, the system or a gesture; a screen that opens above it
 * is no leave.
 */
export function useOnLeave(onLeave: () => void) {
  const navigation = useNavigation();
  const leave = useEffectEvent(onLeave);

  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation]);
}
