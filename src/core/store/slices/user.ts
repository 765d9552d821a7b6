import { createAction, createReducer } from '@reduxjs/toolkit';

import type { TUserInfo } from '@/core/records';

import { reset } from './reset';

/** A token means signed in; the profile follows once the service has accepted it. */
type UserState = { token?: string; info?: TUserInfo };

const initialState: UserState = { token: undefined, info: undefined };

export const actionUserLogOut = createAction('actionUserLogOut');
export const actionSetUserToken = createAction<string>('SET_USER_TOKEN');
export const actionSetUserInfo = createAction<TUserInfo>('SET_USER_INFO');

export const userReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(reset, () => initialState)
    .addCase(actionUserLogOut, () => initialState)
    .addCase(actionSetUserToken, (state, { payload }) => {
      state.token = payload;
    })
    .addCase(actionSetUserInfo, (state, { payload }) => {
      state.info = payload;
    }),
);
