import { StyleSheet } from 'react-native';

import { useNow } from '@/hooks/useNow';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { roundColors } from './roundColors';
import { getRoundStatus, type CoinRound } from './rounds';

/** Whether a round runs or is still to come. */
export function RoundStatus({ round }: { round: CoinRound }) {
  const styles = useThemeStyles(createStyles);
  const status = getRoundStatus(round, useNow('day'));
  if (!status) return null;

  return (
    <Typography type={TypographyTypes.UI_Elements_12_R} style={[styles.mark, styles[round.type]]}>
      {status}
    </Typography>
  );
}

const createStyles = (colors: Colors) => ({
  ...StyleSheet.create({
    mark: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 10, borderWidth: 1, color: colors.text },
  }),
  ...roundColors(colors, ({ mark }) => ({ borderColor: mark })),
});
