/*
 * Centres a spinner in a box, which can also cover its parent with a half-clear layer, and draws
 * nothing while `isVisible` is false.
 */
import { StyleSheet, View, type ActivityIndicatorProps, type StyleProp, type ViewStyle } from 'react-native';

import { type Colors, StyleGuide, useThemeStyles } from '@/theme';

import { Spinner } from './Spinner';

interface ActivityIndicatorComponentProps {
  isVisible?: boolean;
  /** "absolute" lays the spinner over its whole parent. */
  wrapper?: { type?: 'absolute'; style?: StyleProp<ViewStyle> };
  activityIndicator?: ActivityIndicatorProps;
}

export function ActivityIndicatorComponent({
  isVisible = true,
  wrapper,
  activityIndicator,
}: ActivityIndicatorComponentProps) {
  // The hook stands before the early return because hooks must run in the same order on every
  // render.
  const styles = useThemeStyles(createStyles);
  if (!isVisible) return null;

  return (
    <View style={[styles.centred, wrapper?.type === 'absolute' && styles.overlay, wrapper?.style]}>
      <Spinner color={styles.spinner.color} {...activityIndicator} />
    </View>
  );
}

/**
 * `spinner` is not laid on a view: its colour is read out as a prop, which a `color` in
 * `activityIndicator` overrides.
 */
const createStyles = ({ isDark, bodyText }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    centred: { alignItems: 'center', justifyContent: 'center' },
    overlay: {
      ...StyleSheet.absoluteFill,
      backgroundColor: isDark ? palette.black30 : palette.white10Custom,
    },
    spinner: { color: bodyText },
  });
};
