import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Calls back when the screen is removed, by its back button, the system or a gesture; not when another screen opens
 * above it.
 */
export function useOnLeave(onLeave: () => void) {
  const navigation = useNavigation();
  const leave = useEffectEvent(onLeave);

  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation]);
}
