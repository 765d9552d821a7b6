import { DropHuntingActivityStatus } from '@/core/enums';

const { POTENTIAL, CONFIRMED, VERIFICATION, SNAPSHOT } = DropHuntingActivityStatus;

/** What each counter counts, which is also what the list shows after a press on it. */
export const statusSets = {
  newActivity: [POTENTIAL, CONFIRMED, VERIFICATION, SNAPSHOT],
  awardConfirm: [CONFIRMED],
  rewardsToCheck: [VERIFICATION],
} satisfies Record<string, DropHuntingActivityStatus[]>;

/** Whether the list is filtered by just these, in whatever order. */
export const isSameSet = (
  stored: readonly DropHuntingActivityStatus[] = [],
  statuses: readonly DropHuntingActivityStatus[],
) => stored.length === statuses.length && stored.every((status) => statuses.includes(status));
