import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pill } from '@/components/controls/Pill';
import { SwitcherAnimated } from '@/components/controls/SwitcherAnimated';
import { TabNavigatorHeight } from '@/components/layout/TabNavigatorHeight';
import { ListComponentsHeader } from '@/components/lists/ListComponentsHeader';
import { Table } from '@/components/lists/Table';
import { NothingFound } from '@/components/loaded/NothingFound';
import { askBeforeDeleting } from '@/components/portfolio/askBeforeDeleting';
import { TabPortfolioBottomSheetChangePeriod } from '@/components/portfolio/TabPortfolioBottomSheetChangePeriod';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { PortfolioManualController } from '@/controllers/PortfolioManualController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { DedupingIntervals } from '@/core/constants';
import { TSortDirection, type EnumPortfolioTrackerBalanceWalletInfoPeriod } from '@/core/enums';
import { quietly } from '@/core/quietly';
import { RouteNames } from '@/core/routes';
import { useGetRPortfolioManualHiddeSmallBalance, useGetRPortfolioManualIsHiddenPrice } from '@/core/store';
import { useCallbackFromBackgroundAppStateAndFocusEffectWithTimer } from '@/hooks/useCallbackFromBackgroundAppStateAndFocusEffectWithTimer';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useLocale } from '@/i18n';
import { StyleGuide } from '@/theme';

import { usePortfolioRefresh, useShownPortfolio } from '../portfolioRefresh';
import { TabPortfolioCarousel } from '../slides/TabPortfolioCarousel';
import { findTradedFor } from '../transactions/listTransactions';
import { listAssets, type AssetSort } from './listAssets';
import { TabPortfolioBottomSheetSettings } from './TabPortfolioBottomSheetSettings';
import { TabPortfolioManualAssetItem } from './TabPortfolioManualAssetItem';

/** What the selected portfolio holds, under its slides. */
export function TabPortfolioManual() {
  const navigation = useNavigation();
  const openCoin = useOpenCoin();
  const { t } = useLocale();
  const { portfolio, coins } = useShownPortfolio();
  const isHiddenPrice = useGetRPortfolioManualIsHiddenPrice();
  const threshold = useGetRPortfolioManualHiddeSmallBalance();
  const loading = usePortfolioRefresh();
  useCallbackFromBackgroundAppStateAndFocusEffectWithTimer({
    callback: loading.renew,
    time: DedupingIntervals.SHORT,
  });
  const askToDelete = useAssetDeletion();

  const [period, setPeriod] = useState<EnumPortfolioTrackerBalanceWalletInfoPeriod>('24H');
  const [extraField, setExtraField] = useState<'holding' | 'profit'>('holding');
  const [sort, setSort] = useState<AssetSort>({ value: 'holding', direction: TSortDirection.DESC });
  const periodSheet = useRef<SheetHandle>(null);
  const settingsSheet = useRef<SheetHandle>(null);

  const assets = listAssets(portfolio?.holdings, coins, { sort, period, threshold });
  const held = coins?.filter(({ key }) => portfolio?.holdings?.[key]) ?? [];
  const writePeriod = (one: EnumPortfolioTrackerBalanceWalletInfoPeriod) =>
    t(`BOTTOMS_SHEET.PERIOD_CHANGE.periods.${one}`);
  const column = (id: AssetSort['value'], text: string, selectPosition: 'left' | 'right') => ({
    id,
    text,
    selectPosition,
    onPress: () =>
      setSort({
        value: id,
        direction:
          sort.value === id && sort.direction === TSortDirection.DESC
            ? TSortDirection.ASC
            : TSortDirection.DESC,
      }),
  });

  return (
    <View style={StyleGuide.commonStyles.fl1}>
      <Table
        of={{ ...loading, data: assets }}
        toolbar={
          <>
            <TabPortfolioCarousel onPressSettings={() => settingsSheet.current?.present()} />
            <View style={styles.toolbar}>
              <SwitcherAnimated
                data={[
                  { id: 'holding', label: t('switch.holdings') },
                  { id: 'profit', label: t('switch.profit') },
                ]}
                selectedItem={extraField}
                onSelect={setExtraField}
              />
              <Pill
                text={t('btn.chg_$period', { period: writePeriod(period) })}
                onPress={() => periodSheet.current?.present()}
              />
            </View>
          </>
        }
        titles={
          <ListComponentsHeader
            selected={sort}
            data={[
              column('name', t('table.header.name'), 'right'),
              column('price', t('table.header.price/$period', { period: writePeriod(period) }), 'right'),
              extraField === 'holding'
                ? column('holding', t('table.header.holdings'), 'left')
                : column('profit', t('table.header.profit'), 'left'),
            ]}
          />
        }
        question={`${sort.value} ${sort.direction}`}
        keyOf={({ coin }) => coin.key}
        renderRow={(asset) => (
          <TabPortfolioManualAssetItem
            {...asset}
            isHiddenPrice={isHiddenPrice}
            period={period}
            tableExtraField={extraField}
            onPress={(holdingKey) =>
              navigation.navigate(RouteNames.PORTFOLIO_MANUAL__HOLDING, { holdingKey })
            }
            onPressCoin={openCoin}
            onRightActionAdd={(coinKey) => {
              analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_MANUAL_ADD_TRANSACTION_CLICK, ['swap_add']);
              navigation.navigate(RouteNames.PORTFOLIO_MANUAL__TRANSACTION_ACTION, {
                portfolioId: portfolio?.id,
                coinKey,
              });
            }}
            onRightActionDelete={askToDelete}
          />
        )}
        footer={
          <>
            {assets.length < held.length && (
              <NothingFound isBelowHead text={t('small_balances_are_hidden')} />
            )}
            <TabNavigatorHeight />
          </>
        }
      />
      <TabPortfolioBottomSheetSettings forwardRef={settingsSheet} />
      <TabPortfolioBottomSheetChangePeriod
        forwardRef={periodSheet}
        title={t('BOTTOMS_SHEET.PERIOD_CHANGE.title')}
        textOf={writePeriod}
        chosen={period}
        onChoose={setPeriod}
      />
    </View>
  );
}

/** Asks before it deletes an asset with all of its transactions. */
function useAssetDeletion() {
  const controller = useController(PortfolioManualController);
  const { t } = useLocale();
  const { portfolio, coins = [] } = useShownPortfolio();

  const warn = (coinKey: string) => {
    const others = findTradedFor(coinKey, portfolio?.transactions).map((key) => {
      const coin = coins.find((one) => one.key === key);
      return coin?.symbol || coin?.name || key;
    });
    if (!others.length) return '';
    return `\n\n${t('alert.delete_asset.also_changes_$coins', { coins: others.join(', ') })}`;
  };

  return (coinKey: string) =>
    portfolio &&
    askBeforeDeleting(
      (word) =>
        t(`alert.delete_asset.${word}`, { name: coinKey }) + (word === 'message' ? warn(coinKey) : ''),
      () => quietly(() => controller.deletePortfolioManualAsset(portfolio.id, coinKey)),
    );
}

const styles = StyleSheet.create({
  toolbar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
});
