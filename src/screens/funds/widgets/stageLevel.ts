import { FundingRoundTypes as Stage } from '@/core/enums';
import type { TFundPreferredStage } from '@/core/records';

import { findTop } from '../findTop';

/** How far a project has come by the time of each round, from an idea (1) to a company (4). */
const stagesByLevel: readonly (readonly string[])[] = [
  [],
  [Stage.Angel, Stage.PreSeed, Stage.ExtendedPreSeed],
  [Stage.Seed, Stage.ExtendedSeed],
  [
    Stage.PreSeriesA,
    Stage.SeriesA,
    Stage.ExtendedSeriesA,
    Stage.PreSeriesB,
    Stage.SeriesB,
    Stage.ExtendedSeriesB,
  ],
  [
    Stage.PreSale,
    Stage.Strategic,
    Stage.PrivateTokenSase,
    Stage.SeriesC,
    Stage.ExtendedSeriesC,
    Stage.SeriesD,
    Stage.ExtendedSeriesD,
    Stage.SeriesE,
    Stage.SeriesF,
    Stage.SeriesG,
    Stage.SeriesH,
  ],
];

export const LEVELS = [1, 2, 3, 4];

/** 0 for rounds that tell nothing about a project's age, such as grants. */
export const levelOf = (stage: string) =>
  Math.max(
    0,
    stagesByLevel.findIndex((stages) => stages.includes(stage)),
  );

/** The stage at which a fund invests most often. */
export function findTopStage(stages: readonly TFundPreferredStage[] | undefined) {
  const top = findTop(stages);
  return top && top.percent > 0 ? top : undefined;
}
