import { useEffect, useRef } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import { Icon } from '@/components/pictures/Icon';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { copyText } from '@/platform/clipboard';
import { type Colors, StyleGuide, useThemeStyles } from '@/theme';

import { Touchable } from './Touchable';

interface CopyProps {
  data?: string;
  /** Does the copying itself. The check mark appears when it has succeeded. */
  onPress?: () => Promise<void>;
  containerStyle?: StyleProp<ViewStyle>;
}

const CHECK_MS = 2000;

/** Copies a text and answers with a check mark. */
export function Copy({ data, onPress, containerStyle }: CopyProps) {
  const styles = useThemeStyles(createStyles);
  const labelOf = useIconLabel();
  const isCopied = useSharedValue(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  const showCheck = () => {
    isCopied.set(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => isCopied.set(false), CHECK_MS);
  };

  const copy = async () => {
    const copying = onPress?.() ?? (data ? copyText(data) : undefined);
    // A browser may refuse the clipboard; then no check mark claims a copy.
    await copying?.then(showCheck, () => undefined);
  };

  const copyStyle = useAnimatedStyle(() => ({
    transform: [{ scale: withSpring(isCopied.get() ? 0.001 : 1, { damping: 40, stiffness: 300 }) }],
  }));
  const checkStyle = useAnimatedStyle(() => ({
    transform: [{ scale: withSpring(isCopied.get() ? 1 : 0.001, { damping: 50, stiffness: 200 }) }],
  }));

  return (
    <Touchable
      onPress={copy}
      touchMargin={2}
      aria-label={labelOf('copy')}
      style={[styles.body, containerStyle]}
    >
      <Animated.View style={[styles.layer, copyStyle]}>
        <Icon name="copy" style={styles.copy} />
      </Animated.View>
      <Animated.View style={[styles.layer, checkStyle]}>
        <Icon name="check" style={styles.check} />
      </Animated.View>
    </Touchable>
  );
}

const createStyles = ({ isDark, accent }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    body: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
    layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
    copy: {
      width: 24,
      height: 24,
      tintColor: isDark ? palette.Darkmood_Content_secondary : palette.Lightmood_Content_Tretiary,
    },
    check: { width: 22, height: 22, tintColor: accent },
  });
};
