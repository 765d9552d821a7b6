import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useWords } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import type { BalanceLoading } from '../balance/TrackerBalance';

/** How many of the networks have answered, in the place of the dots. */
export function PortfolioTrackerCarouselLoadingIndicator({ index, max }: BalanceLoading) {
  const styles = useThemeStyles(createStyles);
  const percent = max ? Math.floor((index / max) * 100) : 0;

  return (
    <View
      style={styles.row}
      accessible
      accessibilityRole="progressbar"
      aria-label={useWords().loading}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
    >
      <Typography type={TypographyTypes.SEMIBOLD12} tone="accent">
        {`${percent}%`}
      </Typography>
      <View style={styles.track}>
        <Animated.View
          style={[styles.fill, GROWTH, { transform: [{ translateX: (percent / 100 - 1) * TRACK_WIDTH }] }]}
        />
      </View>
    </View>
  );
}

const TRACK_WIDTH = 100;
// It slides into the track: to change its width would lay out the page with each frame.
const GROWTH = { transitionProperty: 'transform', transitionDuration: 300 } as const;

const createStyles = ({ accent, field }: Colors) =>
  StyleSheet.create({
    row: {
      ...StyleSheet.absoluteFill,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
    },
    track: { width: TRACK_WIDTH, height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: field },
    fill: { height: '100%', borderRadius: 4, backgroundColor: accent },
  });
