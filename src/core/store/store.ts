import { combineReducers, configureStore } from '@reduxjs/toolkit';
import {
  FLUSH,
  PAUSE,
  PERSIST,
  persistReducer,
  persistStore,
  PURGE,
  REGISTER,
  REHYDRATE,
} from 'redux-persist';
import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2';

import { migrate } from './migrations';
import { reducers } from './reducers';
import { settingsStorage } from './settingsStorage';

const rootReducer = combineReducers(reducers);

export type RootState = ReturnType<typeof rootReducer>;

/** A store that restores the settings from the device; the app has one, a test may make its own. */
export function createAppStore() {
  const persistedReducer = persistReducer<RootState>(
    {
      key: 'root',
      version: 9,
      storage: settingsStorage,
      // Waits for the settings, however slow the device is: otherwise the defaults would be written over them.
      timeout: 0,
      whitelist: ['app'],
      migrate,
      // Restored settings are laid over the initial ones: an older record lacks the fields that came later.
      stateReconciler: autoMergeLevel2,
    },
    rootReducer,
  );
  const store = configureStore({
    reducer: persistedReducer,
    // The session's token stands in the store: browser extensions get to see it during development only.
    devTools: __DEV__,
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({
        serializableCheck: { ignoredActions: [FLUSH, REHYDRATE, PAUSE, PERSIST, PURGE, REGISTER] },
      }),
  });
  return { store, persistor: persistStore(store) };
}

export const { store, persistor } = createAppStore();

export type AppStore = typeof store;
export type AppDispatch = AppStore['dispatch'];

/** Hands the store to the controllers. */
export class StoreProvider {
  readonly store = store;
}
