import { StyleSheet, useWindowDimensions } from 'react-native';
import { Rect } from 'react-native-svg';

import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { timeForRead } from '@/components/news/timeForRead';
import { Photo } from '@/components/pictures/Photo';
import type { TArticle } from '@/core/records';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { writePublicationDay } from './writePublicationDay';

interface NewsArticlePreviewBigProps {
  data?: TArticle;
  onPress: (article: TArticle) => void;
}

/** The article that comes first, with its picture from edge to edge. */
export function NewsArticlePreviewBig({ data, onPress }: NewsArticlePreviewBigProps) {
  const { t } = useLocale();
  if (!data) return null;

  const notes = [
    writePublicationDay(data.date, { isPadded: true }),
    data.author?.name && t('by_$name', { name: data.author.name }),
    `${timeForRead(data.readingTimeMinutes)} ${t('min_to_read')}`,
  ];
  return (
    <TouchableScaleAnimated onPress={() => onPress(data)} accessibilityRole="link" style={styles.card}>
      <Photo source={data.leadImage} contentFit="cover" style={styles.picture} />
      <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
        {data.title}
      </Typography>
      <Typography type={TypographyTypes.REGULAR12} tone="quiet">
        {notes.filter(Boolean).join(' · ')}
      </Typography>
    </TouchableScaleAnimated>
  );
}

/** The place of the first article while it is on its way. */
export function NewsArticlePreviewBigPlaceholder() {
  const width = useWindowDimensions().width - 2 * 16;
  const height = (width * 9) / 16;

  return (
    <ContentLoaderContainer containerStyle={{ height: height + 48 }}>
      <Rect width={width} height={height} rx={12} />
      <Rect y={height + 10} width={width * 0.8} height={14} rx={4} />
      <Rect y={height + 34} width={width * 0.6} height={12} rx={4} />
    </ContentLoaderContainer>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  picture: { width: '100%', aspectRatio: 16 / 9, borderRadius: 12 },
});
