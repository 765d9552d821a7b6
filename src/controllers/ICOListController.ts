import type { CrowdsaleStatus } from '@/core/enums';
import { actionSetICOListAvailableFilters, actionSetICOListFilters, actionSetICOSort } from '@/core/store';
import type { TICOListFilter, TICOListSort } from '@/core/store';

import { Controller } from './Controller';
import { withoutValue } from './filters/withoutValue';

/** Filters and sorts of the token sales; each status has its own. */
export class ICOListController extends Controller {
  async setFilters(status: CrowdsaleStatus, filters: TICOListFilter) {
    this.dispatch(actionSetICOListFilters({ entity: status, filters }));
  }

  async setSort(status: CrowdsaleStatus, sort?: TICOListSort) {
    this.dispatch(actionSetICOSort({ status, sort }));
  }

  /** Keeps what the sales of a status can be filtered by. */
  async getAvailableFilters(status: CrowdsaleStatus) {
    const data = await this.api.getTokenSaleAvailableFilters(status);
    this.dispatch(actionSetICOListAvailableFilters({ status, data }));
    return data;
  }

  /** Removes one of the chosen values, or empties a range or a span of days. */
  async removeFilterById(status: CrowdsaleStatus, field: keyof TICOListFilter, value?: string | number) {
    const { filters } = this.getState().icoList[status];
    const current = filters[field];
    if (typeof current === 'boolean') return;

    const next =
      'data' in current ? { ...current, data: withoutValue(current.data, value) } : withoutBounds(current);
    await this.setFilters(status, { ...filters, [field]: next });
  }
}

const withoutBounds = (bounds: object) =>
  'start' in bounds || 'end' in bounds
    ? { start: undefined, end: undefined }
    : { min: undefined, max: undefined };
