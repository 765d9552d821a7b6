import { OVALIX_SITE_LINKS } from './constants';
import { EnumFilterButton, RewardQuestType } from './enums';
import type { TShopItem } from './records';

/** True while the moment lies ahead: a campaign that ends then is still running. */
export const getIsPastTime = (time: string | undefined, now: Date) =>
  Boolean(time) && now.getTime() < Date.parse(time ?? '');

export const isRaffle = ({ questType }: TShopItem) => questType === RewardQuestType.LOTTERY;

/** The page of the web site on which a reward is described, and bought. */
export const sitePathOf = (item: TShopItem) =>
  (isRaffle(item) ? OVALIX_SITE_LINKS.quests : OVALIX_SITE_LINKS.rewards) + item.slug;

const isActiveLottery = ({ endTime }: TShopItem, now: Date) => getIsPastTime(endTime, now);

/** An end that can't be read as a date counts as past. */
const hasEnded = (item: TShopItem, now: Date) => Boolean(item.endTime) && !isActiveLottery(item, now);

export const hasSupply = ({ availablePromoCodes }: TShopItem) => Boolean(Number(availablePromoCodes));

/** Whether somebody can take a reward now: it is still available, and the balance covers it. */
export const isRewardAvailable = (item: TShopItem, balance: number, now: Date) =>
  item.amount <= balance && !hasEnded(item, now) && (isActiveLottery(item, now) || hasSupply(item));

/** Whether nobody can have it any more, at whatever price. */
export const isRewardGone = (item: TShopItem, now: Date) =>
  (!isRaffle(item) && !hasSupply(item)) || hasEnded(item, now);

/** What each filter of the shop keeps. Some rewards fall under two of them, and some under none but "all". */
const filters: Record<EnumFilterButton, (item: TShopItem, balance: number, now: Date) => boolean> = {
  all: () => true,
  active: (item, _balance, now) =>
    !hasEnded(item, now) && ((!isRaffle(item) && hasSupply(item)) || isActiveLottery(item, now)),
  available: isRewardAvailable,
  unavailable: (item, balance, now) => item.amount > balance || isRewardGone(item, now),
};

export const filterRewards = (items: TShopItem[], filterBy: EnumFilterButton, balance: number, now: Date) =>
  items.filter((item) => filters[filterBy](item, balance, now));

/** What can be taken now comes first; otherwise the order stays. */
export const availableFirst = (items: TShopItem[], balance: number, now: Date) => [
  ...filterRewards(items, EnumFilterButton.available, balance, now),
  ...items.filter((item) => !isRewardAvailable(item, balance, now)),
];
