import { useEffect, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { Faces } from '@/components/loaded/Faces';
import { useController } from '@/controllers/useController';
import { WatchListController } from '@/controllers/WatchListController';
import {
  useGetRSelectedWatchList,
  useGetRSelectedWatchListCoinsIsFailed,
  useGetRWatchListData,
  useGetRWatchListIsFirstLoaded,
  useRUserToken,
} from '@/core/store';
import { useAskAgain } from '@/hooks/useAskAgain';
import { useCallbackFromBackgroundAppStateAndFocusEffectWithTimer } from '@/hooks/useCallbackFromBackgroundAppStateAndFocusEffectWithTimer';
import { StyleGuide } from '@/theme';

import { useDisplayMethod } from './useDisplayMethod';
import { WatchedCoins } from './WatchedCoins';
import { WatchListCreateFirst } from './WatchListCreateFirst';
import { WatchListHeader } from './WatchListHeader';
import { WatchListIntro } from './WatchListIntro';

/** The coins of the selected watchlist, or the way to a first one. */
export function WatchListCoins() {
  const token = useRUserToken();
  return (
    <ScreenContainer>
      {token ? <OwnWatchLists key={token} token={token} /> : <WatchListIntro />}
    </ScreenContainer>
  );
}

function OwnWatchLists({ token }: { token: string }) {
  const selected = useGetRSelectedWatchList();
  const [method, chooseMethod] = useDisplayMethod();
  const loading = useWatchLists(token);

  return (
    <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
      <WatchListHeader watchList={selected} method={method} onChooseMethod={chooseMethod} />
      <Faces
        of={{ ...loading, data: selected }}
        skeleton={<ActivityIndicatorComponent wrapper={{ style: StyleGuide.commonStyles.fl1 }} />}
        nothing={<WatchListCreateFirst />}
      >
        {(watchList) => <WatchedCoins watchList={watchList} method={method} />}
      </Faces>
    </SafeAreaView>
  );
}

/** The lists themselves. Nobody is told that there are none before the service has said so. */
function useWatchLists(token: string) {
  const watchListController = useController(WatchListController);
  const isLoaded = useGetRWatchListIsFirstLoaded();
  const hasLists = useGetRWatchListData().length > 0;
  const [isFailed, setIsFailed] = useState(false);

  const load = async () => {
    try {
      await watchListController.getWatchLists();
      setIsFailed(false);
    } catch {
      setIsFailed(true);
    }
  };
  useEffect(() => {
    watchListController.getWatchLists().catch(() => setIsFailed(true));
  }, [watchListController, token]);
  useAskAgain(isFailed, load);
  useCallbackFromBackgroundAppStateAndFocusEffectWithTimer({
    callback: () => watchListController.renewWatchLists(),
    isFailed: useGetRSelectedWatchListCoinsIsFailed(),
    isDisabledFirstLoad: true,
  });

  const isStuck = isFailed && !isLoaded;
  // One of the lists is selected a moment after they came.
  return { isLoading: !isStuck && (!isLoaded || hasLists), isFailed: isStuck, refresh: load };
}
