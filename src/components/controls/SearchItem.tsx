import { StyleSheet } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { PictureRow } from '@/components/pictures/PictureRow';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { RGlobalSearchItemType } from '@/core/enums';
import type { TGlobalSearchHit } from '@/core/records';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { Touchable } from './Touchable';

const PICTURE_SIZE = 32;

type Item = Pick<TGlobalSearchHit, 'key' | 'name' | 'icon' | 'symbol' | 'searchType' | 'rankedCoins'>;

interface SearchItemProps<Data extends Item> {
  data: Data;
  onPress: (data: Data) => void;
}

/** Kinds of results that open a list of coins or a page of the web site. */
const linked: RGlobalSearchItemType[] = [
  RGlobalSearchItemType.EXCHANGE,
  RGlobalSearchItemType.CATEGORIES,
  RGlobalSearchItemType.TAGS,
];

/** A result of a search, or a coin in a picker. */
export function SearchItem<Data extends Item>({ data, onPress }: SearchItemProps<Data>) {
  const styles = useThemeStyles(createStyles);
  const { name, symbol, icon, rankedCoins, searchType } = data;

  return (
    <Touchable onPress={() => onPress(data)} style={styles.row}>
      {icon || !(rankedCoins || linked.includes(searchType)) ? (
        <RoundPicture uri={icon} size={PICTURE_SIZE} name={symbol || name} />
      ) : null}
      {rankedCoins && (
        <PictureRow pictures={rankedCoins.map((coin) => ({ uri: coin.icon }))} size={PICTURE_SIZE} />
      )}
      <Typography type={TypographyTypes.SEMIBOLD16} numberOfLines={1} style={styles.title}>
        {symbol || name}
        {symbol && name ? (
          <Typography type={TypographyTypes.REGULAR14} tone="quiet">{` ${name}`}</Typography>
        ) : null}
      </Typography>
      {linked.includes(searchType) && <Icon name="open_link" size={16} />}
    </Touchable>
  );
}

const createStyles = ({ text }: Colors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      minHeight: 44,
      paddingHorizontal: 16,
      paddingVertical: 6,
    },
    title: { flex: 1, color: text },
  });
