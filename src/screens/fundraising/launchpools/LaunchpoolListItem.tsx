/*
 * Draws one launchpool as a sale card whose facts depend on the status. Until the end it shows the
 * allocation; afterwards the rewards and the price take its place, as far as the data holds them.
 * The launchpad stands there in any status, and the pictures of the coins to stake come last.
 */
import { StyleSheet, View } from 'react-native';

import { useWriteAmount } from '@/components/coins/useWriteAmount';
import { Fact } from '@/components/layout/Fact';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { CrowdsaleStatus } from '@/core/enums';
import { formatPrice, keepTogether, numberFormat } from '@/core/format';
import type { TLaunchpoolListItem } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { useLocale } from '@/i18n';

import { FirstOf, SaleCard } from '../SaleCard';

interface LaunchpoolListItemProps {
  data: TLaunchpoolListItem;
  status: CrowdsaleStatus;
  onPress: (coin: Pressed) => void;
}

/** A project's launchpool: what it gives away, where and for which coins, and once it is over what it brought. */
export function LaunchpoolListItem({ data, status, onPress }: LaunchpoolListItemProps) {
  const { t } = useLocale();
  const write = useWriteAmount();
  // The defaults cover a missing list but not a null one, which `flatMap` below could not take.
  const { allocation, launchpads = [], pools = [], price, avgReward, athReward } = data;
  const isPast = status === CrowdsaleStatus.PAST;
  // A coin may be staked in several pools, so images are gathered in a set: pools with a, b and b,
  // c give a, b, c. Coins without an image fold into one entry.
  const stakes = [...new Set(pools.flatMap(({ coins = [] }) => coins.map(({ image }) => image)))];

  // The `typeof` checks keep a reward of 0 on the card. A bare `avgReward &&` would hide that fact
  // and leave the 0 itself as a child, which React Native does not accept outside a text.
  return (
    <SaleCard data={data} status={status} onPress={onPress}>
      {!isPast && allocation && (
        <Fact place="end" label={t('LIST_ITEM.allocation')}>
          {keepTogether(
            `${formatPrice(Number(allocation.value), { withLetters: true })} ${allocation.symbol ?? ''}`,
          )}
        </Fact>
      )}
      {isPast && typeof avgReward === 'number' && (
        <Fact place="end" label={t('LIST_ITEM.avg_reward')}>
          {keepTogether(`$ ${numberFormat(avgReward)}`)}
        </Fact>
      )}
      {isPast && typeof athReward === 'number' && (
        <Fact place="end" label={t('LIST_ITEM.ath_reward')}>
          {keepTogether(`$ ${numberFormat(athReward)}`)}
        </Fact>
      )}
      <Fact place="end" label={t('LIST_ITEM.launchpad')}>
        <FirstOf all={launchpads} />
      </Fact>
      {isPast && typeof price === 'string' && (
        <Fact place="end" label={t('LIST_ITEM.price')}>
          {write(Number(price))}
        </Fact>
      )}
      {stakes.length > 0 && (
        <Fact place="end" label={t('LIST_ITEM.pools')}>
          <View style={styles.stakes}>
            {stakes.map((image, place) => (
              <RoundPicture key={place} uri={image} size={20} />
            ))}
          </View>
        </Fact>
      )}
    </SaleCard>
  );
}

const styles = StyleSheet.create({ stakes: { flexDirection: 'row', gap: 4 } });
