import { StyleSheet, View } from 'react-native';

import { RoundPicture } from '@/components/pictures/RoundPicture';
import type { TPortfolioTrackerTransaction } from '@/core/records';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

/** The picture of a coin, or a question mark for a token that nobody knows. */
export function TransactionCoinPicture({ coin }: Pick<TPortfolioTrackerTransaction, 'coin'>) {
  const styles = useThemeStyles(createStyles);
  if (coin) return <RoundPicture uri={coin.icon} size={SIZE} name={coin.symbol} />;
  return (
    <View style={styles.unknown} aria-hidden>
      <View style={styles.ground} />
      <Typography type={TypographyTypes.SEMIBOLD16} tone="onAccent" allowFontScaling={false}>
        ?
      </Typography>
    </View>
  );
}

const SIZE = 32;

const createStyles = ({ isDark, background, accent }: Colors) =>
  StyleSheet.create({
    unknown: {
      width: SIZE,
      height: SIZE,
      borderRadius: SIZE / 2,
      overflow: 'hidden',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: background,
    },
    ground: {
      ...StyleSheet.absoluteFill,
      backgroundColor: accent,
      opacity: isDark ? 0.7 : 0.4,
    },
  });
