import { View } from 'react-native';

import type { ScaledProps } from '@/components/pictures/Scaled';

/** The browser moves it by itself, so a button doesn't wait for the animation package. */
export function Scaled({ scale, duration, children }: ScaledProps) {
  const style = {
    transform: [{ scale }],
    transitionProperty: 'transform',
    transitionDuration: `${duration}ms`,
  };
  return <View style={style}>{children}</View>;
}
