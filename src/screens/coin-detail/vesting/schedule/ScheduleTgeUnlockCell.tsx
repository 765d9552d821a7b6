import { StyleSheet } from 'react-native';

import { formatPercent } from '@/core/format';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { calculateTgeUnlock } from '../unlockValues';
import type { VestingBatch } from '../vestingModel';

/** How much of an allocation came out when the coin began to exist. */
export function ScheduleTgeUnlockCell({ batches }: { batches: VestingBatch[] }) {
  const styles = useThemeStyles(createStyles);
  return (
    <Typography type={TypographyTypes.REGULAR12} style={styles.share}>
      {`${formatPercent(calculateTgeUnlock(batches))}%`}
    </Typography>
  );
}

export const TGE_WIDTH = 70;

const createStyles = ({ text }: Colors) =>
  StyleSheet.create({ share: { width: TGE_WIDTH, paddingRight: 15, textAlign: 'right', color: text } });
