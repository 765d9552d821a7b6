import { StyleSheet, View } from 'react-native';

import { ColoredPercent } from '@/components/coins/ColoredPercent';
import { Currency } from '@/components/coins/Currency';
import { Touchable } from '@/components/controls/Touchable';
import { PictureRow } from '@/components/pictures/PictureRow';
import type { EnumPeriod } from '@/core/enums';
import type { TCoinCategorySummary } from '@/core/records';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface SummaryRowProps {
  summary: TCoinCategorySummary;
  period: EnumPeriod;
  onPress: (slug: string) => void;
}

/** A category or tag: its name over its leading coins, its size over its change. */
export function SummaryRow({ summary, period, onPress }: SummaryRowProps) {
  const styles = useThemeStyles(createStyles);
  const { slug, name, marketCap, avgPriceChange, rankedCoins = [] } = summary;

  return (
    <Touchable style={styles.row} onPress={() => onPress(slug)}>
      <View style={styles.line}>
        <Typography type={TypographyTypes.SEMIBOLD14} tone="main" style={styles.name} numberOfLines={1}>
          {name}
        </Typography>
        <Currency value={marketCap} options={WITH_LETTERS} type={TypographyTypes.SEMIBOLD14} tone="main" />
      </View>
      <View style={styles.line}>
        <PictureRow pictures={rankedCoins.map(({ iconUrl }) => ({ uri: iconUrl }))} size={16} />
        <ColoredPercent
          amount={avgPriceChange?.[period]}
          postfix="%"
          TypographyTypes={TypographyTypes.SEMIBOLD12}
        />
      </View>
    </Touchable>
  );
}

const WITH_LETTERS = { withLetters: true };

const createStyles = ({ border }: Colors) =>
  StyleSheet.create({
    row: {
      gap: 8,
      paddingVertical: 10,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: border,
    },
    line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
    name: { flexShrink: 1 },
  });
