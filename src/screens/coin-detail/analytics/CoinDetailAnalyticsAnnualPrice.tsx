import { StyleSheet } from 'react-native';

import { formatPrice } from '@/core/format';
import type { TCoinDetail, TCoinYear } from '@/core/records';
import { useLocale } from '@/i18n';

import {
  TableCard,
  TableCellPercent,
  TableCellText,
  TableHeaderLabel,
  TableHeaderLabelRow,
  TableHeaderTitle,
  TableRow,
  TableRowLabel,
} from './table';

interface CoinDetailAnalyticsAnnualPriceProps {
  coin: TCoinDetail;
  yearlyHistory: Record<string, TCoinYear>[];
}

/** The change of each year, with its highest and its lowest price. */
export function CoinDetailAnalyticsAnnualPrice({ coin, yearlyHistory }: CoinDetailAnalyticsAnnualPriceProps) {
  const { t } = useLocale();
  const years = yearlyHistory.flatMap((entry) => Object.entries(entry)).reverse();
  if (years.length === 0) return null;

  return (
    <TableCard>
      <TableHeaderTitle text={t('ANNUAL_PRICE.header_label', { name: coin.name })} />
      <TableHeaderLabelRow>
        <TableHeaderLabel text={t('ANNUAL_PRICE.year')} textAlign="left" isFirst />
        <TableHeaderLabel text={t('ANNUAL_PRICE.chg.%')} textAlign="right" />
        <TableHeaderLabel text={t('ANNUAL_PRICE.high')} textAlign="right" />
        <TableHeaderLabel text={t('ANNUAL_PRICE.low')} textAlign="right" />
      </TableHeaderLabelRow>
      {years.map(([year, { openUSD, closeUSD, highUSD, lowUSD }]) => (
        <TableRow key={year}>
          <TableRowLabel text={year} />
          <TableCellPercent
            of={t('ANNUAL_PRICE.chg.%')}
            value1={openUSD}
            value2={closeUSD}
            viewStyle={styles.change}
            percentViewStyle={styles.percent}
          />
          <TableCellText of={t('ANNUAL_PRICE.high')} text={writePrice(highUSD)} />
          <TableCellText of={t('ANNUAL_PRICE.low')} text={writePrice(lowUSD)} />
        </TableRow>
      ))}
    </TableCard>
  );
}

const writePrice = (amount: number | undefined) => (amount ? `$${formatPrice(amount)}` : undefined);

const styles = StyleSheet.create({
  change: { alignItems: 'flex-end' },
  percent: { width: '100%', maxWidth: 73, height: 28 },
});
