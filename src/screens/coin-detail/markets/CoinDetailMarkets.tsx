import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SwitcherAnimated } from '@/components/controls/SwitcherAnimated';
import { FilterIcon } from '@/components/filters/FilterIcon';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { EmptyResultComponent } from '@/components/layout/EmptyResultComponent';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { ListComponentsHeader } from '@/components/lists/ListComponentsHeader';
import { Table } from '@/components/lists/Table';
import { NothingFound } from '@/components/loaded/NothingFound';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { TSortDirection } from '@/core/enums';
import type { TCoinTicker } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useGetRAppCurrencyFiat } from '@/core/store';
import { useLocale } from '@/i18n';

import { useCoinDetail } from '../CoinDetailContext';
import { CoinDetailMarketsBottomSheetTicker } from './CoinDetailMarketsBottomSheetTicker';
import { CoinDetailMarketTicker, PRICE_SHARE } from './CoinDetailMarketTicker';
import { hasMarketsFilters } from './marketsFilters';
import { CoinDetailMarketsSortValue, useTickers, type MarketsSort } from './useTickers';
import { CoinDetailMarketsPriceMode } from './useTickerTexts';

/** Where the coin trades, and at what price. */
export default function CoinDetailMarkets() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const fiat = useGetRAppCurrencyFiat();
  const { data: coin, markets } = useCoinDetail();
  const [mode, setMode] = useState<number>(CoinDetailMarketsPriceMode.CURRENCY);
  const [sort, setSort] = useState<MarketsSort>({ value: VOLUME, direction: DESC });
  const { tickers, question } = useTickers(sort);
  const isShowTicker = mode === CoinDetailMarketsPriceMode.TICKER;
  const [opened, setOpened] = useState<TCoinTicker>();
  const sheet = useRef<SheetHandle>(null);
  const isFiltered = hasMarketsFilters(markets.filters);

  const open = (ticker: TCoinTicker) => {
    setOpened(ticker);
    sheet.current?.present();
  };
  const column = (value: MarketsSort['value'], text: string) => ({
    id: value,
    text,
    selectPosition: 'right' as const,
    onPress: () => setSort(nextSort(sort, value)),
  });

  return (
    <ScreenContainer>
      <View style={styles.bar}>
        <SwitcherAnimated
          data={[
            { id: CoinDetailMarketsPriceMode.CURRENCY, label: fiat.symbol },
            { id: CoinDetailMarketsPriceMode.TICKER, label: t('currency_switcher_ticker') },
          ]}
          selectedItem={mode}
          onSelect={setMode}
        />
        <FilterIcon
          hasFilters={isFiltered}
          onPress={() => coin && navigation.navigate(RouteNames.COIN_DETAIL__MARKETS_FILTERS)}
        />
      </View>
      <Table
        of={tickers}
        titles={
          <ListComponentsHeader
            selected={sort}
            share={PRICE_SHARE}
            data={[
              column(NAME, t('table_header_exchange')),
              column(VOLUME, t('table_header_vol24h')),
              column(PRICE_CHANGE, t('table_header_price/24h%')),
            ]}
          />
        }
        renderRow={(ticker) => (
          <CoinDetailMarketTicker
            data={ticker}
            isShowTicker={isShowTicker}
            symbol={coin?.symbol}
            onPress={open}
          />
        )}
        nothing={
          isFiltered ? (
            <NothingFound text={t('not_found_change_filters')} />
          ) : (
            <EmptyResultComponent text="" fullText={t('not_found')} />
          )
        }
        footer={<BottomSafeArea />}
        question={question}
      />
      <BottomSheetModalCustom
        forwardRef={sheet}
        title={opened?.exchange?.name ?? ''}
        renderTitle={() => (
          <RoundPicture uri={opened?.exchange?.icon} size={24} name={opened?.exchange?.name} />
        )}
        renderContent={() =>
          opened && (
            <CoinDetailMarketsBottomSheetTicker
              ticker={opened}
              isShowTicker={isShowTicker}
              symbol={coin?.symbol}
            />
          )
        }
      />
    </ScreenContainer>
  );
}

const { NAME, VOLUME, PRICE_CHANGE } = CoinDetailMarketsSortValue;
const { ASC, DESC } = TSortDirection;

/** A press on the column that sorts reverses it. Others begin with the highest, and only changes with the lowest. */
function nextSort({ value, direction }: MarketsSort, pressed: MarketsSort['value']): MarketsSort {
  if (value === pressed) return { value, direction: direction === ASC ? DESC : ASC };
  return { value: pressed, direction: pressed === PRICE_CHANGE ? ASC : DESC };
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
});
