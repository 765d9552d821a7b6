import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Circle, Rect } from 'react-native-svg';

import { Card } from '@/components/layout/Card';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { NameFirst } from '@/components/layout/NameFirst';
import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { Icon } from '@/components/pictures/Icon';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import type { TCoinListItem } from '@/core/records';
import { type Colors, StyleGuide, Typography, TypographyTypes, useTextScale, useThemeStyles } from '@/theme';

import { readCoinIcon } from './readCoinIcon';

/** A coin, or something else with a picture, a name and a rank. */
export type TrendingItem = Pick<TCoinListItem, 'key' | 'name' | 'image' | 'rank'>;

interface CardProps {
  onPress: (item: TrendingItem) => void;
  /** Takes the place of the rank. */
  renderRank?: (item: TrendingItem) => ReactNode;
  isHideIconFire?: boolean;
}

interface TrendingListProps extends CardProps {
  data: readonly TrendingItem[];
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** What most people look at these days, in a row of small cards; four skeletons while it isn't known. */
export function TrendingList({ data, containerStyle, style, ...card }: TrendingListProps) {
  const items = data.length > 0 ? data : [undefined, undefined, undefined, undefined];

  return (
    <ScrolledRow style={style} contentContainerStyle={[styles.list, containerStyle]}>
      {items.map((item, index) =>
        item ? <TrendingListItem key={index} data={item} {...card} /> : <TrendingSkeleton key={index} />,
      )}
    </ScrolledRow>
  );
}

function TrendingListItem({ data, onPress, renderRank, isHideIconFire }: CardProps & { data: TrendingItem }) {
  const { fire } = useThemeStyles(createFireStyles);
  const width = CARD_WIDTH * useTextScale();
  // One coin without a name would take the whole page with it.
  const isLong = (data.name || '').length > LONGEST_SHRUNK;

  return (
    <Card onPress={() => onPress(data)} style={[styles.card, { width }]}>
      <NameFirst
        style={styles.parts}
        above={
          <View style={styles.head}>
            <View>
              <RoundPicture uri={readCoinIcon({ image: data.image })} size={32} name={data.name} />
              {!isHideIconFire && (
                <View style={fire}>
                  <Icon name="fire" size={10} />
                </View>
              )}
            </View>
            {renderRank ? renderRank(data) : data.rank ? <Rank rank={data.rank} /> : null}
          </View>
        }
      >
        <Typography
          type={TypographyTypes.SEMIBOLD14}
          numberOfLines={1}
          adjustsFontSizeToFit={!isLong}
          style={isLong && styles.longName}
          tone="main"
        >
          {data.name}
        </Typography>
      </NameFirst>
    </Card>
  );
}

function Rank({ rank }: { rank: number }) {
  return (
    <View style={styles.rank}>
      <Typography type={TypographyTypes.SEMIBOLD12} color={StyleGuide.palette.white}>
        {`#${rank}`}
      </Typography>
    </View>
  );
}

function TrendingSkeleton() {
  return (
    <Card style={styles.card}>
      <ContentLoaderContainer height={59}>
        <Circle cx={16} cy={16} r={16} />
        <Rect x={78} y={5} width={36} height={22} rx={11} />
        <Rect x={0} y={44} width={80} height={14} rx={4} />
      </ContentLoaderContainer>
    </Card>
  );
}

/** In the normal text size: the card grows with the text, since the rank stands beside the picture. */
const CARD_WIDTH = 140;

/** To fit, a longer name would have to be written in letters that nobody can read. */
const LONGEST_SHRUNK = 20;

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, gap: 8 },
  card: { width: CARD_WIDTH, padding: 12 },
  parts: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  longName: { fontSize: 11 },
  rank: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 12,
    backgroundColor: StyleGuide.palette.Lightmood_Basic_blue,
  },
});

const createFireStyles = ({ isDark }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    fire: {
      position: 'absolute',
      right: -5,
      bottom: -3,
      padding: 2,
      borderRadius: 8,
      backgroundColor: isDark
        ? palette.Darkmood_Backgrounds_additional
        : palette.Lightmood_Backgrounds_Secondary,
    },
  });
};
