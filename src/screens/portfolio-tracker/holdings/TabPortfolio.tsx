import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Currency } from '@/components/coins/Currency';
import { TabNavigatorHeight } from '@/components/layout/TabNavigatorHeight';
import { ListComponentsHeader } from '@/components/lists/ListComponentsHeader';
import { Table } from '@/components/lists/Table';
import { NothingFound } from '@/components/loaded/NothingFound';
import { TabPortfolioBottomSheetChangePeriod } from '@/components/portfolio/TabPortfolioBottomSheetChangePeriod';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { PortfolioTrackerController } from '@/controllers/PortfolioTrackerController';
import { useController } from '@/controllers/useController';
import type { EnumPortfolioTrackerBalanceWalletInfoPeriod } from '@/core/enums';
import {
  useGetRPortfolioIsTrackerHideBalance,
  useGetRPortfolioTrackerSelected,
  useGetRPortfolioTrackerSettings,
} from '@/core/store';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useLocale, useWords } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { PortfolioTrackerCarousel } from '../carousel/PortfolioTrackerCarousel';
import { TabPortfolioBottomSheetNetworksWrapper } from '../networks/TabPortfolioBottomSheetNetworksWrapper';
import { useShownNetworks } from '../networks/useNetworkChoice';
import { NoWallets } from '../NoWallets';
import { usePortfolioTrackerBalance } from '../PortfolioTrackerContext';
import { useHasWallets } from '../useHasWallets';
import { useHiddenWallets } from '../useHiddenWallets';
import { PortfolioTrackerCoinItem } from './PortfolioTrackerCoinItem';
import { PortfolioTrackerSettingsRow } from './PortfolioTrackerSettingsRow';
import { TabPortfolioBottomSheetSettings } from './TabPortfolioBottomSheetSettings';
import { useCarouselIndex } from './useCarouselIndex';
import { useHoldings } from './useHoldings';
import { useOpenRow } from './useOpenRow';
import { useOpenTransactions } from './useOpenTransactions';

/** What the wallets hold, each coin once. */
export function TabPortfolio() {
  return useHasWallets() ? <Holdings /> : <NoWallets />;
}

function Holdings() {
  const openCoin = useOpenCoin();
  const { t } = useLocale();
  const words = useWords();
  const styles = useThemeStyles(createStyles);
  const controller = useController(PortfolioTrackerController);
  const { balance, balanceLoading, isFailed = false, onRefreshBalance } = usePortfolioTrackerBalance();
  const isVisible = !useGetRPortfolioIsTrackerHideBalance();
  const { selectedPeriod: period, selectedNetworks } = useGetRPortfolioTrackerSettings();
  const isOnSomeNetworks = useShownNetworks(selectedNetworks) !== undefined;
  const isFiltered = useHiddenWallets().length > 0 || isOnSomeNetworks;
  const openTransactions = useOpenTransactions();

  const [index, setIndex] = useCarouselIndex();
  const wallet = useGetRPortfolioTrackerSelected()?.wallets[index - 1]?.address;
  const { rows, totalUSD, sort, sortBy, search, setSearch } = useHoldings(wallet);
  const { openKey, toggle } = useOpenRow(rows);

  const periodSheet = useRef<SheetHandle>(null);
  const networksSheet = useRef<SheetHandle>(null);
  const settingsSheet = useRef<SheetHandle>(null);

  const writePeriod = (one: EnumPortfolioTrackerBalanceWalletInfoPeriod) =>
    t(`BOTTOMS_SHEET.PERIOD_CHANGE.periods.${one}`);

  return (
    <View style={StyleGuide.commonStyles.fl1}>
      <Table
        of={{
          data: rows,
          isLoading: !isFailed && (!balance || balanceLoading !== undefined),
          isFailed,
          // The progress is shown above, where the networks are counted.
          isRefreshing: false,
          refresh: async () => onRefreshBalance(),
        }}
        toolbar={
          <>
            <PortfolioTrackerCarousel
              index={index}
              setIndex={setIndex}
              isVisible={isVisible}
              onChangeVisible={() => controller.setPortfolioIsHideBalance(isVisible)}
              onNavigateToSettings={() => settingsSheet.current?.present()}
              period={period}
            />
            <PortfolioTrackerSettingsRow
              input={{ value: search, setValue: setSearch }}
              openBottomSheetPeriod={() => periodSheet.current?.present()}
              openBottomSheetNetworks={() => networksSheet.current?.present()}
            />
            {isFiltered && (
              <View style={styles.funds}>
                <Typography type={TypographyTypes.REGULAR14} style={styles.label}>
                  {t('funds_on_selected_network')}
                </Typography>
                <Currency
                  value={totalUSD}
                  isShowCurrencySymbol
                  isHidden={!isVisible}
                  type={TypographyTypes.SEMIBOLD14}
                  tone="main"
                />
              </View>
            )}
          </>
        }
        titles={
          <ListComponentsHeader
            selected={sort}
            data={[
              {
                id: 'NAME',
                text: t('table.header.name'),
                selectPosition: 'right',
                onPress: () => sortBy('NAME'),
              },
              {
                id: 'PRICE_CHANGE',
                text: t('table.header.price/$period', { period: writePeriod(period) }),
                selectPosition: 'right',
                onPress: () => sortBy('PRICE_CHANGE'),
              },
              {
                id: 'HOLDING',
                text: t('table.header.holdings'),
                selectPosition: 'left',
                onPress: () => sortBy('HOLDING'),
              },
            ]}
          />
        }
        renderRow={(holding) => (
          <PortfolioTrackerCoinItem
            data={holding}
            isOpen={holding.coin.key === openKey}
            isVisibleBalance={isVisible}
            period={period}
            selectedWallet={wallet}
            onSelectCoinKey={toggle}
            onNavigateToCoin={openCoin}
            onNavigateToTransaction={openTransactions}
          />
        )}
        question={`${sort.value} ${sort.direction}`}
        nothing={
          <NothingFound
            isBelowHead
            text={isOnSomeNetworks && !search ? words.nothingOnNetworks : words.nothingFound}
          />
        }
        footer={<TabNavigatorHeight />}
      />
      <TabPortfolioBottomSheetChangePeriod
        forwardRef={periodSheet}
        title={t('BOTTOMS_SHEET.PERIOD_CHANGE.title')}
        textOf={writePeriod}
        chosen={period}
        onChoose={(choice) => controller.setPortfolioTrackerSettingsPeriod(choice)}
      />
      <TabPortfolioBottomSheetNetworksWrapper forwardRef={networksSheet} />
      <TabPortfolioBottomSheetSettings forwardRef={settingsSheet} />
    </View>
  );
}

const createStyles = ({ quietText }: Colors) =>
  StyleSheet.create({
    funds: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      gap: 12,
      paddingHorizontal: 16,
      paddingBottom: 12,
    },
    label: { flexShrink: 1, color: quietText },
  });
