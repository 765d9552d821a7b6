import { createAction, createReducer } from '@reduxjs/toolkit';

import type { TGamificationPage, TMissionHistoryItem, TShopItem } from '@/core/records';

type GamificationState = {
  shopItemsData: TGamificationPage<TShopItem>;
  myShopItemsData: TGamificationPage<TShopItem>;
  missionsData: TGamificationPage<TMissionHistoryItem>;
  rocketBalance: number;
};

const emptyPage = { data: [], total: 0, limit: 0, skip: 0 };

const initialState: GamificationState = {
  shopItemsData: emptyPage,
  myShopItemsData: emptyPage,
  missionsData: emptyPage,
  rocketBalance: 0,
};

/** `isAnew` replaces all that was held by the page, as after a pull to refresh. */
type Received<Item> = TGamificationPage<Item> & { isAnew?: boolean };

export const actionSetRocketBalance = createAction<number>('SET_ROCKET_BALANCE');
export const actionSetShopItemsData = createAction<Received<TShopItem>>('SET_SHOP_ITEMS_DATA');
export const actionSetMyShopItems = createAction<Received<TShopItem>>('SET_MY_SHOP_ITEMS');
export const actionSetMissionsData = createAction<Received<TMissionHistoryItem>>('SET_MISSIONS_DATA');
export const actionResetGamificationData = createAction('RESET_GAMIFICATION_DATA');

export const gamificationReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actionResetGamificationData, () => initialState)
    .addCase(actionSetRocketBalance, (state, { payload }) => {
      state.rocketBalance = payload;
    })
    .addCase(actionSetShopItemsData, (state, { payload }) => {
      state.shopItemsData = mergePage(state.shopItemsData, payload);
    })
    .addCase(actionSetMyShopItems, (state, { payload }) => {
      state.myShopItemsData = mergeOwn(state.myShopItemsData, payload);
    })
    .addCase(actionSetMissionsData, (state, { payload }) => {
      state.missionsData = mergePage(state.missionsData, payload);
    }),
);

/**
 * Puts a page in its place among the items held. The newest copy of an item wins, what has gone from the page is gone,
 * and what was held behind it stays. A page that begins beyond the items held is left out: nobody would ever ask for
 * those between.
 */
function mergePage<Item extends { id: number | string }>(
  held: TGamificationPage<Item>,
  { data, total, limit, skip, isAnew }: Received<Item>,
): TGamificationPage<Item> {
  const page = { total, limit, skip };
  if (isAnew) return { ...page, data: dropRepeated(data) };
  if (skip > held.data.length) return { ...page, data: held.data };

  const received = new Set(data.map(({ id }) => id));
  const before = held.data.slice(0, skip).filter(({ id }) => !received.has(id));
  const lastShared = held.data.findLastIndex(({ id }) => received.has(id));
  const isCut = lastShared < 0 || skip + data.length >= total;
  const after = isCut ? [] : held.data.slice(Math.max(skip, lastShared + 1));
  return { ...page, data: dropRepeated([...before, ...data, ...after]) };
}

/**
 * The user's own rewards are sorted by date, not in the order of the pages: a page can't replace a part of the list.
 */
function mergeOwn(
  held: TGamificationPage<TShopItem>,
  { data, isAnew, ...page }: Received<TShopItem>,
): TGamificationPage<TShopItem> {
  const isAll = isAnew || data.length >= page.total;
  const isBeyond = !isAnew && page.skip > held.data.length;
  const items = [...(isBeyond ? [] : data), ...(isAll ? [] : held.data)];
  return { ...page, data: dropRepeated(items).sort(newestFirst) };
}

function dropRepeated<Item extends { id: number | string }>(items: Item[]) {
  const seen = new Set<Item['id']>();
  return items.filter(({ id }) => !seen.has(id) && seen.add(id));
}

const timeOf = ({ createdAt }: TShopItem) => (createdAt && Date.parse(createdAt)) || 0;

const newestFirst = (one: TShopItem, other: TShopItem) => timeOf(other) - timeOf(one);
