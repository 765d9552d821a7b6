import type { CallArguments } from '@/api';
import { EnumLanguage } from '@/core/enums';

import { Controller } from './Controller';

/** One coin's page and the token unlocks. */
export class CoinDetailController extends Controller {
  /** Only the coin: its page requests the rest separately, so that no failure there hides the coin. */
  getCoinDetail(key: string) {
    return this.api.getCoinDetail(key, this.getState().app.language ?? EnumLanguage.EN);
  }

  getFundingRounds(key: string) {
    return this.api.fetchFundingRoundsWithTieredInvestors({ key });
  }

  getLaunchpools(key: string) {
    return this.api.fetchLaunchpools({ key });
  }

  getNodeSales(key: string) {
    return this.api.fetchNodeSalesDataByCoin({ coinKey: key });
  }

  getInvestors(key: string) {
    return this.api.fetchInvestorsListByCoinKey(key, {});
  }

  getCoinAllocationChart(key: string) {
    return this.api.getTokenSaleAllocationChart(key);
  }

  getTeamByCoinKey(key: string) {
    return this.api.getTeamByCoinKey(key);
  }

  get24VolumeChart(key: string) {
    return this.api.get24VolumeChart(key);
  }

  getPriceStatistics(key: string) {
    return this.api.getPriceStatistics(key);
  }

  getVestingByCoinKey(key: string) {
    return this.api.getVestingByCoinKey(key);
  }

  getConsolidatedVesting(body: CallArguments<'getConsolidatedVesting'>[1]) {
    return this.api.getConsolidatedVesting(this.getToken(), body);
  }

  getConsolidatedVestingFind(...args: CallArguments<'getConsolidatedVestingFind'>) {
    return this.api.getConsolidatedVestingFind(...args);
  }

  getConsolidatedVestingFilters() {
    return this.api.getConsolidatedVestingFilters();
  }

  getTickersByCoin(...args: CallArguments<'getTickersByCoin'>) {
    return this.api.getTickersByCoin(...args);
  }

  getTickersByCoinFilters(...args: CallArguments<'getTickersByCoinFilters'>) {
    return this.api.getTickersByCoinFilters(...args);
  }
}
