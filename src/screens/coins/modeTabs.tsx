import { COINS_LIST_MODE, EnumCoinsList, EnumTypePrice, TListSort, TSortDirection } from '@/core/enums';
import {
  useGetRCoinsFilters,
  useGetRGainersFilters,
  useGetRLosersFilters,
  useGetRNewATHFilters,
  useGetRNewATLFilters,
} from '@/core/store';

import { ModeTab, type ModeTabProps } from './ModeTab';

type Mode = Omit<ModeTabProps, 'filter'>;

const allCoins: Mode = {
  listType: EnumCoinsList.ALL_COINS,
  mode: COINS_LIST_MODE.all,
  defaultSort: { value: TListSort.RANK, direction: TSortDirection.ASC },
  firstColumn: { id: TListSort.RANK, title: 'table_header_rank' },
  thirdColumn: { id: TListSort.MARKET_CAP, title: 'table_header_m.cap/volume', selectPosition: 'left' },
};

const gainers: Mode = {
  ...allCoins,
  listType: EnumCoinsList.GAINERS,
  mode: COINS_LIST_MODE.gainers,
  defaultSort: { value: TListSort.PRICE_CHANGE, direction: TSortDirection.DESC },
  firstColumn: { id: TListSort.NAME, title: 'table_header_name' },
};

const losers: Mode = {
  ...gainers,
  listType: EnumCoinsList.LOSERS,
  mode: COINS_LIST_MODE.losers,
  defaultSort: { value: TListSort.PRICE_CHANGE, direction: TSortDirection.ASC },
};

const newATH: Mode = {
  ...gainers,
  listType: EnumCoinsList.NEW_ATH,
  mode: COINS_LIST_MODE.ath,
  defaultSort: { value: TListSort.ATH_DATE, direction: TSortDirection.DESC },
  thirdColumn: { id: TListSort.ATH_DATE, title: 'table_header_ath/date', selectPosition: 'right' },
  typePrice: EnumTypePrice.ath,
};

const newATL: Mode = {
  ...gainers,
  listType: EnumCoinsList.NEW_ATL,
  mode: COINS_LIST_MODE.atl,
  defaultSort: { value: TListSort.ATL_DATE, direction: TSortDirection.DESC },
  thirdColumn: { id: TListSort.ATL_DATE, title: 'table_header_atl/date', selectPosition: 'right' },
  typePrice: EnumTypePrice.atl,
};

export const AllCoins = () => <ModeTab {...allCoins} filter={useGetRCoinsFilters()} />;
export const Gainers = () => <ModeTab {...gainers} filter={useGetRGainersFilters()} />;
export const Losers = () => <ModeTab {...losers} filter={useGetRLosersFilters()} />;
export const NewATH = () => <ModeTab {...newATH} filter={useGetRNewATHFilters()} />;
export const NewATL = () => <ModeTab {...newATL} filter={useGetRNewATLFilters()} />;
