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
  /** The full-screen chart. */
  modalTW: { visible: boolean; show: () => void; hide: () => void };
};

export const CoinDetailContext = createContext<CoinDetailState>({
  isFailed: false,
  updateCoinInfo: async () => {},
  modalTW: { visible: false, show: () => {}, hide: () => {} },
});

/** The coin that the screen belongs to. */
export const useCoinDetail = () => useContext(CoinDetailContext);
