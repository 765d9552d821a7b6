import type { TCoinDetail, TVestingAllocation, TVestingTerms } from '@/core/records';

import { prepareForVestingContext } from '../vestingModel';

export const terms: TVestingTerms = { total_start_date: '2025-01-01', tge_start_date: '2025-01-01' };

/** An allocation with only what matters to a test. Its batches are dates with their percent; "TGE" marks the first. */
export function allocationOf(
  name: string,
  percent: number | undefined,
  batches: Record<string, number> = {},
  details: Partial<TVestingAllocation> = {},
): TVestingAllocation {
  return {
    name,
    tokens: percent === undefined ? undefined : percent * 10_000,
    tokens_percent: percent,
    unlock_type: 'nonlinear',
    batches: Object.entries(batches).map(([date, unlock_percent]) => ({
      date: date.replace(' TGE', ''),
      unlock_percent,
      is_tge: date.endsWith(' TGE'),
    })),
    round_date: '2025-01-01',
    ...details,
  };
}

const monthly = (first: number, months: number, percent: number) =>
  Object.fromEntries(
    Array.from({ length: months }, (_, month) => [
      new Date(Date.UTC(2025, first + month, 1)).toISOString(),
      percent,
    ]),
  );

/** A million tokens: a team with a cliff, an early round with three large batches, and a part that isn't tracked. */
export const allocations = [
  allocationOf(
    'Team',
    30,
    { '2025-01-01 TGE': 10, ...monthly(6, 12, 7.5) },
    {
      unlock_type: 'linear',
      round_date: '2025-07-01',
      unlock_frequency_type: 'month',
      unlock_frequency_value: 1,
      vesting_duration_type: 'month',
      vesting_duration_value: 12,
    },
  ),
  allocationOf('Seed', 20, { '2025-01-01 TGE': 10, '2025-03-10': 40, '2025-09-10': 50 }),
  allocationOf('Ecosystem', 50, {}, { unlock_type: undefined }),
];

export const coin: TCoinDetail = {
  key: 'coin',
  name: 'Coin',
  symbol: 'COIN',
  totalSupply: 1_000_000,
  price: { USD: 2 },
};

/** The model as it is made at a moment. */
export function modelAt(time: string, received = allocations, of: TCoinDetail = coin) {
  const model = prepareForVestingContext({
    coin: of,
    vestingInfo: { allocations: received, vesting: terms },
    isDarkTheme: false,
    now: new Date(time),
  });
  if (!model) throw new Error('The coin has no supply');
  return model;
}
