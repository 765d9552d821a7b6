import { OVALIX_SITE_LINKS } from './constants';
import { EnumFilterButton, RewardQuestType } from './enums';
import type { TShopItem } from './records';

/** True while the moment is still ahead, so that the campaign that it ends is running. */
export const getIsPastTime = (time: string | undefined) =>
  Boolean(time) && Date.now() < Date.parse(time ?? '');

export const isRaffle = ({ questType }: TShopItem) => questType === RewardQuestType.LOTTERY;

/** The page of the web site on which a reward is described, and bought. */
export const sitePathOf = (item: TShopItem) =>
  (isRaffle(item) ? OVALIX_SITE_LINKS.quests : OVALIX_SITE_LINKS.rewards) + item.slug;

const isActiveLottery = ({ endTime }: TShopItem) => getIsPastTime(endTime);

/** What can't be read as a date counts as over. */
const hasEnded = (item: TShopItem) => Boolean(item.endTime) && !isActiveLottery(item);

export const hasSupply = ({ availablePromoCodes }: TShopItem) => Boolean(Number(availablePromoCodes));

/** Whether somebody can take a reward now: it is still to be had, and the balance covers it. */
export const isRewardAvailable = (item: TShopItem, balance: number) =>
  item.amount <= balance && !hasEnded(item) && (isActiveLottery(item) || hasSupply(item));

/** Whether nobody can have it any more, at whatever price. */
export const isRewardGone = (item: TShopItem) => (!isRaffle(item) && !hasSupply(item)) || hasEnded(item);

/** What each filter of the shop keeps. Some rewards fall under two of them, and some under none but "all". */
const filters: Record<EnumFilterButton, (item: TShopItem, balance: number) => boolean> = {
  all: () => true,
  active: (item) => !hasEnded(item) && ((!isRaffle(item) && hasSupply(item)) || isActiveLottery(item)),
  available: isRewardAvailable,
  unavailable: (item, balance) => item.amount > balance || isRewardGone(item),
};

export const filterRewards = (items: TShopItem[], filterBy: EnumFilterButton, balance: number) =>
  items.filter((item) => filters[filterBy](item, balance));

/** What can be taken now comes first; otherwise the order stays. */
export const availableFirst = (items: TShopItem[], balance: number) => [
  ...filterRewards(items, EnumFilterButton.available, balance),
  ...items.filter((item) => !isRewardAvailable(item, balance)),
];
