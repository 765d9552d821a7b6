import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { EnumPeriod } from '@/core/enums';
import { useGetRAppCurrencySymbol } from '@/core/store';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { findPercentChange, type PercentChangeQuestion } from './findPercentChange';

interface CoinPercentChangeProps extends PercentChangeQuestion {
  typographyType?: TypographyTypes;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * How much a coin's price rose or fell over the period. It is 0 for the coin in which the prices are shown: the
 * currency that the person chose, unless `currency` names another.
 */
export function CoinPercentChange({
  typographyType = TypographyTypes.REGULAR12,
  containerStyle,
  ...question
}: CoinPercentChangeProps) {
  const styles = useThemeStyles(createStyles);
  const chosenCurrency = useGetRAppCurrencySymbol();

  if (question.period === EnumPeriod.ALL) {
    return (
      <View style={styles.row}>
        <Typography type={TypographyTypes.REGULAR15} style={styles.noPeriod}>
          -
        </Typography>
      </View>
    );
  }

  const change = findPercentChange({ currency: chosenCurrency, ...question });
  if (typeof change === 'string') {
    return (
      <View style={styles.row}>
        <Typography type={TypographyTypes.REGULAR15} tone="quiet">
          {change}
        </Typography>
      </View>
    );
  }

  return (
    <View style={[styles.row, containerStyle]}>
      <Typography type={typographyType} style={change < 0 ? styles.fall : styles.rise}>
        {`${change < 0 ? '' : '+'}${change}%`}
      </Typography>
    </View>
  );
}

const createStyles = ({ isDark }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    noPeriod: { color: isDark ? palette.Darkmood_Content_primary : palette.black },
    rise: { color: palette.green2 },
    fall: { color: palette.red2 },
  });
};
