import type { CallArguments } from '@/api';
import { EnumLanguage, FundingRoundsSortValue, TSortDirection } from '@/core/enums';
import type { TFundingRoundsFilters } from '@/core/records';
import { actionFundsListSetFilters, actionFundsListSetSort, initFilterParam } from '@/core/store';
import type { TFundsListFilters, TFundsListSort } from '@/core/store';

import { Controller } from './Controller';
import { toFundsQuery } from './filters/toFundsQuery';
import { withoutValue } from './filters/withoutValue';

const PAGE_SIZE = 10;

/** The list of funds and the page of each. */
export class FundsController extends Controller {
  prepareFiltersForRequest(filters: TFundsListFilters) {
    return toFundsQuery(filters);
  }

  setFilters(filters: TFundsListFilters) {
    this.dispatch(actionFundsListSetFilters(filters));
  }

  setSort(sort: TFundsListSort) {
    this.dispatch(actionFundsListSetSort(sort));
  }

  /** Empties a range, or removes one of the chosen values. */
  async removeFilterById(
    field: keyof TFundsListFilters,
    kind: 'range' | 'checkbox',
    value?: string | number,
  ) {
    const { filters } = this.getState().fundsList;
    const current = filters[field];
    if (kind === 'range') this.setFilters({ ...filters, [field]: initFilterParam });
    else if (Array.isArray(current)) {
      this.setFilters({ ...filters, [field]: withoutValue<string | number>(current, value) });
    }
  }

  /** A page of the funds, in spite of the method's name. */
  getFundingRounds(...args: CallArguments<'getFundsList'>) {
    return this.api.getFundsList(...args);
  }

  getFundsListAvailableFilters() {
    return this.api.getFundsListAvailableFilters();
  }

  getInvestmentActivity() {
    return this.api.getInvestmentActivity();
  }

  getFundsWidgetTopInvestment() {
    return this.api.getFundsWidgetTopInvestment();
  }

  getInvestmentFocus() {
    return this.api.getInvestmentFocus();
  }

  getCoinFundsTrendingByViews() {
    return this.api.getCoinFundsTrendingByViews();
  }

  getFundDetail(slug: string) {
    return this.api.getFundDetail(slug);
  }

  getFundDetailAvgRoundRaise(slug: string) {
    return this.api.getFundDetailAvgRoundRaise(slug);
  }

  getFundDetailMainCountries(slug: string) {
    return this.api.getFundDetailMainCountries(slug);
  }

  getFundDetailFocusArea(slug: string) {
    return this.api.getFundDetailFocusArea(slug);
  }

  getFundDetailPreferredStage(slug: string) {
    return this.api.getFundDetailPreferredStage(slug);
  }

  getFundDetailRecentFundingRounds(slug: string) {
    return this.api.getFundDetailRecentFundingRounds(slug);
  }

  getFundDetailTeam(slug: string) {
    return this.api.getFundDetailTeam(slug);
  }

  getFundDetailInvestmentTrack(...args: CallArguments<'getFundDetailInvestmentTrack'>) {
    return this.api.getFundDetailInvestmentTrack(...args);
  }

  /** In English only English news, in other languages the news of every language. */
  getNews(fundsSlugs: string) {
    const { language } = this.getState().app;
    const lang = language === EnumLanguage.EN ? language : undefined;
    return this.api.getFundNews({ fundsSlugs, lang, limit: PAGE_SIZE });
  }

  getFundDetailSocialActivity(fundId: number) {
    return this.api.getFundDetailSocialActivity({ fundId });
  }

  getFundsCoins(fundId: number) {
    return this.api.getFundsCoins(fundId);
  }

  getGainersLosersAnalytics(...args: CallArguments<'getFundGainersLosersAnalytics'>) {
    return this.api.getFundGainersLosersAnalytics(...args);
  }

  getHistoricalTradingData(...args: CallArguments<'fetchHistoricalTradingData'>) {
    return this.api.fetchHistoricalTradingData(...args);
  }

  /** A page of the rounds that the fund of `filters` took part in, the latest first. */
  geFundDetailFundingRounds(filters: TFundingRoundsFilters, skip: number) {
    return this.api.getFundingRounds({
      filters,
      limit: PAGE_SIZE,
      skip,
      sortingColumn: FundingRoundsSortValue.date,
      sortingDirection: TSortDirection.DESC,
    });
  }

  getFundDetailFundingRoundsSearch(slug: string, search: string) {
    return this.api.searchFundingRounds(search, slug);
  }
}
