import { createContext, useContext } from 'react';

import type {
  TCoinDetail,
  TCoinInvestorsList,
  TCoinLaunchpool,
  TCoinNodeSales,
  TCoinPriceStatistics,
  TCoinVolumeChart,
  TFundingRound,
} from '@/core/records';
import type { Loaded } from '@/hooks/loaded';

import { initialMarketsFilters, type TCoinMarketsFilters } from './markets/marketsFilters';

/** What the service tells about one coin. Each record comes with its own reply. */
export type CoinRecords = {
  data?: TCoinDetail;
  fundRounds?: TFundingRound[];
  launchpool?: TCoinLaunchpool[];
  nodeSales?: TCoinNodeSales;
  investorsList?: TCoinInvestorsList;
  priceStatistics?: TCoinPriceStatistics;
  volumeChart?: TCoinVolumeChart;
};

export type CoinDetailState = CoinRecords & {
  key?: string;
  /** `data`, with how its loading goes. */
  coin: Loaded<TCoinDetail>;
  /** Of which blocks something could not be loaded. */
  missing: { investors?: boolean; rounds?: boolean; prices?: boolean };
  /** Of its rounds, some kinds are on their way. */
  areRoundsLoading?: boolean;
  /** Every load brings a new `data`, and with it what depends on it. */
  updateCoinInfo: () => Promise<void>;
  /** Loads only what has failed or grown old. */
  renew: () => void;
  /** Which markets are shown. Closing the coin forgets it. */
  markets: { filters: TCoinMarketsFilters };
  onSetFilters: (filters: TCoinMarketsFilters) => void;
  /** The full-screen chart. */
  modalTW: { visible: boolean; show: () => void; hide: () => void };
};

export const CoinDetailContext = createContext<CoinDetailState>({
  coin: { isLoading: false, isFailed: false, isRefreshing: false, refresh: async () => {} },
  missing: {},
  updateCoinInfo: async () => {},
  renew: () => {},
  markets: { filters: initialMarketsFilters },
  onSetFilters: () => {},
  modalTW: { visible: false, show: () => {}, hide: () => {} },
});

/** The coin that the screen belongs to. */
export const useCoinDetail = () => useContext(CoinDetailContext);
