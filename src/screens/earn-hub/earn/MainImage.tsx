import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Picture } from '@/components/pictures/Picture';
import { useColors } from '@/theme';

import type { useRewardsAnimation } from './useRewardsAnimation';

interface MainImageProps {
  height: number;
  animations: ReturnType<typeof useRewardsAnimation>;
  /** Stands over the picture and fades before it. */
  children: ReactNode;
}

/** The picture at the top of the hub, which grows and fades as the page moves over it. */
export function MainImage({ height, animations, children }: MainImageProps) {
  const { isDark } = useColors();

  return (
    <View style={{ height }}>
      {/* Pulled down, the picture also fills the room above. Below, it would shine through between the rewards. */}
      <View style={[styles.frame, { top: -height }]} aria-hidden>
        <Animated.View style={[{ marginTop: height, height }, animations.imageContainerAnimation]}>
          <Picture
            name={isDark ? 'earn_background_dark' : 'earn_background_light'}
            style={StyleSheet.absoluteFill}
            contentFit="cover"
          />
        </Animated.View>
      </View>
      <Animated.View style={[styles.timer, animations.opacityTimerAnimation]}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden' },
  timer: { position: 'absolute', left: 0, right: 0, bottom: 110, alignItems: 'center' },
});
