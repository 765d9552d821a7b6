import { CoinIcoRoundsType } from '@/core/enums';
import { formatPrice, getPercentage, writeDollars } from '@/core/format';
import type {
  TCoinDetail,
  TCoinLaunchpool,
  TCrowdsale,
  TFundingRound,
  TLaunchpad,
  TNodeSaleRound,
  TNumeric,
  TReturnOnSale,
} from '@/core/records';
import type { Translate } from '@/i18n';

import { readAmount, type CoinRound } from './rounds';

/** Who ran a sale; one without a key has no page. */
export type Platform = { key?: string; name: string; image?: string };

/** A line of a round: what it tells, and what is known of it. */
export type RoundFact = {
  label: string;
  /** Undefined when nobody knows it. */
  value?: string;
  /** Stands before the value. */
  change?: { text: string; isRise: boolean };
  /** Stands after the value, in money. */
  worth?: string;
  platform?: Platform;
  /** It could not be loaded. */
  isMissing?: boolean;
  pools?: TCoinLaunchpool['token_pools'];
};

export type FactSources = {
  coin: TCoinDetail;
  findPlatformByKey: (key: string | undefined) => TLaunchpad | undefined;
  arePlatformsMissing: boolean;
  t: Translate;
};

type Facts = (RoundFact | false | undefined)[];

/** The lines of a round's card. */
export function getCardFacts(round: CoinRound, sources: FactSources): RoundFact[] {
  return factsOf(round, sources, 'CARD');
}

/** All lines of a round, in its sheet. */
export function getSheetFacts(round: CoinRound, sources: FactSources): RoundFact[] {
  return factsOf(round, sources, 'BOTTOM_SHEET');
}

type Place = 'CARD' | 'BOTTOM_SHEET';

function factsOf({ type, record }: CoinRound, sources: FactSources, place: Place): RoundFact[] {
  const facts = (): Facts => {
    switch (type) {
      case CoinIcoRoundsType.crowdsale:
        return crowdsaleFacts(record, sources, place);
      case CoinIcoRoundsType.fundingRound:
        return fundingFacts(record, sources, place);
      case CoinIcoRoundsType.launchpool:
        return launchpoolFacts(record, sources, place);
      case CoinIcoRoundsType.nodeSale:
        return nodeSaleFacts(record, sources, place);
    }
  };
  return facts().filter((fact) => typeof fact === 'object');
}

function crowdsaleFacts(sale: TCrowdsale, sources: FactSources, place: Place): Facts {
  const { findPlatformByKey, arePlatformsMissing, t } = sources;
  const text = (key: 'platform' | 'price' | 'roi' | 'ath_roi') => t(`CARDS.TOKEN_SALES.${place}.${key}`);
  const launchpad = findPlatformByKey(sale.idoPlatformKey);
  const isMissing = arePlatformsMissing && Boolean(sale.idoPlatformKey);
  const platform = (launchpad || isMissing) && {
    label: text('platform'),
    platform: launchpad,
    isMissing,
  };
  const isRise = (change: string) => parseFloat(change) > 0;
  const figures: Facts = [
    { label: text('price'), value: writeMoney(sale.price?.USD) },
    sale.roi && { label: text('roi'), ...describeReturn(sale.roi, isRise) },
    sale.athRoi && { label: text('ath_roi'), ...describeReturn(sale.athRoi, isRise) },
  ];
  if (place === 'CARD') return [platform, ...figures];
  return [
    ...figures,
    platform,
    countFact(t('CARDS.TOKEN_SALES.BOTTOM_SHEET.tokens_for_sale'), sale.tokensForSale),
    textFact(t('CARDS.TOKEN_SALES.BOTTOM_SHEET.lock_up'), sale.lockupPeriod),
  ];
}

function fundingFacts(round: TFundingRound, { t }: FactSources, place: Place): Facts {
  const text = (key: 'price' | 'roi' | 'ath_roi') => t(`CARDS.FUNDING_ROUNDS.${place}.${key}`);
  const price = readAmount(round.price_usd);
  const isRise = (change: string) => !change.startsWith('-');
  const returnFact = (label: string, result: TReturnOnSale | undefined) =>
    result && (place === 'BOTTOM_SHEET' || result.value)
      ? { label, ...describeReturn(result, isRise) }
      : undefined;
  const figures: Facts = [
    price !== undefined && {
      label: text('price'),
      value: formatPrice(price, { preSymbol: '$', withLetters: place === 'BOTTOM_SHEET' }),
    },
    returnFact(text('roi'), round.roi),
    returnFact(text('ath_roi'), round.athRoi),
  ];
  // A card without a price has room for investors alone.
  if (place === 'CARD') return price === undefined ? [] : figures;
  return [
    round.valuation
      ? { label: t('CARDS.FUNDING_ROUNDS.BOTTOM_SHEET.valuation'), value: writeMoney(round.valuation) }
      : undefined,
    ...figures,
    countFact(t('CARDS.FUNDING_ROUNDS.BOTTOM_SHEET.tokens_for_sale'), round.tokens_for_sale),
    textFact(t('CARDS.FUNDING_ROUNDS.BOTTOM_SHEET.lock_up'), round.lockup_period),
  ];
}

function launchpoolFacts(pool: TCoinLaunchpool, { coin, t }: FactSources, place: Place): Facts {
  const { platform, token_pools: pools } = pool;
  const text = (key: 'platform' | 'price' | 'free' | 'pools') => t(`CARDS.LAUNCHPOOLS.${place}.${key}`);
  const reward = readAmount(pool.avgReward);
  const tokens = readAmount(pool.tokensAmount);
  const supply = coin.maxSupply || coin.totalSupply || undefined;
  const price = coin.price?.USD;

  const isSheet = place === 'BOTTOM_SHEET';
  return [
    platform && { label: text('platform'), platform: { ...platform, image: platform.icon } },
    { label: text('price'), value: text('free') },
    isSheet &&
      reward !== undefined && {
        label: t('CARDS.LAUNCHPOOLS.BOTTOM_SHEET.avg_rewards'),
        value: formatPrice(reward, { withLetters: true, preSymbol: coin.symbol }),
        worth: price ? `(${writeDollars(reward * price)})` : undefined,
      },
    pools && { label: text('pools'), pools },
    isSheet &&
      tokens !== undefined &&
      supply !== undefined && {
        label: t('CARDS.LAUNCHPOOLS.BOTTOM_SHEET.allocation_of_supply'),
        value: getPercentage(tokens, supply),
      },
    isSheet && countFact(t('CARDS.LAUNCHPOOLS.BOTTOM_SHEET.token_allocation'), tokens),
    isSheet && textFact(t('CARDS.LAUNCHPOOLS.BOTTOM_SHEET.lock_up'), pool.lockupPeriod),
  ];
}

function nodeSaleFacts(round: TNodeSaleRound, { coin, t }: FactSources, place: Place): Facts {
  const { launchpad, nodePriceFrom, nodePriceTo, nodesCount } = round;
  const isCard = place === 'CARD';
  // A sale without a launchpad runs on the project's own site.
  const own = {
    name: `${coin.name} ${coin.symbol ? `(${coin.symbol})` : ''}`.trim(),
    image: coin.image?.x60,
  };
  const prices = [...new Set([nodePriceFrom, nodePriceTo].filter(Boolean))].join(isCard ? '-' : ' - ');

  return [
    {
      label: isCard ? t('CARDS.NODE_SALES.CARD.launchpad') : t('CARDS.NODE_SALES.BOTTOM_SHEET.platform'),
      platform: launchpad ?? own,
    },
    { label: t(`CARDS.NODE_SALES.${place}.price`), value: prices ? `$ ${prices}` : undefined },
    (isCard || nodesCount !== undefined) && {
      label: t(`CARDS.NODE_SALES.${place}.number_of_nodes`),
      value: nodesCount ? String(nodesCount) : undefined,
    },
  ];
}

/** An amount of US dollars; nothing for one that nobody knows. */
function writeMoney(amount: TNumeric | undefined) {
  const value = readAmount(amount);
  return value === undefined ? undefined : writeDollars(value);
}

function describeReturn({ value, percentChange }: TReturnOnSale, isRising: (change: string) => boolean) {
  const isRise = isRising(percentChange);
  return { value, change: { text: percentChange && isRise ? `+${percentChange}` : percentChange, isRise } };
}

const countFact = (label: string, amount: TNumeric | undefined) => {
  const value = readAmount(amount);
  return value === undefined ? undefined : { label, value: formatPrice(value) };
};

const textFact = (label: string, value: string | undefined) => (value ? { label, value } : undefined);
