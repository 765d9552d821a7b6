import { RewardQuestType, RewardQuestTypeLimit, RewardRaffleType, RewardTicketStatus } from '@/core/enums';
import type { TShopItem, TShopItemRewardsReply } from '@/core/records';
import { getIsPastTime } from '@/core/rewards';

/** A reward of the shop with what its owner holds of it. */
export type RewardRecord = TShopItem & Partial<TShopItemRewardsReply>;

/** A reward that doesn't say is one for those who come first. */
export const isFirstCome = ({ questType = RewardQuestType.FCFS }: TShopItem) =>
  questType === RewardQuestType.FCFS;

/** What can be won or had, in words; empty when the service doesn't tell. */
export function prizePoolOf(reward: TShopItem) {
  const { rewardType, rewardData, coin, availablePromoCodes } = reward;
  const { nftAmount, tokensAmount } = rewardData ?? {};
  if (!isFirstCome(reward) && rewardType === RewardRaffleType.NFT)
    return nftAmount ? `${nftAmount} NFTs` : '';
  const amount = tokensAmount || (isFirstCome(reward) && availablePromoCodes);
  return amount ? `${amount} ${coin?.symbol ?? ''}`.trim() : '';
}

export function supplyCountOf({ questData, availablePromoCodes }: TShopItem) {
  const isUnlimited = questData?.type === RewardQuestTypeLimit.UNLIMITED && Number(availablePromoCodes) > 0;
  return isUnlimited ? '∞' : (availablePromoCodes ?? 0);
}

/** How a raffle stands for the owner of a ticket; other rewards have none. */
export function getRewardStatus({
  questType,
  rewards,
  isWinner,
}: Pick<RewardRecord, 'questType' | 'rewards' | 'isWinner'>): RewardTicketStatus | '' {
  if (questType !== RewardQuestType.LOTTERY) return '';
  if (isWinner) return RewardTicketStatus.WINNER;
  if (isWinner === false) return RewardTicketStatus.LOSE;
  return rewards?.length ? RewardTicketStatus.WAIT : RewardTicketStatus.START;
}

/** After the draw there is nothing to say to those who didn't take part. A winner may hold nothing yet. */
export const getIsHideTicket = (
  reward: Pick<RewardRecord, 'questType' | 'rewards' | 'isWinner' | 'endTime'>,
  now: Date,
) =>
  reward.questType === RewardQuestType.LOTTERY &&
  !reward.isWinner &&
  !getIsPastTime(reward.endTime, now) &&
  !reward.rewards?.length;

/** The promo codes or links of a reward; some come later than the reward itself. */
export const codesOf = ({ rewards = [] }: Pick<RewardRecord, 'rewards'>) =>
  rewards.flatMap(({ data }) => data || []);
