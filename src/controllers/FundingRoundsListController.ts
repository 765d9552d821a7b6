import { EnumFundingRoundTokenTradingStatus } from '@/core/enums';
import {
  actionSetFundingRoundsListFilters,
  actionSetFundingRoundsListSort,
  initFilterParam,
} from '@/core/store';
import type { TFundingRoundsListFilter, TFundingRoundsListSort } from '@/core/store';

import { Controller } from './Controller';

/** Filters and sort of the funding rounds. */
export class FundingRoundsListController extends Controller {
  async setFilters(filters: TFundingRoundsListFilter) {
    this.dispatch(actionSetFundingRoundsListFilters(filters));
  }

  async setSort(sort: TFundingRoundsListSort) {
    this.dispatch(actionSetFundingRoundsListSort(sort));
  }

  getAvailableFilters() {
    return this.api.getFundingRoundsAvailableFilters();
  }

  /** Removes one of the chosen values, or resets any other filter. */
  async removeFilterById(field: keyof TFundingRoundsListFilter, value?: string) {
    const { filters } = this.getState().fundingRoundsList;
    await this.setFilters({ ...filters, [field]: withoutValue(filters[field], value) });
  }
}

function withoutValue(current: TFundingRoundsListFilter[keyof TFundingRoundsListFilter], value?: string) {
  const isOther = (item: string) => item !== value;
  if (typeof current === 'boolean') return false;
  if (typeof current === 'string') return EnumFundingRoundTokenTradingStatus.all;
  if (Array.isArray(current)) return current.filter(isOther);
  if ('data' in current) return { ...current, data: current.data.filter(isOther) };
  return initFilterParam;
}
