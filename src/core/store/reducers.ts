import { persistReducer } from 'redux-persist';

import { settingsStorage } from './settingsStorage';
import { appReducer } from './slices/app';
import { coinsReducer } from './slices/coins';
import { contentCenterReducer } from './slices/contentCenter';
import { dropHuntingReducer } from './slices/dropHunting';
import { fundingRoundsReducer } from './slices/fundingRoundsList';
import { fundsListReducer } from './slices/fundsList';
import { gamificationReducer } from './slices/gamification';
import { globalSearchReducer } from './slices/globalSearch';
import { icoListReducer } from './slices/icoList';
import { launchpadsReducer } from './slices/launchpads';
import { portfolioReducer } from './slices/portfolio';
import { priceAlertsReducer } from './slices/priceAlert';
import { tokenUnlockListReducer } from './slices/tokenUnlockList';
import { userReducer } from './slices/user';
import { watchListReducer } from './slices/watchList';
import { dropUnfit, portfolioSettings } from './storedSettings';

export const reducers = {
  app: appReducer,
  coins: coinsReducer,
  user: userReducer,
  portfolio: persistReducer(
    {
      key: 'portfolio',
      storage: settingsStorage,
      timeout: 0,
      whitelist: ['trackerHideSmallBalance', 'manualHideSmallBalance'],
      migrate: async (stored) => stored && dropUnfit(stored, portfolioSettings),
    },
    portfolioReducer,
  ),
  globalSearch: globalSearchReducer,
  watchList: watchListReducer,
  priceAlert: priceAlertsReducer,
  icoList: icoListReducer,
  fundingRoundsList: fundingRoundsReducer,
  gamification: gamificationReducer,
  contentCenter: contentCenterReducer,
  fundsList: fundsListReducer,
  tokenUnlockList: tokenUnlockListReducer,
  dropHunting: dropHuntingReducer,
  launchpads: launchpadsReducer,
};
