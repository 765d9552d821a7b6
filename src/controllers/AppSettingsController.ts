import { config, CONFIG_BASE_URL } from '@/api';
import { EnumAppCurrencyType } from '@/core/enums';
import type { EnumCoinChartType, EnumHomeMarketWidgetType, EnumPeriod, PlatformsType } from '@/core/enums';
import { getPrice } from '@/core/format';
import type { TCoinListItem, TCompactCoin } from '@/core/records';
import {
  actionAppToggleFontScale,
  actionSetApiURLToProd,
  actionSetApiURLToTest,
  actionSetAppCurrencyCrypto,
  actionSetAppCurrencyFiat,
  actionSetAppCurrencyType,
  actionSetDarkSchema,
  actionSetDefaultCoinChartPeriod,
  actionSetDefaultCoinChartType,
  actionSetDefaultLanding,
  actionSetHomeSecondMarketWidget,
  actionSetLaunchpadsFilters,
  actionSetLaunchpadsSort,
  actionSetLightSchema,
  actionSetSubscriptionLimits,
  actionToggleDevLogger,
} from '@/core/store';
import type {
  TAppCurrency,
  TDefaultLanding,
  TLaunchpadListFilter,
  TLaunchpadListSort,
  TSubscriptionLimits,
} from '@/core/store';

import { Controller } from './Controller';

/** What the user has chosen for the app as a whole. */
export class AppSettingsController extends Controller {
  setLightSchema() {
    this.dispatch(actionSetLightSchema());
  }

  setDarkSchema() {
    this.dispatch(actionSetDarkSchema());
  }

  setDefaultLanding(tab: TDefaultLanding) {
    this.dispatch(actionSetDefaultLanding(tab));
  }

  toggleIsDevLogger() {
    this.dispatch(actionToggleDevLogger());
  }

  toggleIsFontScale() {
    this.dispatch(actionAppToggleFontScale());
  }

  setFiatCurrency(currency: TAppCurrency) {
    this.dispatch(actionSetAppCurrencyFiat(currency));
  }

  setCryptoCurrency(currency: TAppCurrency) {
    this.dispatch(actionSetAppCurrencyCrypto(currency));
  }

  toggleAppCurrencyType() {
    const { fiat, crypto } = EnumAppCurrencyType;
    this.dispatch(actionSetAppCurrencyType(this.getState().app.currencies.selected === fiat ? crypto : fiat));
  }

  /** Takes the price of the crypto display currency from a list of coins. */
  initCryptoCurrencyPrice(coins: readonly (TCompactCoin | TCoinListItem)[]) {
    const { symbol } = this.getState().app.currencies.crypto;
    const price = getPrice(coins.find((coin) => coin.symbol === symbol));
    if (price) this.setCryptoCurrency({ symbol, price });
  }

  setDefaultCoinChartType(type: EnumCoinChartType) {
    this.dispatch(actionSetDefaultCoinChartType(type));
  }

  setDefaultCoinChartPeriod(period: EnumPeriod) {
    this.dispatch(actionSetDefaultCoinChartPeriod(period));
  }

  setHomeSecondWidget(widget: EnumHomeMarketWidgetType) {
    this.dispatch(actionSetHomeSecondMarketWidget(widget));
  }

  setSubscriptionLimit(limits: TSubscriptionLimits) {
    this.dispatch(actionSetSubscriptionLimits(limits));
  }

  setLaunchpadsFilters(type: PlatformsType, filter: TLaunchpadListFilter) {
    this.dispatch(actionSetLaunchpadsFilters({ type, filter }));
  }

  setLaunchpadsSort(type: PlatformsType, sort: TLaunchpadListSort) {
    this.dispatch(actionSetLaunchpadsSort({ type, sort }));
  }

  setBaseURLtoProd() {
    config.baseURL = CONFIG_BASE_URL.prod;
    this.dispatch(actionSetApiURLToProd());
  }

  setBaseURLtoTest() {
    config.baseURL = CONFIG_BASE_URL.test;
    this.dispatch(actionSetApiURLToTest());
  }
}
