import { StyleSheet, View } from 'react-native';

import { Currency } from '@/components/coins/Currency';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { CrowdsaleStatus } from '@/core/enums';
import { formatPrice, numberFormat } from '@/core/format';
import type { TLaunchpoolListItem } from '@/core/records';
import { useLocale } from '@/i18n';
import { TypographyTypes } from '@/theme';

import { FirstOf, SaleCard, SaleRow } from '../SaleCard';

interface LaunchpoolListItemProps {
  data: TLaunchpoolListItem;
  status: CrowdsaleStatus;
  onPress: (coinKey: string) => void;
}

/** A project's launchpool: what it gives away, where and for which coins, and once it is over what it brought. */
export function LaunchpoolListItem({ data, status, onPress }: LaunchpoolListItemProps) {
  const { t } = useLocale();
  const { allocation, launchpads = [], pools = [], price, avgReward, athReward } = data;
  const isPast = status === CrowdsaleStatus.PAST;
  const stakes = [...new Set(pools.flatMap(({ coins = [] }) => coins.map(({ image }) => image)))];

  return (
    <SaleCard data={data} status={status} onPress={onPress}>
      {!isPast && allocation && (
        <SaleRow label={t('LIST_ITEM.allocation')}>
          {`${formatPrice(Number(allocation.value), { withLetters: true })} ${allocation.symbol ?? ''}`}
        </SaleRow>
      )}
      {isPast && typeof avgReward === 'number' && (
        <SaleRow label={t('LIST_ITEM.avg_reward')}>{`$ ${numberFormat(avgReward)}`}</SaleRow>
      )}
      {isPast && typeof athReward === 'number' && (
        <SaleRow label={t('LIST_ITEM.ath_reward')}>{`$ ${numberFormat(athReward)}`}</SaleRow>
      )}
      <SaleRow label={t('LIST_ITEM.launchpad')}>
        <FirstOf all={launchpads} />
      </SaleRow>
      {isPast && typeof price === 'string' && (
        <SaleRow label={t('LIST_ITEM.price')}>
          <Currency
            value={Number(price)}
            isShowCurrencySymbol
            type={TypographyTypes.SEMIBOLD14}
            tone="main"
          />
        </SaleRow>
      )}
      {stakes.length > 0 && (
        <SaleRow label={t('LIST_ITEM.pools')}>
          <View style={styles.stakes}>
            {stakes.map((image, place) => (
              <RoundPicture key={place} uri={image} size={20} />
            ))}
          </View>
        </SaleRow>
      )}
    </SaleCard>
  );
}

const styles = StyleSheet.create({ stakes: { flexDirection: 'row', gap: 4 } });
