import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { BackEdge } from '@/components/layout/BackEdge';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { Faces } from '@/components/loaded/Faces';
import { useAskAgain } from '@/hooks/useAskAgain';
import { useCallbackFromBackgroundAppStateAndFocusEffectWithTimer } from '@/hooks/useCallbackFromBackgroundAppStateAndFocusEffectWithTimer';
import { StyleGuide } from '@/theme';

import FullScreenChart from './chart/FullScreenChart';
import { useCoinDetail } from './CoinDetailContext';
import { CoinDetailHeader } from './CoinDetailHeader';
import { CoinDetailTabs } from './CoinDetailTabs';

/** A coin's page: its name and actions above, its tabs below. */
export function CoinDetail() {
  const { data, isFailed, updateCoinInfo } = useCoinDetail();
  useCallbackFromBackgroundAppStateAndFocusEffectWithTimer({ callback: updateCoinInfo });
  useAskAgain(isFailed, updateCoinInfo);

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <CoinDetailHeader />
        <Faces
          of={{ data, isLoading: !data && !isFailed, isFailed, isRefreshing: false, refresh: updateCoinInfo }}
          skeleton={<ActivityIndicatorComponent wrapper={{ style: StyleGuide.commonStyles.fl1 }} />}
        >
          {(coin) => (
            <View style={StyleGuide.commonStyles.fl1}>
              <CoinDetailTabs coin={coin} />
              <BackEdge />
            </View>
          )}
        </Faces>
      </SafeAreaView>
      <FullScreenChart />
    </ScreenContainer>
  );
}
