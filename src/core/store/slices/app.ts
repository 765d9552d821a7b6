import { createAction, createReducer } from '@reduxjs/toolkit';

import {
  EnumAppCurrencyType,
  EnumCoinChartType,
  EnumHomeMarketWidgetType,
  EnumLanguages,
  EnumPeriod,
} from '@/core/enums';
import type { TAdBanner, TFiatCoin } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { deviceLanguage } from '@/platform/device';

/** A display currency; `price` is one unit in US dollars, absent until known. */
export type TAppCurrency = { symbol: string; price?: number };

/** How many objects a user may have; a missing or zero number sets no limit. */
export type TSubscriptionLimits = { portfolio?: number; portfolioWallets?: number; alerts?: number };

export type TDefaultLanding = 'TABS_HOME' | 'TABS_COINS' | 'TABS_WATCHLIST' | 'TABS_PORTFOLIO';

export type AppState = {
  schema: { isDark: boolean };
  isDevLogger: boolean;
  isBaseUrlProd: boolean;
  defaultLanding: TDefaultLanding;
  isFontScale: boolean;
  language?: string;
  currencies: { fiat: TAppCurrency; crypto: TAppCurrency; selected: EnumAppCurrencyType };
  defaultCoinChart: { type: EnumCoinChartType; period: EnumPeriod };
  banners: TAdBanner[];
  subscriptionLimits?: TSubscriptionLimits;
  marketWidgets: { secondWidget: EnumHomeMarketWidgetType };
};

const initialState: AppState = {
  schema: { isDark: false },
  isDevLogger: false,
  isBaseUrlProd: true,
  defaultLanding: RouteNames.TABS_HOME,
  isFontScale: false,
  // A Russian phone begins in Russian. The first start stores it, and it stays when the phone's language changes.
  language: deviceLanguage() === EnumLanguages.ru ? EnumLanguages.ru : EnumLanguages.en,
  currencies: {
    fiat: { symbol: 'USD', price: 1 },
    crypto: { symbol: 'BTC', price: undefined },
    selected: EnumAppCurrencyType.fiat,
  },
  defaultCoinChart: { type: EnumCoinChartType.chart, period: EnumPeriod['24H'] },
  banners: [],
  subscriptionLimits: undefined,
  marketWidgets: { secondWidget: EnumHomeMarketWidgetType.btc_dominance },
};

export const actionSetDarkSchema = createAction('SET_DARK_SCHEMA');
export const actionSetLightSchema = createAction('SET_LIGHT_SCHEMA');
export const actionSetDefaultLanding = createAction<TDefaultLanding>('SET_DEFAULT_LANDING');
export const actionAppToggleFontScale = createAction('SET_TOGGLE_FONT_SCALE');
export const actionSetAppCurrencyType = createAction<EnumAppCurrencyType>('SET_APP_CURRENCY_TYPE');
export const actionSetAppCurrencyFiat = createAction<TAppCurrency>('SET_APP_CURRENCY_FIAT');
export const actionSetFiatCoins = createAction<TFiatCoin[]>('SET_FIAT_COINS');
export const actionSetAppCurrencyCrypto = createAction<TAppCurrency>('SET_APP_CURRENCY_CRYPTO');
export const actionToggleDevLogger = createAction('SET_TOGGLE_DEV_LOGGER');
export const actionSetAppLanguage = createAction<string>('SET_APP_LANGUAGE');
export const actionSetDefaultCoinChartType = createAction<EnumCoinChartType>(
  'SET_APP_DEFAULT_COIN_CHART_TYPE',
);
export const actionSetDefaultCoinChartPeriod = createAction<EnumPeriod>('SET_APP_DEFAULT_COIN_CHART_PERIOD');
export const actionSetAdBanners = createAction<TAdBanner[]>('SET_AD_BANNERS');
export const actionSetSubscriptionLimits = createAction<TSubscriptionLimits>('SET_SUBSCRIPTION_LIMITS');
export const actionSetApiURLToTest = createAction('SET_API_URL_TO_TEST');
export const actionSetApiURLToProd = createAction('SET_API_URL_TO_PROD');
export const actionSetHomeSecondMarketWidget = createAction<EnumHomeMarketWidgetType>(
  'SET_HOME_SECOND_MARKET_WIDGET',
);

export const appReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actionSetDarkSchema, (state) => {
      state.schema.isDark = true;
    })
    .addCase(actionSetLightSchema, (state) => {
      state.schema.isDark = false;
    })
    .addCase(actionSetDefaultLanding, (state, { payload }) => {
      state.defaultLanding = payload;
    })
    .addCase(actionAppToggleFontScale, (state) => {
      state.isFontScale = !state.isFontScale;
    })
    .addCase(actionSetAppCurrencyType, (state, { payload }) => {
      state.currencies.selected = payload;
    })
    .addCase(actionSetAppCurrencyFiat, (state, { payload }) => {
      state.currencies.fiat = { ...payload };
    })
    // The price of the chosen currency is renewed: it would stay that of the day on which it was chosen.
    .addCase(actionSetFiatCoins, (state, { payload }) => {
      const { fiat } = state.currencies;
      fiat.price = payload.find(({ symbol }) => symbol === fiat.symbol)?.price.USD ?? fiat.price;
    })
    .addCase(actionSetAppCurrencyCrypto, (state, { payload }) => {
      state.currencies.crypto = { ...payload };
    })
    .addCase(actionToggleDevLogger, (state) => {
      state.isDevLogger = !state.isDevLogger;
    })
    .addCase(actionSetAppLanguage, (state, { payload }) => {
      state.language = payload;
    })
    .addCase(actionSetDefaultCoinChartType, (state, { payload }) => {
      state.defaultCoinChart.type = payload;
    })
    .addCase(actionSetDefaultCoinChartPeriod, (state, { payload }) => {
      state.defaultCoinChart.period = payload;
    })
    .addCase(actionSetAdBanners, (state, { payload }) => {
      state.banners = payload;
    })
    .addCase(actionSetSubscriptionLimits, (state, { payload }) => {
      state.subscriptionLimits = payload;
    })
    .addCase(actionSetApiURLToTest, (state) => {
      state.isBaseUrlProd = false;
    })
    .addCase(actionSetApiURLToProd, (state) => {
      state.isBaseUrlProd = true;
    })
    .addCase(actionSetHomeSecondMarketWidget, (state, { payload }) => {
      state.marketWidgets = { secondWidget: payload };
    }),
);
