import { createContext, useContext } from 'react';

import type {
  TFundAvgRoundRaise,
  TFundCountry,
  TFundDetail,
  TFundFocusArea,
  TFundPreferredStage,
  TTeamMember,
} from '@/core/records';
import type { Loaded } from '@/hooks/loaded';

/** One fund with what its tabs share. Each part comes with its own reply, in any order. */
type FundDetailState = {
  data: TFundDetail;
  focusArea: Loaded<TFundFocusArea[]>;
  avgRoundRaise: Loaded<TFundAvgRoundRaise[]>;
  /** The size that most of its rounds have. */
  maxRoundRaise?: TFundAvgRoundRaise;
  mainCountries: Loaded<TFundCountry[]>;
  preferredStage: Loaded<TFundPreferredStage[]>;
  team: Loaded<TTeamMember[]>;
};

export const FundDetailContext = createContext<FundDetailState | undefined>(undefined);

/** The fund that the tab or the widget belongs to. */
export function useFundDetail() {
  const fund = useContext(FundDetailContext);
  if (!fund) throw new Error('There is no fund around this');
  return fund;
}
