import { createAction, createReducer } from '@reduxjs/toolkit';
import type { TGamificationPage, TMissionHistoryItem, TShopItem } from '@/core/records';

export type GamificationState = {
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

export const actionSetRocketBalance = createAction<number>('SET_ROCKET_BALANCE');
export const actionSetShopItemsData = createAction<TGamificationPage<TShopItem>>('SET_SHOP_ITEMS_DATA');
export const actionSetMyShopItems = createAction<TGamificationPage<TShopItem>>('SET_MY_SHOP_ITEMS');
export const actionSetMissionsData =
  createAction<TGamificationPage<TMissionHistoryItem>>('SET_MISSIONS_DATA');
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
      const merged = mergePage(state.myShopItemsData, payload);
      state.myShopItemsData = { ...merged, data: [...merged.data].sort(newestFirst) };
    })
    .addCase(actionSetMissionsData, (state, { payload }) => {
      state.missionsData = mergePage(state.missionsData, payload);
    }),
);

/** The first page replaces the list, so that a refresh shows changed and withdrawn items; the others add to it. */
function mergePage<Item extends { id: number | string }>(
  held: TGamificationPage<Item>,
  page: TGamificationPage<Item>,
): TGamificationPage<Item> {
  const items = page.skip ? [...held.data, ...page.data] : page.data;
  const seen = new Set<Item['id']>();
  return { ...page, data: items.filter(({ id }) => !seen.has(id) && seen.add(id)) };
}

const timeOf = ({ createdAt }: TShopItem) => (createdAt && Date.parse(createdAt)) || 0;

const newestFirst = (one: TShopItem, other: TShopItem) => timeOf(other) - timeOf(one);
