import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { TabNavigatorHeight } from '@/components/layout/TabNavigatorHeight';
import { AnimatedFlashList } from '@/components/lists/AnimatedFlashList';
import { RefreshControlComponent } from '@/components/lists/RefreshControlComponent';
import { Faces } from '@/components/loaded/Faces';
import { Icon } from '@/components/pictures/Icon';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { PortfolioController } from '@/controllers/PortfolioController';
import { useController } from '@/controllers/useController';
import { RouteNames } from '@/core/routes';
import { useGetRPortfolioIsTrackerHideBalance, useGetRPortfolioTrackerTransaction } from '@/core/store';
import { useAnimTabNavigator } from '@/hooks/useAnimTabNavigator';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useColors } from '@/theme';

import { NoWallets } from '../NoWallets';
import { useHasWallets } from '../useHasWallets';
import { PortfolioTrackerTransactionItem } from './PortfolioTrackerTransactionItem';
import { SectionHeader } from './SectionHeader';
import { TabPortfolioTrackerTransactionBottomSheetSelectedItem } from './TabPortfolioTrackerTransactionBottomSheetSelectedItem';
import { TabPortfolioTrackerTransactionBottomSheetSelectWallet } from './TabPortfolioTrackerTransactionBottomSheetSelectWallet';
import { TabPortfolioTrackerTransactionBottomSheetSettings } from './TabPortfolioTrackerTransactionBottomSheetSettings';
import { TabPortfolioTrackerTransactionsBottomSheetNetworksWrapper } from './TabPortfolioTrackerTransactionsBottomSheetNetworksWrapper';
import { TabPortfolioTrackerTransactionsHeader } from './TabPortfolioTrackerTransactionsHeader';
import { useTrackerTransactions, type TransactionRow } from './useTrackerTransactions';

/** What a wallet has sent, received and swapped. */
export function TabPortfolioTrackerTransactions() {
  return useHasWallets() ? <Transactions /> : <NoWallets />;
}

function Transactions() {
  const navigation = useNavigation();
  const controller = useController(PortfolioController);
  const { scrollHandler } = useAnimTabNavigator();
  const isHidden = useGetRPortfolioIsTrackerHideBalance();
  const { selectedWallet } = useGetRPortfolioTrackerTransaction();
  const { rows, coins, transactionsExplorerUrl, settings, onChangeSettings, onNextPage } =
    useTrackerTransactions();

  const detailSheet = useRef<SheetHandle>(null);
  const walletSheet = useRef<SheetHandle>(null);
  const networksSheet = useRef<SheetHandle>(null);
  const settingsSheet = useRef<SheetHandle>(null);

  return (
    <View style={StyleGuide.commonStyles.fl1}>
      <AnimatedFlashList
        data={rows.data ?? []}
        keyExtractor={keyOf}
        getItemType={(row) => (typeof row === 'number' ? 'sectionHeader' : 'row')}
        renderItem={({ item }) =>
          typeof item === 'number' ? (
            <SectionHeader date={item} />
          ) : (
            <PortfolioTrackerTransactionItem
              data={item}
              isHidden={isHidden}
              onClick={(transaction) => controller.setPortfolioTrackerSelectedTransaction(transaction)}
            />
          )
        }
        stickyHeaderIndices={(rows.data ?? []).flatMap((row, index) =>
          typeof row === 'number' ? index : [],
        )}
        onScroll={scrollHandler}
        onEndReached={onNextPage}
        refreshControl={<RefreshControlComponent refreshing={rows.isRefreshing} onRefresh={rows.refresh} />}
        ListHeaderComponent={
          <TabPortfolioTrackerTransactionsHeader
            isLoading={rows.isLoading}
            selectedWallet={selectedWallet?.address}
            settingsIsActive={settings.isHideUnknownTokens || settings.isHideSmallTXs}
            openBottomSheetSelectWallet={() => walletSheet.current?.present()}
            openBottomSheetSelectNetworks={() => networksSheet.current?.present()}
            openBottomSheetSettings={() => settingsSheet.current?.present()}
            onNavigateToSelectCoin={() =>
              navigation.navigate(RouteNames.PORTFOLIO_TRACKER__TRANSACTIONS_SELECT_COIN, { coins })
            }
          />
        }
        ListEmptyComponent={
          <Faces
            of={rows}
            skeleton={<ActivityIndicatorComponent wrapper={{ style: styles.loading }} />}
            nothing={rows.data && <NoTransactions />}
            isPart
          >
            {() => null}
          </Faces>
        }
        ListFooterComponent={<TabNavigatorHeight />}
      />
      <TabPortfolioTrackerTransactionBottomSheetSelectedItem
        forwardRef={detailSheet}
        transactionsExplorerUrl={transactionsExplorerUrl}
      />
      <TabPortfolioTrackerTransactionBottomSheetSelectWallet forwardRef={walletSheet} />
      <TabPortfolioTrackerTransactionsBottomSheetNetworksWrapper forwardRef={networksSheet} />
      <TabPortfolioTrackerTransactionBottomSheetSettings
        forwardRef={settingsSheet}
        settings={{ data: settings, setData: onChangeSettings }}
      />
    </View>
  );
}

/** One transaction may move several coins, or one both ways. */
const keyOf = (row: TransactionRow) =>
  typeof row === 'number'
    ? String(row)
    : [row.hash, row.network, row.type, row.coin?.key ?? row.assetAddress].join();

function NoTransactions() {
  const { t } = useLocale();
  const { isDark } = useColors();
  return (
    <View style={styles.nothing}>
      <Icon name={isDark ? 'portfolio_no_transactions_dark' : 'portfolio_no_transactions_light'} size={60} />
      <Typography type={TypographyTypes.REGULAR16} tone="quiet" textAlign="center">
        {t('you_dont_have_any_transactions_yet')}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { paddingTop: 100 },
  nothing: { alignItems: 'center', gap: 16, paddingTop: 80 },
});
