import type { ValueOf } from './valueOf';

/** The states of an activity, in the order in which every list of them shows them. */
export const DropHuntingActivityStatus = {
  POTENTIAL: 'POTENTIAL',
  CONFIRMED: 'CONFIRMED',
  SNAPSHOT: 'SNAPSHOT',
  VERIFICATION: 'VERIFICATION',
  REWARD_AVAILABLE: 'REWARD_AVAILABLE',
  DISTRIBUTED: 'DISTRIBUTED',
} as const;
export type DropHuntingActivityStatus = ValueOf<typeof DropHuntingActivityStatus>;

export const DropHuntingActivityStatusIcon = {
  POTENTIAL: '🤔',
  CONFIRMED: '👌🏻',
  SNAPSHOT: '📸',
  VERIFICATION: '👀',
  REWARD_AVAILABLE: '💸',
  DISTRIBUTED: '💰',
} as const satisfies Record<DropHuntingActivityStatus, string>;

export const DropHuntingTaskStatus = {
  UPCOMING: 'UPCOMING',
  OPEN: 'OPEN',
  CLOSED: 'CLOSED',
} as const;
export type DropHuntingTaskStatus = ValueOf<typeof DropHuntingTaskStatus>;
