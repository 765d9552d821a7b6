import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { DrawnSoon } from '@/components/layout/DrawnSoon';
import { TabNavigatorHeight } from '@/components/layout/TabNavigatorHeight';
import { Table } from '@/components/lists/Table';
import { Icon } from '@/components/pictures/Icon';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { PortfolioTrackerController } from '@/controllers/PortfolioTrackerController';
import { useController } from '@/controllers/useController';
import { RouteNames } from '@/core/routes';
import { useGetRPortfolioTrackerTransaction } from '@/core/store';
import { useLocale, useWords } from '@/i18n';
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
import { TRANSACTION_HEIGHT } from './transactionPictures';
import { useTrackerTransactions, type TransactionRow } from './useTrackerTransactions';
import { useTransactionWords } from './useTransactionWords';

/** What a wallet has sent, received and swapped. */
export function TabPortfolioTrackerTransactions() {
  return <DrawnSoon>{useHasWallets() ? <Transactions /> : <NoWallets />}</DrawnSoon>;
}

function Transactions() {
  const navigation = useNavigation();
  const controller = useController(PortfolioTrackerController);
  const wordsOf = useTransactionWords();
  const { selectedWallet } = useGetRPortfolioTrackerTransaction();
  const { rows, isOnSomeNetworks, findCoins, transactionsExplorerUrl, settings, onChangeSettings } =
    useTrackerTransactions();

  const detailSheet = useRef<SheetHandle>(null);
  const walletSheet = useRef<SheetHandle>(null);
  const networksSheet = useRef<SheetHandle>(null);
  const settingsSheet = useRef<SheetHandle>(null);

  return (
    <View style={StyleGuide.commonStyles.fl1}>
      <Table
        of={rows}
        renderRow={(row) =>
          typeof row === 'number' ? (
            <SectionHeader date={row} />
          ) : (
            <PortfolioTrackerTransactionItem
              data={row}
              words={wordsOf(row)}
              onClick={(transaction) => controller.setPortfolioTrackerSelectedTransaction(transaction)}
            />
          )
        }
        rowHeight={TRANSACTION_HEIGHT}
        isTitle={isDay}
        inset={0}
        toolbar={
          <TabPortfolioTrackerTransactionsHeader
            isLoading={rows.isLoading}
            selectedWallet={selectedWallet?.address}
            settingsIsActive={settings.isHideUnknownTokens || settings.isHideSmallTXs}
            openBottomSheetSelectWallet={() => walletSheet.current?.present()}
            openBottomSheetSelectNetworks={() => networksSheet.current?.present()}
            openBottomSheetSettings={() => settingsSheet.current?.present()}
            onNavigateToSelectCoin={() =>
              navigation.navigate(RouteNames.PORTFOLIO_TRACKER__TRANSACTIONS_SELECT_COIN, {
                coins: findCoins(),
              })
            }
          />
        }
        nothing={rows.data && <NoTransactions isOnSomeNetworks={isOnSomeNetworks} />}
        footer={<TabNavigatorHeight />}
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

const isDay = (row: TransactionRow) => typeof row === 'number';

function NoTransactions({ isOnSomeNetworks }: { isOnSomeNetworks: boolean }) {
  const { t } = useLocale();
  const { nothingOnNetworks } = useWords();
  const { isDark } = useColors();
  return (
    <View style={styles.nothing}>
      <Icon name={isDark ? 'portfolio_no_transactions_dark' : 'portfolio_no_transactions_light'} size={60} />
      <Typography type={TypographyTypes.REGULAR16} tone="quiet" textAlign="center">
        {isOnSomeNetworks ? nothingOnNetworks : t('you_dont_have_any_transactions_yet')}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  nothing: { alignItems: 'center', gap: 16, paddingTop: 80 },
});
