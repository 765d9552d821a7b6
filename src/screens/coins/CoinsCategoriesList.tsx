import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { CoinsFilterButtons } from '@/components/coins/CoinsFilterButtons';
import { sortCoins } from '@/components/coins/sortCoins';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { CoinListHeaderWrapper } from '@/components/lists/CoinListHeaderWrapper';
import type { SortRecord } from '@/components/lists/sortRecord';
import { Table } from '@/components/lists/Table';
import { NothingFound } from '@/components/loaded/NothingFound';
import { EnumPeriod, TListSort, TSortDirection } from '@/core/enums';
import type { TCoinListItem } from '@/core/records';
import { RouteNames } from '@/core/routes';
import type { Loaded } from '@/hooks/loaded';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useLocale } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { CoinsCategoriesListItem } from './CoinsCategoriesListItem';

interface CoinsCategoriesListProps {
  headerTitle: string;
  /** Of the category or tag, once it is known. */
  name?: string;
  coins: Loaded<TCoinListItem[]>;
  isActiveFilter: boolean;
  onNavigateToFilters: () => void;
}

/** The coins of one category or tag, sorted on the device. */
export function CoinsCategoriesList({
  headerTitle,
  name,
  coins: { data, ...loading },
  isActiveFilter,
  onNavigateToFilters,
}: CoinsCategoriesListProps) {
  const styles = useThemeStyles(createStyles);
  const navigation = useNavigation();
  const openCoin = useOpenCoin();
  const { t } = useLocale();
  const [period, setPeriod] = useState<EnumPeriod>(EnumPeriod['24H']);
  const [sort, setSort] = useState<SortRecord<TListSort>>({
    value: TListSort.MARKET_CAP,
    direction: TSortDirection.DESC,
  });

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header
          left={{ goBack: true, title: headerTitle }}
          right={{ btns: [{ source: 'loupe', onPress: () => navigation.navigate(RouteNames.SEARCH_STACK) }] }}
        />
        <Table
          of={{ ...loading, data: data && sortCoins(data, sort, period) }}
          toolbar={
            <>
              <Typography type={TypographyTypes.SEMIBOLD24} style={styles.name} role="heading">
                {name}
              </Typography>
              <CoinsFilterButtons
                currency
                filter
                isActiveFilter={isActiveFilter}
                onPressFilters={onNavigateToFilters}
                period={{ selected: period, set: setPeriod }}
                screen={RouteNames.TABS_COINS}
              />
            </>
          }
          titles={
            <CoinListHeaderWrapper
              selected={sort}
              onSelect={setSort}
              data={[
                { id: TListSort.NAME, text: t('table.header.name'), selectPosition: 'right' },
                {
                  id: TListSort.PRICE_CHANGE,
                  text: t('table.header.price/$period', { period: t(`PERIODS.${period}`) }),
                  selectPosition: 'right',
                },
                { id: TListSort.MARKET_CAP, text: t('table.header.m_cap/volume'), selectPosition: 'left' },
              ]}
            />
          }
          renderRow={(coin) => <CoinsCategoriesListItem data={coin} period={period} onPress={openCoin} />}
          nothing={isActiveFilter ? <NothingFound text={t('not_found_change_filters')} /> : undefined}
          footer={<BottomSafeArea />}
          question={`${sort.value} ${sort.direction}`}
        />
      </SafeAreaView>
    </ScreenContainer>
  );
}

const createStyles = ({ text }: Colors) =>
  StyleSheet.create({
    name: {
      marginTop: 20,
      paddingHorizontal: 16,
      color: text,
    },
  });
