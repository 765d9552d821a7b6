import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { useThemeStyles } from '@/theme';

import { createSwitchColors } from './switchColors';
import type { SwitchStyledProps } from './SwitchStyled';
import { Touchable } from './Touchable';

/** A browser has no switch of its own: this one looks and slides like a phone's. */
export function SwitchStyled({
  value = false,
  onValueChange,
  onChange,
  disabled,
  trackColor,
  thumbColor,
  style,
  ...accessibilityProps
}: SwitchStyledProps) {
  const { track, thumb } = useThemeStyles(createSwitchColors);
  const thumbStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(value ? TRAVEL : 0, { duration: 180 }) }],
  }));

  return (
    <Touchable
      aria-label={accessibilityProps['aria-label'] ?? accessibilityProps.accessibilityLabel}
      testID={accessibilityProps.testID}
      accessibilityRole="switch"
      aria-checked={value}
      activeOpacity={0.85}
      touchMargin={9}
      disabled={disabled}
      onPress={() => {
        onChange?.();
        onValueChange?.(!value);
      }}
      style={[
        styles.track,
        { backgroundColor: value ? (trackColor?.true ?? track.on) : (trackColor?.false ?? track.off) },
        disabled && styles.disabled,
        style,
      ]}
    >
      <Animated.View
        style={[styles.thumb, { backgroundColor: thumbColor ?? (value ? thumb.on : thumb.off) }, thumbStyle]}
      />
    </Touchable>
  );
}

const THUMB = 22;
const TRAVEL = 20;
const GAP = 2;

const styles = StyleSheet.create({
  track: { width: THUMB + TRAVEL + 2 * GAP, height: THUMB + 2 * GAP, padding: GAP, borderRadius: THUMB },
  thumb: { width: THUMB, height: THUMB, borderRadius: THUMB, boxShadow: '0 1px 3px rgba(0, 0, 0, 0.25)' },
  disabled: { opacity: 0.5 },
});
