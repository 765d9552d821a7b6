import { StyleSheet } from 'react-native';

import { formatPercent } from '@/core/format';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

/** How much of an allocation was released at the TGE, the event that generated the first tokens. */
export function ScheduleTgeUnlockCell({ percent }: { percent: number }) {
  const styles = useThemeStyles(createStyles);
  return (
    <Typography type={TypographyTypes.REGULAR12} style={styles.share}>
      {`${formatPercent(percent)}%`}
    </Typography>
  );
}

export const TGE_WIDTH = 70;

const createStyles = ({ text }: Colors) =>
  StyleSheet.create({ share: { width: TGE_WIDTH, paddingRight: 15, textAlign: 'right', color: text } });
