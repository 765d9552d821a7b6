import { StyleSheet, View } from 'react-native';

import { readCoinIcon } from '@/components/coins/readCoinIcon';
import { useWriteAmount } from '@/components/coins/useWriteAmount';
import { ProjectCard } from '@/components/fundraising/ProjectCard';
import { Fact } from '@/components/layout/Fact';
import { Unknown } from '@/components/layout/Unknown';
import { CrowdsaleType, LaunchpadDetailTabType } from '@/core/enums';
import { formatRecentUtcDay, getPrice, keepTogether } from '@/core/format';
import { useNow } from '@/hooks/useNow';
import { useLocale } from '@/i18n';
import { StyleGuide, TypographyTypes, useColors } from '@/theme';

import { Category } from '../Category';
import { ColoredGreenATH } from '../ColoredGreenATH';
import type { TLaunchpadSaleRow } from '../launchpadSales';

interface LaunchpadDetailListItemProps {
  item: TLaunchpadSaleRow;
  type: LaunchpadDetailTabType;
  onPress: (item: TLaunchpadSaleRow) => void;
}

/** A coin that was, is or will be sold on a launchpad, with what matters then. */
export function LaunchpadDetailListItem({ item, type, onPress }: LaunchpadDetailListItemProps) {
  const { t } = useLocale();
  const now = useNow('day');
  const { isDark } = useColors();
  const write = useWriteAmount();
  const { coin, crowdsale, crowdsaleValue } = item;
  const date = type === LaunchpadDetailTabType.upcoming ? crowdsale.start : crowdsale.end;

  const amountOf = (value: number | null | undefined) => write(value || undefined, { withLetters: true });
  const returnOf = (value: number | null) => (
    <ColoredGreenATH type={value === null ? REGULAR14 : SEMIBOLD14} value={value} />
  );

  return (
    <ProjectCard
      head={
        <>
          <Fact label={t(`LIST_ITEM.${dateLabels[type]}`)}>
            {date ? keepTogether(formatRecentUtcDay(date, now)) : <Unknown text="TBA" />}
          </Fact>
          <Fact label={t('LIST_ITEM.raised')}>{amountOf(crowdsaleValue.totalRaise)}</Fact>
        </>
      }
      name={coin.name}
      image={readCoinIcon(coin)}
      category={coin.category && <Category name={coin.category} />}
      kind={crowdsale.type}
      kindColor={StyleGuide.palette[`${isDark ? 'DM' : 'LM'}_Color/Content/${tintOf(crowdsale.type)}`]}
      onPress={() => onPress(item)}
    >
      {type === LaunchpadDetailTabType.past ? (
        <View style={styles.line}>
          <View style={styles.column}>
            <Fact label={t('LIST_ITEM.sale_price')}>{amountOf(crowdsale.price?.USD)}</Fact>
            <Fact label={t('LIST_ITEM.price')}>{amountOf(getPrice(coin))}</Fact>
          </View>
          <View style={[styles.column, styles.returns]}>
            <Fact label={t('LIST_ITEM.roi')}>{returnOf(crowdsaleValue.roi)}</Fact>
            <Fact label={t('LIST_ITEM.ath_roi')}>{returnOf(crowdsaleValue.athRoi)}</Fact>
          </View>
        </View>
      ) : (
        <View style={styles.line}>
          <Fact label={t('LIST_ITEM.sale_price')}>{amountOf(crowdsale.price?.USD)}</Fact>
          <Fact label={t('LIST_ITEM.initial_cap')}>{amountOf(coin.initialMarketCap)}</Fact>
        </View>
      )}
    </ProjectCard>
  );
}

const { REGULAR14, SEMIBOLD14 } = TypographyTypes;

const dateLabels = { past: 'date', active: 'till', upcoming: 'when' } as const;

function tintOf(type: CrowdsaleType) {
  if (type === CrowdsaleType.NODE_SALE) return 'Deep Purple 25';
  return type === CrowdsaleType.Launchpool ? 'Soft Peach 30' : 'Sky Blue 40';
}

const styles = StyleSheet.create({
  // What has no room at the right stands below, as a whole.
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12, rowGap: 8 },
  column: { flexShrink: 1, gap: 8 },
  returns: { flexGrow: 1, alignItems: 'flex-end' },
});
