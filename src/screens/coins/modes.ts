import type { SortRecord } from '@/components/lists/sortRecord';
import {
  COINS_LIST_MODE,
  EnumCoinsList,
  EnumPeriod,
  EnumTypePrice,
  TListSort,
  TSortDirection,
} from '@/core/enums';
import type { TextKey } from '@/i18n';

type Column = { id: TListSort; title: TextKey };

/** What sets one tab of the market apart from the others. */
export interface Mode {
  listType: EnumCoinsList;
  mode: COINS_LIST_MODE;
  defaultSort: SortRecord<TListSort>;
  firstColumn: Column;
  thirdColumn: Column & { selectPosition: 'left' | 'right' };
  typePrice?: EnumTypePrice;
}

export const FIRST_PERIOD = EnumPeriod['24H'];

export const allCoins: Mode = {
  listType: EnumCoinsList.ALL_COINS,
  mode: COINS_LIST_MODE.all,
  defaultSort: { value: TListSort.RANK, direction: TSortDirection.ASC },
  firstColumn: { id: TListSort.RANK, title: 'table_header_rank' },
  thirdColumn: { id: TListSort.MARKET_CAP, title: 'table_header_m.cap/volume', selectPosition: 'left' },
};

export const gainers: Mode = {
  ...allCoins,
  listType: EnumCoinsList.GAINERS,
  mode: COINS_LIST_MODE.gainers,
  defaultSort: { value: TListSort.PRICE_CHANGE, direction: TSortDirection.DESC },
  firstColumn: { id: TListSort.NAME, title: 'table_header_name' },
};

export const losers: Mode = {
  ...gainers,
  listType: EnumCoinsList.LOSERS,
  mode: COINS_LIST_MODE.losers,
  defaultSort: { value: TListSort.PRICE_CHANGE, direction: TSortDirection.ASC },
};

export const newATH: Mode = {
  ...gainers,
  listType: EnumCoinsList.NEW_ATH,
  mode: COINS_LIST_MODE.ath,
  defaultSort: { value: TListSort.ATH_DATE, direction: TSortDirection.DESC },
  thirdColumn: { id: TListSort.ATH_DATE, title: 'table_header_ath/date', selectPosition: 'right' },
  typePrice: EnumTypePrice.ath,
};

export const newATL: Mode = {
  ...gainers,
  listType: EnumCoinsList.NEW_ATL,
  mode: COINS_LIST_MODE.atl,
  defaultSort: { value: TListSort.ATL_DATE, direction: TSortDirection.DESC },
  thirdColumn: { id: TListSort.ATL_DATE, title: 'table_header_atl/date', selectPosition: 'right' },
  typePrice: EnumTypePrice.atl,
};
