import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Currency } from '@/components/coins/Currency';
import { Touchable } from '@/components/controls/Touchable';
import { calcPercentChange } from '@/core/format';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { groupThousands } from '../groupThousands';
import { useChartState } from './ChartState';

/** How far the chart has risen or fallen; a press turns the percent into an amount and back. */
export function CoinDetailHeaderPercent() {
  const styles = useThemeStyles(createStyles);
  const { change } = useChartState();
  const [isAmount, setIsAmount] = useState(false);

  if (!change) return null;
  const amount = change.to - change.from;
  const percent = calcPercentChange(change.from, change.to);
  if (!isAmount && !Number.isFinite(percent)) return null;

  const text = { type: TypographyTypes.SEMIBOLD14, style: styles.text };
  return (
    <Touchable
      onPress={() => setIsAmount(!isAmount)}
      touchMargin={8}
      style={[styles.badge, amount < 0 && styles.fallen]}
    >
      {isAmount ? (
        <Currency
          {...text}
          value={amount}
          isShowCurrencySymbol
          options={{ preSymbol: amount < 0 ? '' : '+' }}
        />
      ) : (
        <Typography {...text}>{`${percent > 0 ? '+' : ''}${groupThousands(String(percent))}%`}</Typography>
      )}
    </Touchable>
  );
}

const createStyles = ({ isDark }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    badge: {
      minHeight: 28,
      justifyContent: 'center',
      paddingHorizontal: 10,
      borderRadius: 14,
      backgroundColor: isDark ? palette.Darkmood_table_backgrounds_green_3 : palette.Lightmood_Basic_green,
    },
    fallen: {
      backgroundColor: isDark ? palette.Darkmood_table_backgrounds_red_3 : palette.Lightmood_Basic_red,
    },
    text: { color: isDark ? palette.Darkmood_Content_primary : palette.Lightmood_Backgrounds_primary },
  });
};
