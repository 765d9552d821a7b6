import { StyleSheet } from 'react-native';

import { CheckBox } from '@/components/controls/CheckBox';
import { Touchable } from '@/components/controls/Touchable';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import type { TGlobalSearchCoin } from '@/core/records';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

interface WatchListAddCoinItemProps {
  coin: TGlobalSearchCoin;
  isSelected: boolean;
  onPress: (coin: TGlobalSearchCoin) => void;
}

export function WatchListAddCoinItem({ coin, isSelected, onPress }: WatchListAddCoinItemProps) {
  const styles = useThemeStyles(createStyles);
  const { icon, symbol, name } = coin;

  return (
    <Touchable
      onPress={() => onPress(coin)}
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      style={styles.row}
    >
      <RoundPicture uri={icon} size={30} name={symbol || name} />
      <Typography type={TypographyTypes.SEMIBOLD17} numberOfLines={1} style={styles.symbol}>
        {symbol}
        <Typography type={TypographyTypes.REGULAR17} tone="quiet">{` ${name}`}</Typography>
      </Typography>
      <CheckBox isSelected={isSelected} />
    </Touchable>
  );
}

const createStyles = ({ text }: Colors) =>
  StyleSheet.create({
    row: { minHeight: 55, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
    symbol: { flex: 1, color: text },
  });
