import { DAY_MS, utcDayOf } from '@/core/format';
import type { TDailyBonus } from '@/core/records';

/** Days of a chain; after the last one it begins anew. */
const CHAIN = 7;

/** The width of the challenge's picture, at the right end of the captcha's bar. */
export const ACTIVE_CAPTCHA_ZONE_WIDTH = 220;
/** From the bar's left end to the middle of the thumb at rest. */
export const DISTANCE_TO_CAPTCHA_THUMB_CENTER = 24;
/** What the answer counts as room beside the bar, both sides together. */
export const CAPTCHA_ZONE_HORIZONTAL_PADDING = 32;
/** In seconds. */
export const SHORT_COOLDOWN_TIME = 5;
export const MAX_ATTEMPTS_TO_CLAIM_SPACESHIPS = 3;

/** What the days bring: today, the claim before, and which place of the chain comes next. */
export function readChain({ rewards = [], daily }: TDailyBonus = {}) {
  const amounts = rewards.map(Number);
  const day = (daily?.chain ?? 0) % CHAIN;
  return {
    day,
    todayReward: amounts[day] || amounts[0] || 0,
    claimedReward: (day ? amounts[day - 1] : amounts.at(-1)) ?? 0,
  };
}

/** A bonus a day of the UTC calendar, wherever the device is. */
export function canClaim({ daily }: TDailyBonus, now: number) {
  return !daily?.endDay || utcDayOf(now) > utcDayOf(daily.endDay);
}

/** A day without a claim breaks the chain. */
export function afterClaim(bonus: TDailyBonus, now: number): TDailyBonus {
  const { chain = 0, endDay = now } = bonus.daily ?? {};
  const isBroken = utcDayOf(now) - utcDayOf(endDay) > DAY_MS;
  return { ...bonus, daily: { chain: isBroken ? 1 : chain + 1, endDay: new Date(now).toISOString() } };
}

/** Where the middle of the thumb stands on the picture. It may lie beside it. */
export function answerOf(distance: number, windowWidth: number) {
  const pictureStart = windowWidth - CAPTCHA_ZONE_HORIZONTAL_PADDING - ACTIVE_CAPTCHA_ZONE_WIDTH;
  const answer = distance - pictureStart + DISTANCE_TO_CAPTCHA_THUMB_CENTER;
  return Math.sign(answer) * Math.round(Math.abs(answer));
}
