import { createAction, createReducer } from '@reduxjs/toolkit';

import { EnumPortfolioTrackerBalanceWalletInfoPeriod } from '@/core/enums';
import type { EnumNetworks, EnumPortfolioType } from '@/core/enums';
import type {
  TPortfolioManual,
  TPortfolioManualCoin,
  TPortfolioTracker,
  TPortfolioTrackerTransaction,
  TPortfolioTrackerTransactionCoin,
  TPortfolioTrackerWallet,
} from '@/core/records';

import { reset } from './reset';

type PortfolioState = {
  tracker: {
    /** Absent until loaded. */
    list?: TPortfolioTracker[];
    balance: { loading: boolean };
    settings: {
      /** Addresses that are left out of the total. */
      selectedWallets?: string[];
      /** Absent stands for all networks. */
      selectedNetworks?: EnumNetworks[];
      selectedPeriod: EnumPortfolioTrackerBalanceWalletInfoPeriod;
    };
    transactions: {
      selectedCoin?: TPortfolioTrackerTransactionCoin;
      selectedWallet?: TPortfolioTrackerWallet;
      /** Absent stands for all networks, an empty list for none. */
      selectedNetworks?: EnumNetworks[];
    };
  };
  trackerIsHideBalance: boolean;
  trackerSelectedTransaction: TPortfolioTrackerTransaction | null;
  /** Holdings worth less than this many US dollars are hidden. Kept on the device. */
  trackerHideSmallBalance: number;
  manual: {
    isHiddenPrice: boolean;
    /** Absent until loaded. */
    list?: TPortfolioManual[];
    coins?: TPortfolioManualCoin[];
  };
  /** The selected portfolio of either kind. */
  selectedPortfolioId?: number;
  /** Ids of the two kinds may coincide. Without a kind the tracked one is meant. */
  selectedPortfolioType?: EnumPortfolioType;
  manualHideSmallBalance: number;
};

const initialState: PortfolioState = {
  tracker: {
    list: undefined,
    balance: { loading: false },
    settings: {
      selectedWallets: undefined,
      selectedNetworks: undefined,
      selectedPeriod: EnumPortfolioTrackerBalanceWalletInfoPeriod['24H'],
    },
    transactions: { selectedCoin: undefined, selectedWallet: undefined, selectedNetworks: undefined },
  },
  trackerIsHideBalance: false,
  trackerSelectedTransaction: null,
  trackerHideSmallBalance: 0,
  manual: { isHiddenPrice: false, list: undefined, coins: undefined },
  selectedPortfolioId: undefined,
  selectedPortfolioType: undefined,
  manualHideSmallBalance: 0,
};

export const actionSetSelectedPortfolioId = createAction<number | undefined>('SET_SELECTED_PORTFOLIO_ID');
export const actionSetSelectedPortfolioType = createAction<EnumPortfolioType | undefined>(
  'SET_SELECTED_PORTFOLIO_TYPE',
);
export const actionSetPortfolioTrackerList = createAction<TPortfolioTracker[]>('SET_PORTFOLIO_TRACKER_LIST');
export const actionSetPortfolioTrackerBalance = createAction('SET_PORTFOLIO_TRACKER_BALANCE');
export const actionSetPortfolioTrackerBalanceLoading = createAction<boolean>(
  'SET_PORTFOLIO_TRACKER_BALANCE_LOADING',
);
export const actionSetPortfolioTrackerSettingsNetworks = createAction<EnumNetworks[] | undefined>(
  'SET_PORTFOLIO_TRACKER_SETTINGS_NETWORKS',
);
export const actionSetPortfolioTrackerSettingsWallets = createAction<string[] | undefined>(
  'SET_PORTFOLIO_TRACKER_SETTINGS_WALLETS',
);
export const actionSetPortfolioTrackerSettingsPeriod =
  createAction<EnumPortfolioTrackerBalanceWalletInfoPeriod>('SET_PORTFOLIO_TRACKER_SETTINGS_PERIOD');
export const actionSetIsPortfolioTrackerHideBalance = createAction<boolean>(
  'SET_IS_PORTFOLIO_TRACKER_HIDE_BALANCE',
);
export const actionSetPortfolioTrackerHideSmallBalance = createAction<number>(
  'SET_PORTFOLIO_TRACKER_HIDE_SMALL_BALANCE',
);
export const actionSetPortfolioTrackerTransactionsSelectedWallet = createAction<
  TPortfolioTrackerWallet | undefined
>('SET_PORTFOLIO_TRACKER_TRANSACTIONS_SELECTED_WALLET');
export const actionSetPortfolioTrackerTransactionsSelectCoin = createAction<
  TPortfolioTrackerTransactionCoin | undefined
>('SET_PORTFOLIO_TRACKER_TRANSACTIONS_SELECTED_COIN');
export const actionSetPortfolioTrackerTransactionsSelectedNetworks = createAction<EnumNetworks[] | undefined>(
  'SET_PORTFOLIO_TRACKER_TRANSACTIONS_SELECTED_NETWORKS',
);
export const actionSetPortfolioTrackerTransactionsSelectedTransaction =
  createAction<TPortfolioTrackerTransaction | null>(
    'SET_PORTFOLIO_TRACKER_TRANSACTIONS_SELECTED_TRANSACTION',
  );
export const actionSetPortfolioManualList = createAction<TPortfolioManual[]>('SET_PORTFOLIO_MANUAL_LIST');
export const actionReplacePortfolioManual = createAction<TPortfolioManual>('REPLACE_PORTFOLIO_MANUAL');
export const actionSetPortfolioManualCoins = createAction<TPortfolioManualCoin[]>(
  'SET_PORTFOLIO_MANUAL_COINS',
);
export const actionTogglePortfolioManualHiddenPrice = createAction('TOGGLE_PORTFOLIO_MANUAL_HIDDEN_PRICE');
export const actionSetPortfolioManualHideSmallBalance = createAction<number>(
  'SET_PORTFOLIO_MANUAL_HIDE_SMALL_BALANCE',
);

export const portfolioReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(reset, () => initialState)
    .addCase(actionSetSelectedPortfolioId, (state, { payload }) => {
      state.selectedPortfolioId = payload;
    })
    .addCase(actionSetSelectedPortfolioType, (state, { payload }) => {
      state.selectedPortfolioType = payload;
    })
    .addCase(actionSetPortfolioTrackerList, (state, { payload }) => {
      state.tracker.list = payload;
    })
    .addCase(actionSetPortfolioTrackerBalance, (state) => {
      state.tracker.balance.loading = false;
    })
    .addCase(actionSetPortfolioTrackerBalanceLoading, (state, { payload }) => {
      state.tracker.balance.loading = payload;
    })
    .addCase(actionSetPortfolioTrackerSettingsNetworks, (state, { payload }) => {
      state.tracker.settings.selectedNetworks = payload;
    })
    .addCase(actionSetPortfolioTrackerSettingsWallets, (state, { payload }) => {
      state.tracker.settings.selectedWallets = payload;
    })
    .addCase(actionSetPortfolioTrackerSettingsPeriod, (state, { payload }) => {
      state.tracker.settings.selectedPeriod = payload;
    })
    .addCase(actionSetIsPortfolioTrackerHideBalance, (state, { payload }) => {
      state.trackerIsHideBalance = payload;
    })
    .addCase(actionSetPortfolioTrackerHideSmallBalance, (state, { payload }) => {
      state.trackerHideSmallBalance = payload;
    })
    .addCase(actionSetPortfolioTrackerTransactionsSelectedWallet, (state, { payload }) => {
      state.tracker.transactions.selectedWallet = payload;
    })
    .addCase(actionSetPortfolioTrackerTransactionsSelectCoin, (state, { payload }) => {
      state.tracker.transactions.selectedCoin = payload;
    })
    .addCase(actionSetPortfolioTrackerTransactionsSelectedNetworks, (state, { payload }) => {
      state.tracker.transactions.selectedNetworks = payload;
    })
    .addCase(actionSetPortfolioTrackerTransactionsSelectedTransaction, (state, { payload }) => {
      state.trackerSelectedTransaction = payload;
    })
    .addCase(actionSetPortfolioManualList, (state, { payload }) => {
      state.manual.list = payload;
    })
    .addCase(actionReplacePortfolioManual, (state, { payload }) => {
      state.manual.list = (state.manual.list ?? []).map((portfolio) =>
        portfolio.id === payload.id ? payload : portfolio,
      );
    })
    .addCase(actionSetPortfolioManualCoins, (state, { payload }) => {
      state.manual.coins = payload;
    })
    .addCase(actionTogglePortfolioManualHiddenPrice, (state) => {
      state.manual.isHiddenPrice = !state.manual.isHiddenPrice;
    })
    .addCase(actionSetPortfolioManualHideSmallBalance, (state, { payload }) => {
      state.manualHideSmallBalance = payload;
    }),
);
