import { StyleSheet, View } from 'react-native';

import { readCoinIcon } from '@/components/coins/readCoinIcon';
import { useWriteAmount } from '@/components/coins/useWriteAmount';
import { ProjectCard } from '@/components/fundraising/ProjectCard';
import { Fact } from '@/components/layout/Fact';
import { Unknown } from '@/components/layout/Unknown';
import { daysFromToday, formatRecentUtcDay, keepTogether } from '@/core/format';
import type { Pressed } from '@/core/routeParams';
import { useNow } from '@/hooks/useNow';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { Category } from '../Category';
import { ColoredGreenATH } from '../ColoredGreenATH';
import type { TLaunchpadSaleRow } from '../launchpadSales';

interface LaunchpadDetailPastItemProps {
  item: TLaunchpadSaleRow;
  onNavigateToCoin: (coin: Pressed) => void;
}

/** One of the latest sales. */
export function LaunchpadDetailPastItem({ item, onNavigateToCoin }: LaunchpadDetailPastItemProps) {
  const { t } = useLocale();
  const write = useWriteAmount();
  const { coin, crowdsale, crowdsaleValue } = item;
  const { end, raise } = crowdsale;
  const { athRoi } = crowdsaleValue;
  const now = useNow('day');
  const days = end ? -daysFromToday(end, now) : 0;

  return (
    <ProjectCard
      head={
        <>
          {end ? (
            <Typography type={TypographyTypes.REGULAR14} tone="main" style={styles.date}>
              {`${days < 1 ? t('LATEST_EVENT_ITEM.today') : t('LATEST_EVENT_ITEM.days_ago', { days })} `}
              <Typography type={TypographyTypes.REGULAR14} tone="quiet">
                {keepTogether(formatRecentUtcDay(end, now))}
              </Typography>
            </Typography>
          ) : (
            <Unknown text="TBA" />
          )}
          <Fact label={t('LATEST_EVENT_ITEM.raise')}>
            {write(raise.USD || undefined, { withLetters: true })}
          </Fact>
        </>
      }
      name={coin.name}
      image={readCoinIcon(coin)}
      category={coin.category && <Category name={coin.category} />}
      end={
        <View style={styles.roi}>
          <Typography type={TypographyTypes.REGULAR12} tone="quiet">
            {t('LATEST_EVENT_ITEM.ath_roi')}
          </Typography>
          <ColoredGreenATH
            type={athRoi ? TypographyTypes.SEMIBOLD14 : TypographyTypes.REGULAR14}
            value={athRoi}
          />
        </View>
      }
      onPress={() => onNavigateToCoin(coin)}
    />
  );
}

const styles = StyleSheet.create({
  date: { flexShrink: 1 },
  roi: { alignItems: 'flex-end', gap: 4 },
});
