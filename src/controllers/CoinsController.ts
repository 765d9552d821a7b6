import type { UnknownAction } from '@reduxjs/toolkit';

import type { CallArguments, QueryParams } from '@/api';
import { CoinLifeCycle } from '@/core/enums';
import { quietly } from '@/core/quietly';
import {
  actionSetAllCoinsFilters,
  actionSetCoinCategories,
  actionSetCoinsCategoriesFilters,
  actionSetCoinsTagsFilters,
  actionSetCoinTags,
  actionSetCoinTokens,
  actionSetExchanges,
  actionSetFiatCoins,
  actionSetFunds,
  actionSetGainersFilters,
  actionSetLosersFilters,
  actionSetNewATHFilters,
  actionSetNewATLFilters,
} from '@/core/store';
import type {
  TCoinsCategoriesFilter,
  TCoinsListFilter,
  TFundingRoundsListFilter,
  TICOListFilter,
} from '@/core/store';

import { Controller } from './Controller';
import { toCoinsListQuery } from './filters/toCoinsListQuery';
import { toFundingRoundsFilters } from './filters/toFundingRoundsFilters';
import { toTokenSalesFilters } from './filters/toTokenSalesFilters';

const SECOND_GROUP_DELAY = 5000;

/** Life cycles of the coins that a category or a tag shows. */
const lifeCycle = [
  CoinLifeCycle.FUNDING,
  CoinLifeCycle.SCHEDULED,
  CoinLifeCycle.CROWDSALE,
  CoinLifeCycle.TRADED,
].join(',');

/** The market data that many screens share. */
export class CoinsController extends Controller {
  /** Loads the reference lists: those that are needed first at once, the others a little later. */
  init() {
    this.getCoinTags();
    this.getCoinTokens();
    this.getFunds();
    setTimeout(() => {
      this.getExchanges();
      this.getCoinsCategories();
    }, SECOND_GROUP_DELAY);
  }

  getCoinTags() {
    return quietly(() => this.loadCoinTags());
  }

  loadCoinTags() {
    return this.takeList(() => this.api.getCoinTags(), actionSetCoinTags);
  }

  getCoinTokens() {
    return this.keepList(() => this.api.getCoinTokens(), actionSetCoinTokens);
  }

  getFunds() {
    return quietly(() => this.loadFunds());
  }

  loadFunds() {
    return this.takeList(() => this.api.getFunds(), actionSetFunds);
  }

  getCoinsTrending() {
    return this.api.getTrendingByViews();
  }

  /** The currencies of the world with their rates, which also bring the display currency up to date. */
  getFiatCoins() {
    return this.takeList(() => this.api.getCoinsFiat(), actionSetFiatCoins);
  }

  getExchanges() {
    return this.keepList(() => this.api.getExchanges(), actionSetExchanges);
  }

  getCoinsCategories() {
    return this.keepList(() => this.api.getCoinCategories(), actionSetCoinCategories);
  }

  setAllCoinsFilters(filter: TCoinsListFilter) {
    this.dispatch(actionSetAllCoinsFilters(filter));
  }

  setGainersFilters(filter: TCoinsListFilter) {
    this.dispatch(actionSetGainersFilters(filter));
  }

  setLosersFilters(filter: TCoinsListFilter) {
    this.dispatch(actionSetLosersFilters(filter));
  }

  setNewATHFilters(filter: TCoinsListFilter) {
    this.dispatch(actionSetNewATHFilters(filter));
  }

  setNewATLFilters(filter: TCoinsListFilter) {
    this.dispatch(actionSetNewATLFilters(filter));
  }

  setCoinsCategoriesFilters(filter: TCoinsCategoriesFilter) {
    this.dispatch(actionSetCoinsCategoriesFilters(filter));
  }

  setCoinsTagsFilters(filter: TCoinsCategoriesFilter) {
    this.dispatch(actionSetCoinsTagsFilters(filter));
  }

  getCoinsListFilters(filter: TCoinsListFilter) {
    return toCoinsListQuery(filter);
  }

  filtersFundingRounds(filter: TFundingRoundsListFilter) {
    return toFundingRoundsFilters(filter);
  }

  filtersICOListUpcoming(filter: TICOListFilter) {
    return toTokenSalesFilters(filter);
  }

  fetchCoinsList(...args: CallArguments<'fetchCoinsList'>) {
    return this.api.fetchCoinsList(...args);
  }

  fetchCoinsByCategoryId(categoryIds: number | string) {
    return this.fetchCoinsV2({ categoryIds, lifeCycle });
  }

  fetchCoinsByTagId(tagIds: number | string) {
    return this.fetchCoinsV2({ tagIds, lifeCycle });
  }

  fetchCoinsV2(query: QueryParams) {
    return this.api.getCoinsV2({ ...query, locale: this.language });
  }

  fetchFilteredCoins(...args: CallArguments<'getFilteredCoins'>) {
    return this.api.getFilteredCoins(...args);
  }

  fetchCoinTagsWithSummary() {
    return this.api.getCoinTagsWithSummary();
  }

  fetchCoinsCategoriesWithSummary() {
    return this.api.getCoinCategoriesWithSummary();
  }

  fetchCoinTagBySlug(slug: string) {
    return this.api.getCoinTagBySlug(slug);
  }

  fetchCoinCategoryBySlug(slug: string) {
    return this.api.getCoinCategoryBySlug(slug);
  }

  /** A short record of every coin. */
  getCompactCoinsList() {
    return this.api.getCompactCoinsList();
  }

  getEcosystemNameList() {
    return this.api.getEcosystemNameList();
  }

  getHomeScreenData() {
    return this.api.getHomeScreenData(this.getToken());
  }

  getCoinDetail(coinKey: string) {
    return this.api.getCoinDetail(coinKey, this.language);
  }

  fetchCoin({ key }: { key: string }) {
    return this.api.fetchCoin({ key, params: { locale: this.language } });
  }

  getCoinDetailAnalytics(coinKey: string) {
    return this.api.getCoinDetailAnalytics(coinKey);
  }

  getCoinTwitterInfo(key: string) {
    return this.api.getCoinTwitterInfo({ key });
  }

  loadCoinsHistoricalPrices(...args: CallArguments<'getCoinsHistoricalPrice'>) {
    return this.api.getCoinsHistoricalPrice(...args);
  }

  getCoinKLines(...args: CallArguments<'getCoinKLines'>) {
    return this.api.getCoinKLines(...args);
  }

  getCoinsChartHistoryMobile(...args: CallArguments<'getCoinsChartHistoryMobile'>) {
    return this.api.getCoinsChartHistoryMobile(...args);
  }

  fetchPriceAlertExchanges(query: { coinKey: string }) {
    return this.api.fetchPriceAlertExchanges(this.getToken(), query);
  }

  fetchPriceAlertTickers(query: { coinKey: string; exchangeKey: string }) {
    return this.api.fetchPriceAlertTickers(this.getToken(), query);
  }

  getFundingRounds(...args: CallArguments<'getFundingRounds'>) {
    return this.api.getFundingRounds(...args);
  }

  searchFundingRounds(search: string) {
    return this.api.searchFundingRounds(search);
  }

  fetchFundingRoundsWithTieredInvestors(key: string) {
    return this.api.fetchFundingRoundsWithTieredInvestors({ key });
  }

  getTokenSaleList(...args: CallArguments<'getTokenSaleList'>) {
    return this.api.getTokenSaleList(...args);
  }

  searchTokenSale(...args: CallArguments<'searchTokenSale'>) {
    return this.api.searchTokenSale(...args);
  }

  getCoinsCrowdSales() {
    return this.api.fetchCoinsCrowdSales();
  }

  getCoinsCrowdSaleValues() {
    return this.api.getCoinsCrowdSaleValues();
  }

  getLaunchpoolList(...args: CallArguments<'getLaunchpoolList'>) {
    return this.api.getLaunchpoolList(...args);
  }

  getLaunchpoolListNames(...args: CallArguments<'getLaunchpoolListNames'>) {
    return this.api.getLaunchpoolListNames(...args);
  }

  getNodeSaleList(...args: CallArguments<'getNodeSaleList'>) {
    return this.api.getNodeSaleList(...args);
  }

  getNodeSaleListNames(...args: CallArguments<'getNodeSaleListNames'>) {
    return this.api.getNodeSaleListNames(...args);
  }

  launchpadProjectsFundingTracker(...args: CallArguments<'launchpadProjectsFundingTracker'>) {
    return this.api.launchpadProjectsFundingTracker(...args);
  }

  private get language() {
    return this.getState().app.language;
  }

  /** Stores a reference list. If it can't be loaded, filter screens go on with the last one. */
  private async keepList<Item>(load: () => Promise<Item[]>, toAction: (list: Item[]) => UnknownAction) {
    await quietly(() => this.takeList(load, toAction));
  }

  private async takeList<Item>(load: () => Promise<Item[]>, toAction: (list: Item[]) => UnknownAction) {
    const list = await load();
    this.dispatch(toAction(list));
    return list;
  }
}
