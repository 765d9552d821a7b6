import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { DrawnSoon } from '@/components/layout/DrawnSoon';
import { Fading } from '@/components/layout/Fading';
import { SectionTitle } from '@/components/layout/SectionTitle';
import { TabNavigatorHeight } from '@/components/layout/TabNavigatorHeight';
import { RefreshControlComponent } from '@/components/lists/RefreshControlComponent';
import { NotLoaded } from '@/components/loaded/NotLoaded';
import { PieChartComponent } from '@/components/pie/PieChartComponent';
import { BtnSettings } from '@/components/portfolio/BtnSettings';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { useGetRPortfolioIsTrackerHideBalance, useGetRPortfolioTrackerSelected } from '@/core/store';
import { useAnimTabNavigator } from '@/hooks/useAnimTabNavigator';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useLocale } from '@/i18n';
import { StyleGuide, TypographyTypes } from '@/theme';

import { NoWallets } from '../NoWallets';
import { usePortfolioTrackerBalance } from '../PortfolioTrackerContext';
import { useHasWallets } from '../useHasWallets';
import { WalletSwitches } from '../WalletSwitches';
import { findAllocations } from './allocations';

/** How the value of the portfolio spreads. */
export function TabAllocation() {
  return <DrawnSoon>{useHasWallets() ? <Allocations /> : <NoWallets />}</DrawnSoon>;
}

function Allocations() {
  const openCoin = useOpenCoin();
  const { t } = useLocale();
  const { scrollHandler } = useAnimTabNavigator();
  const { balance, isRefreshing, isFailed, onRefreshBalance } = usePortfolioTrackerBalance();
  const isShowPrice = !useGetRPortfolioIsTrackerHideBalance();
  const [excluded, setExcluded] = useState<string[]>([]);
  const settings = useRef<SheetHandle>(null);
  const { chains, tokens } = findAllocations(balance, excluded);
  const wallets = useGetRPortfolioTrackerSelected()?.wallets ?? [];
  const hasExcluded = wallets.some(({ address }) => excluded.includes(address));
  const chart = {
    isShowPrice,
    typographyTypePercent: TypographyTypes.SEMIBOLD24,
    typographyTypeSymbol: TypographyTypes.REGULAR16,
  };

  return (
    <Fading style={StyleGuide.commonStyles.fl1}>
      <Animated.ScrollView
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        contentContainerStyle={styles.page}
        refreshControl={<RefreshControlComponent refreshing={isRefreshing} onRefresh={onRefreshBalance} />}
      >
        <View>
          <SectionTitle text={t('chain_allocation')}>
            <BtnSettings onPress={() => settings.current?.present()} isActive={hasExcluded} />
          </SectionTitle>
          <PieChartComponent data={chains} {...chart} />
        </View>
        <View>
          <SectionTitle text={t('token_allocation')} />
          <PieChartComponent data={tokens} {...chart} onPressCoin={openCoin} />
        </View>
        {isFailed && <NotLoaded onRetry={onRefreshBalance} isPart />}
        <TabNavigatorHeight />
      </Animated.ScrollView>

      <BottomSheetModalCustom
        forwardRef={settings}
        title={t('BOTTOM_SHEET.SETTINGS.title')}
        renderContent={() => (
          <>
            <WalletSwitches
              title={t('BOTTOM_SHEET.SETTINGS.select_wallet')}
              hidden={excluded}
              onChange={setExcluded}
            />
            <BottomSafeArea />
          </>
        )}
      />
    </Fading>
  );
}

const styles = StyleSheet.create({ page: { gap: 32, padding: 16 } });
