import type { RGlobalSearchItemType } from '@/core/enums';

export type TGlobalSearchItem = { key: string; name: string; icon?: string; symbol?: string };

export type TGlobalSearchCoin = TGlobalSearchItem & { rank?: number; tokenAddresses?: string[] };

/** `rankedCoins` are the group's coins in the service's order. */
export type TGlobalSearchGroup = TGlobalSearchItem & { rankedCoins?: { key: string; icon: string }[] };

/** The whole search index: the app searches it on the device. */
export type TGlobalSearchData = {
  coins: TGlobalSearchCoin[];
  fundraising: TGlobalSearchItem[];
  funding: TGlobalSearchItem[];
  idoPlatforms: TGlobalSearchGroup[];
  categories: TGlobalSearchGroup[];
  tags: TGlobalSearchGroup[];
  funds: TGlobalSearchGroup[];
};

/** A search result, also an entry of the stored search history. */
export type TGlobalSearchHit = TGlobalSearchCoin & {
  fullName: string;
  searchType: RGlobalSearchItemType;
  rankedCoins?: { key: string; icon: string }[];
  searchIndex?: number;
};
