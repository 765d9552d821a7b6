import { type Account, everyAccount } from './accounts';

/** 1 for a like, -1 for a dislike, 0 for none. */
type DropVote = 1 | 0 | -1;

export const isDropVote = (value: unknown): value is DropVote => value === 1 || value === 0 || value === -1;

/** Whoever sends the same vote again, after a reply that was lost, has still voted once. */
export function voteFor(account: Account, activityKey: string, vote: DropVote) {
  const { [activityKey]: _, ...others } = account.dropVotes ?? {};
  account.dropVotes = vote ? { ...others, [activityKey]: vote } : others;
}

export const votesOn = (activityKey: string) =>
  everyAccount().reduce((sum, { dropVotes }) => sum + (dropVotes?.[activityKey] ?? 0), 0);
