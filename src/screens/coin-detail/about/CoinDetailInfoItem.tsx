import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { NotLoadedLine } from '@/components/loaded/NotLoadedLine';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { useRowLimitLayout } from '@/hooks/useRowLimitLayout';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import type { AboutItem } from './aboutItems';

/** How a row shows its items: pictures with the first one's name, hashtags, or words. */
export const CoinDetailInfoItemType = { fund: 0, contract: 1, hashtag: 2, link: 3 } as const;
export type CoinDetailInfoItemType = (typeof CoinDetailInfoItemType)[keyof typeof CoinDetailInfoItemType];

interface CoinDetailInfoItemProps {
  title: string;
  data: AboutItem[];
  /** Some or all of them could not be loaded. */
  isIncomplete?: boolean;
  dataType: CoinDetailInfoItemType;
  /** Leads to the whole list; a row without it only tells. */
  onPress?: () => void;
}

/** One row of the about block: what it is about on the left, as many items as fit on the right. */
export function CoinDetailInfoItem({
  title,
  data,
  isIncomplete,
  dataType,
  onPress,
}: CoinDetailInfoItemProps) {
  const styles = useThemeStyles(createStyles);
  const { dataLimit, onLayoutWrapper, onLayoutLabel, onLayoutItem } = useRowLimitLayout({
    dataLength: data.length,
    offsetPerItem: 20,
  });
  const isMissing = isIncomplete && !data.length;
  const isPictured = dataType === CoinDetailInfoItemType.fund || dataType === CoinDetailInfoItemType.contract;

  const content = (
    <>
      <View style={styles.title} onLayout={onLayoutLabel}>
        <Typography type={TypographyTypes.REGULAR12} tone="quiet">
          {title}
        </Typography>
      </View>
      {isMissing ? (
        <View style={styles.items}>
          <NotLoadedLine textAlign="right" />
        </View>
      ) : isPictured ? (
        <PicturedItems data={data} />
      ) : (
        <View style={styles.items}>
          <WrittenItems
            data={data}
            isHashtag={dataType === CoinDetailInfoItemType.hashtag}
            limit={dataLimit ?? data.length}
            onLayoutItem={onLayoutItem}
          />
        </View>
      )}
    </>
  );

  const row =
    onPress && !isMissing ? (
      <Touchable
        onPress={onPress}
        onLayout={onLayoutWrapper}
        aria-label={[title, ...data.map(({ text }) => text)].join(', ')}
        style={styles.row}
      >
        {content}
      </Touchable>
    ) : (
      <View onLayout={onLayoutWrapper} style={styles.row}>
        {content}
      </View>
    );
  return (
    <>
      {row}
      {isIncomplete && !isMissing && <NotLoadedLine textAlign="right" style={styles.rest} />}
    </>
  );
}

const PICTURES = 4;

function PicturedItems({ data }: { data: AboutItem[] }) {
  const styles = useThemeStyles(createStyles);
  const [first, ...others] = data;
  if (!first) return null;

  return (
    <View style={styles.items}>
      {first.icon && <RoundPicture uri={first.icon} size={20} />}
      <Typography type={TypographyTypes.REGULAR14} numberOfLines={1} style={styles.firstName}>
        {first.text}
      </Typography>
      {others.slice(0, PICTURES - 1).map(({ icon, text }, index) => (
        <View key={index} style={[styles.picture, index > 0 && styles.nextPicture]}>
          <RoundPicture uri={icon} size={20} name={text} />
        </View>
      ))}
      <Rest count={data.length - PICTURES} />
    </View>
  );
}

interface WrittenItemsProps {
  data: AboutItem[];
  isHashtag: boolean;
  limit: number;
  onLayoutItem: (index: number, event: LayoutChangeEvent) => void;
}

function WrittenItems({ data, isHashtag, limit, onLayoutItem }: WrittenItemsProps) {
  const styles = useThemeStyles(createStyles);

  return (
    <>
      {data.map(({ text }, index) => (
        <View
          key={index}
          onLayout={(event) => onLayoutItem(index, event)}
          // What doesn't fit is still measured, so that a wider row can show it.
          style={[styles.item, index >= limit && styles.hidden]}
          aria-hidden={index >= limit}
        >
          {isHashtag && (
            <Typography type={TypographyTypes.REGULAR14} tone="accent">
              {'# '}
            </Typography>
          )}
          <Typography type={TypographyTypes.REGULAR14} numberOfLines={1} tone="main">
            {text}
            {!isHashtag && index < limit - 1 && ','}
          </Typography>
        </View>
      ))}
      <Rest count={data.length - limit} />
    </>
  );
}

function Rest({ count }: { count: number }) {
  if (count <= 0) return null;
  return (
    <Typography type={TypographyTypes.REGULAR12} tone="quiet">
      {`+${count}`}
    </Typography>
  );
}

const createStyles = ({ text, card }: Colors) =>
  StyleSheet.create({
    row: { minHeight: 48, flexDirection: 'row', alignItems: 'center' },
    rest: { alignSelf: 'flex-end', paddingBottom: 14 },
    title: { maxWidth: '53%', paddingRight: 12 },
    items: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
    // Their own widths decide how many fit; only a lone long one is cut.
    item: { flexDirection: 'row', maxWidth: '90%' },
    hidden: { position: 'absolute', opacity: 0 },
    firstName: {
      flexShrink: 1,
      color: text,
    },
    picture: { borderWidth: 2, borderRadius: 12, borderColor: card, backgroundColor: card },
    nextPicture: { marginLeft: -16 },
  });
