import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { NotLoadedLine } from '@/components/loaded/NotLoadedLine';
import { RouteNames } from '@/core/routes';
import { useRGetRCoinsCategories } from '@/core/store';
import { useOpenAbove } from '@/hooks/useOpenAbove';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { useCoinDetail } from '../CoinDetailContext';
import { SecondaryScreen } from '../SecondaryScreen';
import { useCoinTags } from '../useCoinTags';

/** Where the coin belongs, with a way to the other coins of each category and tag. */
export function CoinDetailTags() {
  const styles = useThemeStyles(createStyles);
  const openAbove = useOpenAbove();
  const { t } = useLocale();
  const { data } = useCoinDetail();
  const knownTags = useCoinTags();
  const categories = useRGetRCoinsCategories();
  if (!data) return null;

  const isMissing = !knownTags && Boolean(data.tagIds?.length);
  const tags = (data.tagIds ?? []).flatMap((tagId) =>
    (knownTags ?? []).filter(({ id, isFund }) => id === tagId && !isFund),
  );
  const platforms = (data.tokens ?? []).filter(({ platformName }) =>
    tags.some(({ name }) => name === platformName),
  );
  const category = categories.find(({ id }) => id === data.categoryId);

  const openCoins = (screen: 'COINS_CATEGORIES__CATEGORIES' | 'COINS_CATEGORIES__TAGS', slug: string) => () =>
    openAbove(RouteNames.COINS_CATEGORIES_STACK, screen, { slug });

  return (
    <SecondaryScreen
      title={t('header.title', { name: data.symbol || data.name })}
      contentStyle={styles.content}
    >
      {platforms.length > 0 && (
        <Group title={t('token_platform')}>
          {platforms.map(({ platformName }, index) => (
            <Hashtag key={index} text={platformName} />
          ))}
        </Group>
      )}
      {data.category ? (
        <Group title={t('category')}>
          <Hashtag
            text={data.category}
            onPress={category && openCoins(RouteNames.COINS_CATEGORIES__CATEGORIES, category.slug)}
          />
        </Group>
      ) : null}
      {(tags.length > 0 || isMissing) && (
        <Group title={t('tags_subcategory')}>
          {isMissing && <NotLoadedLine />}
          {tags.map(({ id, name, slug }) => (
            <Hashtag
              key={id}
              text={name}
              onPress={slug ? openCoins(RouteNames.COINS_CATEGORIES__TAGS, slug) : undefined}
            />
          ))}
        </Group>
      )}
    </SecondaryScreen>
  );
}

function Group({ title, children }: PropsWithChildren<{ title: string }>) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={styles.group}>
      <Typography type={TypographyTypes.REGULAR15} accessibilityRole="header" tone="quiet">
        {title}
      </Typography>
      <View style={styles.tags}>{children}</View>
    </View>
  );
}

function Hashtag({ text, onPress }: { text: string; onPress?: () => void }) {
  const styles = useThemeStyles(createStyles);
  return (
    <Touchable onPress={onPress} disabled={!onPress} touchMargin={4} aria-label={text} style={styles.tag}>
      <Typography type={TypographyTypes.REGULAR14} tone="main">
        <Typography type={TypographyTypes.REGULAR14} tone="accent">
          {'# '}
        </Typography>
        {text}
      </Typography>
    </Touchable>
  );
}

const createStyles = ({ field }: Colors) =>
  StyleSheet.create({
    content: { paddingHorizontal: 16, paddingTop: 16, gap: 24 },
    group: { gap: 12 },
    tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
    tag: {
      minHeight: 36,
      justifyContent: 'center',
      paddingHorizontal: 12,
      borderRadius: 18,
      backgroundColor: field,
    },
  });
