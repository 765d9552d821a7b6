import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Icon } from '@/components/pictures/Icon';
import { makeFirstSymbolToUpper, twoDigits, writeDate, type DateValue } from '@/core/format';
import type { TArticle, TNewsItem } from '@/core/records';
import { isIphone } from '@/platform/device';
import { Typography, TypographyTypes, useTextScale, useThemeStyles } from '@/theme';

import { createStyles } from './createStyles';
import { NewsImage } from './NewsImage';

interface NewsPreviewProps<Item> {
  data: Item;
  onPress: (data: Item) => void;
}

/** The card of a news item or an article. What a press opens is up to the list. */
export function NewsPreview<Item extends TNewsItem | TArticle>({ data, onPress }: NewsPreviewProps<Item>) {
  const styles = useThemeStyles(createStyles);
  const { title, tags = [], date, readingTimeMinutes } = data;
  // Side by side, large texts would be cut to a few letters.
  const half = useTextScale() > 1 ? undefined : styles.half;
  const isOnOtherSite = readingTimeMinutes === null && !('author' in data);
  const publisher = 'source' in data ? data.source?.name : 'author' in data ? data.author?.name : undefined;

  return (
    <Card onPress={() => onPress(data)} accessibilityRole="link" style={styles.card}>
      <View style={styles.body}>
        <Typography
          type={TypographyTypes.NEWS_PREVIEW_TITLE}
          numberOfLines={3}
          // Android shortens only single lines in their middle.
          ellipsizeMode={isIphone ? 'middle' : 'tail'}
          style={styles.title}
        >
          {title}
          {isOnOtherSite && ' '}
          {isOnOtherSite && <OtherSiteMark color={styles.title.color} />}
        </Typography>
        {'leadImage' in data ? (
          <NewsImage imageUrl={data.leadImage} style={styles.picture} />
        ) : (
          'fallbackImageUrl' in data && (
            <NewsImage
              imageUrl={data.imageUrl}
              fallbackImageUrl={data.fallbackImageUrl}
              style={styles.picture}
            />
          )
        )}
      </View>
      <View style={[styles.footer, !half && styles.footerLines]}>
        {tags.length > 0 && (
          <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} tone="quiet" style={half}>
            {tags.map(({ name }) => makeFirstSymbolToUpper(name)).join(' · ')}
          </Typography>
        )}
        <View style={[styles.origin, tags.length > 0 && half, !half && styles.originLine]}>
          {publisher && (
            <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} tone="quiet" style={styles.name}>
              {publisher}
            </Typography>
          )}
          {date && (
            <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} tone="quiet" style={styles.date}>
              {`${publisher ? '· ' : ''}${writeShortDay(date)}`}
            </Typography>
          )}
        </View>
      </View>
    </Card>
  );
}

/**
 * Stands in a text that may be cut off before it. A `View` would then stay hidden on iPhones as a part of later screens;
 * one of Expo's is used once. Android hides only a view that is built: else the mark would go to the first letter.
 */
const OtherSiteMark = ({ color }: { color: string }) => (
  <LinearGradient colors={['transparent', 'transparent']} collapsable={false}>
    <Icon name="open_link" size={14} color={color} />
  </LinearGradient>
);

/** 5.03.2025 */
const writeShortDay = (value: DateValue) =>
  writeDate(value, (date) => `${date.getDate()}.${twoDigits(date.getMonth() + 1)}.${date.getFullYear()}`);
