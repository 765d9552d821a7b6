import { actionTokenUnlockListSetFilter, actionTokenUnlockListSetSort } from '@/core/store';
import type { TTokenUnlockListFilter, TTokenUnlockListSort } from '@/core/store';

import { Controller } from './Controller';

/** Filter and sort of the token unlocks. */
export class TokenUnlockListController extends Controller {
  setSort(sort: TTokenUnlockListSort) {
    this.dispatch(actionTokenUnlockListSetSort(sort));
  }

  setFilter(filter: TTokenUnlockListFilter) {
    this.dispatch(actionTokenUnlockListSetFilter(filter));
  }
}
