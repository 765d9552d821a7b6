import { countDaysSince } from '@/core/format';
import type { TFundFollowing } from '@/core/records';

/** Whom a fund began to follow: those of the last week, or else those of the last month. */
export function countFollowings(followings: readonly TFundFollowing[] = [], now: Date) {
  const ages = followings.map(({ following_date }) => countDaysSince(following_date, now));
  const ofWeek = ages.filter((days) => days < 8).length;
  return { isFresh: ofWeek > 0, count: ofWeek || ages.filter((days) => days < 31).length };
}

/** How a deal is shown: the older, the fainter. */
export function ageOfDeal(date: string | undefined, now: Date) {
  if (!date) return undefined;
  const days = countDaysSince(date, now);
  return days > 30 ? 'old' : days > 10 ? 'recent' : 'fresh';
}
