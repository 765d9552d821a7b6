import { StyleSheet, View } from 'react-native';

import { readCoinIcon } from '@/components/coins/readCoinIcon';
import { Card } from '@/components/layout/Card';
import { Tag } from '@/components/layout/Tag';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { CrowdsaleStatus } from '@/core/enums';
import { formatRecentUtcDay } from '@/core/format';
import type { Pressed } from '@/core/routeParams';
import { useNow } from '@/hooks/useNow';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { Category } from '../Category';
import type { TLaunchpadSaleRow } from '../launchpadSales';

interface LaunchpadDetailActivityFeedItemProps {
  item: TLaunchpadSaleRow;
  onNavigateToCoin: (coin: Pressed) => void;
}

/** A sale that runs or is to come. */
export function LaunchpadDetailActivityFeedItem({
  item,
  onNavigateToCoin,
}: LaunchpadDetailActivityFeedItemProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const now = useNow('day');
  const { coin, crowdsale } = item;
  const { status, type, start, end } = crowdsale;
  const isActive = status === CrowdsaleStatus.ACTIVE;
  const date = isActive ? end : start;

  return (
    <Card onPress={() => onNavigateToCoin(coin)} style={styles.card}>
      <View style={styles.line}>
        <RoundPicture uri={readCoinIcon(coin)} size={32} name={coin.name} />
        <View style={styles.names}>
          <Typography type={TypographyTypes.Label_14_SB} numberOfLines={1} tone="main">
            {coin.name}
          </Typography>
          <Typography type={TypographyTypes.Label_12_R} numberOfLines={1} tone="quiet">
            {coin.symbol}
          </Typography>
        </View>
        <Tag type={TypographyTypes.Label_12_R} style={styles.type}>
          {type}
        </Tag>
      </View>
      {coin.category ? <Category name={coin.category} /> : null}
      <View style={[styles.line, styles.foot]}>
        <Tag type={TypographyTypes.Label_12_R} style={isActive ? styles.active : styles.upcoming}>
          {t(`FEED_ITEM.status.${status}`)}
        </Tag>
        <Typography type={TypographyTypes.Label_12_R} tone="quiet">
          {`${t(isActive ? 'FEED_ITEM.till' : 'FEED_ITEM.when')} ${date ? formatRecentUtcDay(date, now) : 'TBA'}`}
        </Typography>
      </View>
    </Card>
  );
}

const createStyles = ({ isDark, border }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    card: {
      width: 230,
      // All are as high as the highest, also those without a category.
      flexGrow: 1,
      gap: 10,
      padding: 12,
    },
    line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    names: { flex: 1, gap: 2 },
    foot: { flexGrow: 1, alignItems: 'flex-end', justifyContent: 'space-between' },
    type: { borderWidth: 1, borderColor: border, backgroundColor: 'transparent' },
    active: {
      backgroundColor: palette[`${isDark ? 'DM' : 'LM'}_Background/Opacity/Content/Forest Green 30%`],
    },
    upcoming: { backgroundColor: palette[`${isDark ? 'DM' : 'LM'}_Color/Opacity/Nile blue 30%`] },
  });
};
