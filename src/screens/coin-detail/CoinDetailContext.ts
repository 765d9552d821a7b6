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
  /** The coin itself could not be loaded, and no earlier record of it is at hand. */
  isFailed: boolean;
  /** Every load brings a new `data`, and with it what depends on it. */
  updateCoinInfo: () => Promise<void>;
  /** Which markets are shown. Closing the coin forgets it. */
  markets: { filters: TCoinMarketsFilters };
  onSetFilters: (filters: TCoinMarketsFilters) => void;
  /** The full-screen chart. */
  modalTW: { visible: boolean; show: () => void; hide: () => void };
};

export const CoinDetailContext = createContext<CoinDetailState>({
  isFailed: false,
  updateCoinInfo: async () => {},
  markets: { filters: initialMarketsFilters },
  onSetFilters: () => {},
  modalTW: { visible: false, show: () => {}, hide: () => {} },
});

/** The coin that the screen belongs to. */
export const useCoinDetail = () => useContext(CoinDetailContext);
