import { randomInt, randomUUID } from 'node:crypto';

import type { TDailyBonus } from '@/core/records';

import { type MissionName, missions } from '../data/rewards';

/** Points for each day of a chain of claims; after the seventh the chain begins anew. */
export const dailyRewards = [10, 15, 20, 25, 30, 40, 60];

const MAX_ATTEMPTS = 3;
const LOCK = 5 * 60 * 1000;
const DAY = 24 * 60 * 60 * 1000;

/** The picture that guards a claim, and how far beside the mark an answer may lie. */
export const PICTURE = { width: 220, height: 48 };
const TOLERANCE = 8;

/** What brought points: the bonus of a day, or a mission. */
export type Claim = { id: number; sum: number; at: number; mission?: MissionName };

export type DailyBonusState = {
  points: number;
  chain: number;
  lastClaim?: number;
  attempts: number;
  lockedUntil?: number;
  challenge?: { id: string; answer: number };
  /** Newest first. */
  claims: Claim[];
};

/** `attempt` and `resetsAt` travel in the body of the refusal. */
export type Refusal = { message: string; attempt?: number; resetsAt?: number };

const dayOf = (time: number) => Math.floor(time / DAY);

/** A day without a claim breaks the chain. */
const chainAt = ({ chain, lastClaim }: DailyBonusState, now: number) =>
  lastClaim !== undefined && dayOf(now) - dayOf(lastClaim) <= 1 ? chain : 0;

export const toDailyBonus = (state: DailyBonusState, now: number): TDailyBonus => ({
  rewards: dailyRewards,
  daily: {
    chain: chainAt(state, now),
    endDay: state.lastClaim === undefined ? undefined : new Date(state.lastClaim).toISOString(),
  },
});

/** Valid until it is solved or the attempts are used up, so that all devices of a person show the same one. */
export const challengeOf = (state: DailyBonusState) =>
  (state.challenge ??= { id: randomUUID(), answer: randomInt(30, PICTURE.width - 30) });

/** Credits the points of the day, or says why not. */
export function claim(
  state: DailyBonusState,
  solution: number,
  claimId: number,
  now: number,
): Refusal | undefined {
  if (state.lockedUntil !== undefined) {
    if (now < state.lockedUntil) {
      return { message: 'Too many attempts', attempt: MAX_ATTEMPTS, resetsAt: state.lockedUntil };
    }
    state.lockedUntil = undefined;
    state.attempts = 0;
  }
  if (state.lastClaim !== undefined && dayOf(state.lastClaim) === dayOf(now)) {
    return { message: 'The bonus of today is claimed already' };
  }

  if (!state.challenge || Math.abs(solution - state.challenge.answer) > TOLERANCE) {
    state.attempts++;
    if (state.attempts >= MAX_ATTEMPTS) {
      state.lockedUntil = now + LOCK;
      state.challenge = undefined;
    }
    return { message: 'Wrong answer', attempt: state.attempts, resetsAt: state.lockedUntil };
  }

  state.challenge = undefined;
  const chain = chainAt(state, now);
  const sum = dailyRewards[chain % dailyRewards.length] ?? 0;
  state.points += sum;
  state.chain = chain + 1;
  state.lastClaim = now;
  state.attempts = 0;
  state.claims.unshift({ id: claimId, sum, at: now });
  return undefined;
}

/** Credits a mission, which stands among the claims by its time. */
export function completeMission(state: DailyBonusState, mission: MissionName, claimId: number, now: number) {
  const { sum } = missions[mission];
  state.points += sum;
  state.claims.unshift({ id: claimId, sum, at: now, mission });
}
