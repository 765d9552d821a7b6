import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { FilterSettingsSearch } from '@/components/filters/FilterSettingsSearch';
import { ProjectCardPlaceholder } from '@/components/fundraising/ProjectCard';
import { EmptyResultComponent } from '@/components/layout/EmptyResultComponent';
import { EndlessList } from '@/components/lists/EndlessList';
import type { CrowdsaleStatus } from '@/core/enums';
import type { Pressed } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useLocale } from '@/i18n';

import { useSalesByName, type NamedSales } from './useSalesByName';

interface SaleListProps<Sale> extends NamedSales<Sale> {
  status: CrowdsaleStatus;
  /** A card, which hands back the coin when it is pressed. */
  renderSale: (sale: Sale, open: (coin: Pressed) => void) => ReactElement;
}

/** The sales of one status with a search by name. Each leads to the sales of its coin. */
export function SaleList<Sale>({ status, renderSale, ...named }: SaleListProps<Sale>) {
  const { t } = useLocale();
  const openCoin = useOpenCoin();
  const { text, search, sales } = useSalesByName(status, named);
  const openSales = (coin: Pressed) => openCoin(coin, RouteNames.COIN_DETAIL__TAB_TOKEN_SALE);

  return (
    <EndlessList
      of={sales}
      // A project may sell twice.
      keyOf={(sale, index) => `${named.idOf(sale)} ${index}`}
      renderItem={(sale) => renderSale(sale, openSales)}
      placeholder={<ProjectCardPlaceholder />}
      nothing={<EmptyResultComponent text={text} fullText={text ? undefined : t('not_found')} />}
      header={
        <FilterSettingsSearch onChangeText={search} isHiddenFilterIcon containerStyle={styles.search} />
      }
    />
  );
}

const styles = StyleSheet.create({ search: { paddingHorizontal: 16, paddingVertical: 10 } });
