import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { useCallbackFromBackgroundAppStateAndFocusEffectWithTimer } from '@/hooks/useCallbackFromBackgroundAppStateAndFocusEffectWithTimer';
import { StyleGuide } from '@/theme';

import FullScreenChart from './chart/FullScreenChart';
import { useCoinDetail } from './CoinDetailContext';
import { CoinDetailHeader } from './CoinDetailHeader';
import { CoinDetailTabs } from './CoinDetailTabs';
import { CoinNotLoaded } from './CoinNotLoaded';

/** A coin's page: its name and actions above, its tabs below. */
export function CoinDetail() {
  const { data, isFailed, updateCoinInfo } = useCoinDetail();
  useCallbackFromBackgroundAppStateAndFocusEffectWithTimer({ callback: updateCoinInfo });

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <CoinDetailHeader />
        {data ? (
          <View style={StyleGuide.commonStyles.fl1}>
            <CoinDetailTabs coin={data} />
            {/* A swipe from the edge goes back; it must not turn the tab too. */}
            <View style={styles.edge} />
          </View>
        ) : isFailed ? (
          <CoinNotLoaded onRefresh={updateCoinInfo} />
        ) : (
          <ActivityIndicatorComponent wrapper={{ style: StyleGuide.commonStyles.fl1 }} />
        )}
      </SafeAreaView>
      <FullScreenChart />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  edge: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 16 },
});
