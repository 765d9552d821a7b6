import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { PictureRow } from '@/components/pictures/PictureRow';
import type { TGlobalSearchHit } from '@/core/records';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

const PICTURE_SIZE = 24;
/** More would stand out of the card. */
const MOST_PICTURES = 4;

interface SearchHistoryItemProps {
  data: TGlobalSearchHit;
  onPress: (data: TGlobalSearchHit) => void;
}

/** Something that was found before, on a small card. */
export function SearchHistoryItem({ data, onPress }: SearchHistoryItemProps) {
  const styles = useThemeStyles(createStyles);
  const { icon, name, symbol, rankedCoins } = data;
  const label = symbol || name;
  const coins = rankedCoins?.map((coin) => ({ uri: coin.icon })) ?? [];
  const pictures = icon || !coins.length ? [{ uri: icon, name: label }, ...coins] : coins;

  return (
    <Touchable
      onPress={() => onPress(data)}
      style={styles.card}
      aria-label={[symbol, name].filter(Boolean).join(', ')}
    >
      <PictureRow pictures={pictures.slice(0, MOST_PICTURES)} size={PICTURE_SIZE} />
      <Typography type={TypographyTypes.SEMIBOLD16} numberOfLines={1} style={styles.label}>
        {label}
      </Typography>
    </Touchable>
  );
}

const createStyles = ({ text, border }: Colors) =>
  StyleSheet.create({
    card: {
      width: 90,
      marginHorizontal: 4,
      padding: 8,
      gap: 6,
      alignItems: 'center',
      borderWidth: 1,
      borderRadius: 10,
      borderColor: border,
    },
    label: { maxWidth: '100%', color: text },
  });
