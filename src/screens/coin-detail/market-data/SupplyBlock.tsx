/*
 * Lists the max, total and circulating supply with a bar of the shares, then the next unlock with
 * a button that leads to the vesting tab. Every row depends on its own figure, and the block as a
 * whole needs at least one of the three supplies. The bar and the dots of the last two rows belong
 * together: the dots carry the colours of the bar's parts and serve as its legend.
 */
import { View } from 'react-native';

import { formatPercent, formatPrice } from '@/core/format';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';
import { useThemeStyles } from '@/theme';

import { useCoinDetail } from '../CoinDetailContext';
import { useOpenTab } from '../useOpenTab';
import { BlockFrame } from './BlockFrame';
import { createStyles } from './createStyles';
import { Divider, MarketDataBlock } from './MarketDataBlock';
import { ProgressChart } from './ProgressChart';
import { UnlockButton } from './UnlockButton';

/** How much of the coin there is, how much of it is in circulation, and what comes next. */
export function SupplyBlock({ isPreview }: { isPreview: boolean }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { data, priceStatistics = {} } = useCoinDetail();
  const openVesting = useOpenTab(RouteNames.COIN_DETAIL__TAB_VESTING);
  const { maxSupply, totalSupply, availableSupply, availableSupplyPercent } = priceStatistics;
  const { nextUnlockTokens, nextUnlockPercent, nextUnlockInDays, nextUnlockDate } = priceStatistics;

  // The checks are for a number, not for a truthy value, so a supply of 0 is still shown, as COIN
  // 0.00.
  const hasMax = typeof maxSupply === 'number';
  const hasTotal = typeof totalSupply === 'number';
  const hasAvailable = typeof availableSupply === 'number';
  // An unlock alone doesn't keep the block, since its row and its button follow only after this
  // check.
  if (!hasMax && !hasTotal && !hasAvailable) return null;

  // The bar needs a whole and at least one share of it. A total of 2,000,000 with an unlock of 4.2
  // percent is enough. Boolean matters: a bare 0 would otherwise reach the markup below, and React
  // Native doesn't allow a number outside a text.
  const hasBar = Boolean((maxSupply || totalSupply) && (availableSupplyPercent || nextUnlockPercent));
  // The filter drops a missing symbol together with its space, so 2,000,000 reads COIN 2.00M or
  // just 2.00M.
  const tokens = (amount: number) =>
    [data?.symbol, formatPrice(amount, { withLetters: true })].filter(Boolean).join(' ');
  /** The footer of a share; without the share there is nothing to say. */
  const share = (text: string | false | 0 | undefined) =>
    text ? { left: { text: '' }, right: { text } } : undefined;

  // The index of a row only settles its line. The total has one on the full screen when the max
  // stands above it, the circulating supply has none because the bar brings its own Divider, and
  // the unlock always has one. Both shares are worded as parts of the max supply when there is
  // one, otherwise of the total.
  return (
    <BlockFrame isPreview={isPreview} title="COIN_DETAIL_MARKET_DATA.supply">
      {hasMax && (
        <MarketDataBlock
          index={0}
          isPreview={isPreview}
          label={t('COIN_DETAIL_MARKET_DATA.max_supply')}
          value={tokens(maxSupply)}
        />
      )}
      {hasTotal && (
        <MarketDataBlock
          index={!isPreview && hasMax ? 1 : 0}
          isPreview={isPreview}
          label={t('COIN_DETAIL_MARKET_DATA.total_supply')}
          value={tokens(totalSupply)}
        />
      )}
      {hasBar && (
        <View>
          {!isPreview && <Divider isPreview={false} />}
          <ProgressChart values={[availableSupplyPercent, nextUnlockPercent]} />
        </View>
      )}
      {hasAvailable && (
        <MarketDataBlock
          index={0}
          isPreview={isPreview}
          dot={<View style={styles.circulatingDot} />}
          label={t('COIN_DETAIL_MARKET_DATA.circulating_supply')}
          value={tokens(availableSupply)}
          bottom={share(
            availableSupplyPercent &&
              t(`COIN_DETAIL_MARKET_DATA.${hasMax ? '_of_max_supply' : '_of_total_supply'}`, {
                value: formatPercent(availableSupplyPercent),
              }),
          )}
        />
      )}
      {typeof nextUnlockTokens === 'number' && (
        <MarketDataBlock
          index={1}
          isPreview={isPreview}
          dot={<View style={styles.unlockDot} />}
          label={t('COIN_DETAIL_MARKET_DATA.next_unlock')}
          value={tokens(nextUnlockTokens)}
          bottom={share(
            nextUnlockPercent &&
              `(${t(`COIN_DETAIL_MARKET_DATA.${hasMax ? '$value_of_max_supply' : '$value_of_total_supply'}`, {
                value: `${formatPercent(nextUnlockPercent)}%`,
              })})`,
          )}
        />
      )}
      {typeof nextUnlockTokens === 'number' && typeof nextUnlockInDays === 'number' && (
        <UnlockButton date={nextUnlockDate} inDays={nextUnlockInDays} onPress={openVesting} />
      )}
    </BlockFrame>
  );
}
