import type { CoinsController } from '@/controllers/CoinsController';
import { EnumCoinsList } from '@/core/enums';
import type { TCoinsListFilter } from '@/core/store';

/** Each coin list has a filter of its own. */
export function saveCoinsListFilter(
  coinsController: CoinsController,
  list: EnumCoinsList | undefined,
  filter: TCoinsListFilter,
) {
  switch (list) {
    case EnumCoinsList.ALL_COINS:
      return coinsController.setAllCoinsFilters(filter);
    case EnumCoinsList.GAINERS:
      return coinsController.setGainersFilters(filter);
    case EnumCoinsList.LOSERS:
      return coinsController.setLosersFilters(filter);
    case EnumCoinsList.NEW_ATH:
      return coinsController.setNewATHFilters(filter);
    case EnumCoinsList.NEW_ATL:
      return coinsController.setNewATLFilters(filter);
  }
}
