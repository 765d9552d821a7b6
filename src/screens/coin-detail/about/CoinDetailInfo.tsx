import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { parseHtml, type HtmlNode } from '@/components/html/parseHtml';
import { Card } from '@/components/layout/Card';
import { Icon } from '@/components/pictures/Icon';
import type { TCoinDetail } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useGetRPlatformTokens } from '@/core/store';
import { useLocale } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { useCoinDetail } from '../CoinDetailContext';
import { useCoinTags } from '../useCoinTags';
import { additionalLinkItems, contractItems, fundItems, linkItems, tagItems } from './aboutItems';
import { CoinDetailInfoItem, CoinDetailInfoItemType } from './CoinDetailInfoItem';

type Row = 'funds' | 'smartContracts' | 'tags' | 'socials' | 'additionalLinks';

interface CoinDetailInfoProps {
  data: TCoinDetail;
  title: string;
  shortDescription?: string;
  shortDescriptionHtml?: string;
  onPressDescription?: () => void;
  /** The rows that may show. Their order is always the same. */
  fields: Row[];
}

/** What the coin is, and who and what belongs to it. */
export function CoinDetailInfo({
  data,
  title,
  shortDescription,
  shortDescriptionHtml,
  onPressDescription,
  fields,
}: CoinDetailInfoProps) {
  const styles = useThemeStyles(createStyles);
  const hasDescription = shortDescription !== undefined || shortDescriptionHtml !== undefined;
  if (!hasDescription && fields.length === 0) return null;

  return (
    <View style={styles.block}>
      {hasDescription && (
        <View style={styles.description}>
          <DescriptionTitle text={title} onPress={onPressDescription} />
          <Typography
            type={TypographyTypes.REGULAR14}
            numberOfLines={shortDescription ? undefined : 3}
            style={styles.text}
          >
            {shortDescription || readText(parseHtml(shortDescriptionHtml ?? ''))}
          </Typography>
        </View>
      )}
      <Card style={styles.card}>
        <Rows coin={data} fields={fields} />
      </Card>
    </View>
  );
}

function DescriptionTitle({ text, onPress }: { text: string; onPress?: () => void }) {
  const styles = useThemeStyles(createStyles);
  if (!onPress) {
    return (
      <Typography type={TypographyTypes.SEMIBOLD16} accessibilityRole="header" tone="main">
        {text}
      </Typography>
    );
  }
  const blue = StyleGuide.palette.Lightmood_Basic_blue;
  return (
    <Touchable onPress={onPress} touchMargin={12} style={styles.titleButton}>
      <Typography type={TypographyTypes.SEMIBOLD16} color={blue}>
        {text}
      </Typography>
      <Icon name="arrow" color={blue} style={styles.arrow} />
    </Touchable>
  );
}

function Rows({ coin, fields }: { coin: TCoinDetail; fields: Row[] }) {
  const styles = useThemeStyles(createStyles);
  const navigation = useNavigation();
  const { t } = useLocale();
  const { investorsList, missing } = useCoinDetail();
  const tags = useCoinTags();
  const platforms = useGetRPlatformTokens();
  /** Of which rows something could not be loaded. */
  const incomplete: Partial<Record<Row, boolean>> = {
    funds: missing.investors,
    tags: !tags && Boolean(coin.tagIds?.length),
  };

  const openLinks = () =>
    navigation.navigate(RouteNames.COIN_DETAIL__LINKS, {
      links: coin.links,
      title: t('COIN_DETAIL_INFO.links_of_$name', { name: coin.symbol || coin.name }),
    });

  const rows = [
    {
      field: 'funds',
      title: t('COIN_DETAIL_INFO.funds'),
      items: fundItems(investorsList),
      look: CoinDetailInfoItemType.fund,
      open: () => navigation.navigate(RouteNames.COIN_DETAIL__ALL_FUNDS),
    },
    {
      field: 'smartContracts',
      title: t('COIN_DETAIL_INFO.contracts'),
      items: contractItems(coin, platforms),
      look: CoinDetailInfoItemType.contract,
      open: () => navigation.navigate(RouteNames.COIN_DETAIL__CONTRACTS),
    },
    {
      field: 'tags',
      title: t('COIN_DETAIL_INFO.tags'),
      items: tagItems(coin, tags ?? []),
      look: CoinDetailInfoItemType.hashtag,
      open: () => navigation.navigate(RouteNames.COIN_DETAIL__TAGS),
    },
    {
      field: 'socials',
      title: t('COIN_DETAIL_INFO.links'),
      items: linkItems(coin),
      look: CoinDetailInfoItemType.link,
      open: openLinks,
    },
    {
      field: 'additionalLinks',
      title: t('COIN_DETAIL_INFO.additional_links'),
      items: additionalLinkItems(coin),
      look: CoinDetailInfoItemType.link,
      open: () => navigation.navigate(RouteNames.COIN_DETAIL__ADDITIONAL_LINKS),
    },
  ] as const;

  return rows
    .filter(
      ({ field, items }) =>
        fields.includes(field) && (items.length > 0 || incomplete[field] || field === 'tags'),
    )
    .map(({ field, title, items, look, open }, index) => (
      <View key={field} style={index > 0 && styles.nextRow}>
        <CoinDetailInfoItem
          title={title}
          data={items}
          isIncomplete={incomplete[field]}
          dataType={look}
          onPress={open}
        />
      </View>
    ));
}

const readText = (nodes: HtmlNode[]): string =>
  nodes.map((node) => (typeof node === 'string' ? node : readText(node.children))).join('');

const createStyles = ({ isDark, border }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    block: { gap: 16 },
    description: { gap: 8 },
    titleButton: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 2 },
    // The picture of the arrow points back.
    arrow: { width: 16, height: 16, transform: [{ rotate: '180deg' }] },
    text: {
      lineHeight: 21,
      color: isDark ? palette.Darkmood_Content_secondary : palette.Lightmood_Content_Primary,
    },
    card: { paddingVertical: 0 },
    nextRow: { borderTopWidth: 1, borderColor: border },
  });
};
