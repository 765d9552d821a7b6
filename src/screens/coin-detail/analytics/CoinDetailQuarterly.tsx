import { useWindowDimensions } from 'react-native';

import type { TCoinDetail, TCoinQuarters } from '@/core/records';
import { useLocale } from '@/i18n';

import {
  TableCard,
  TableCellPercent,
  TableHeaderLabel,
  TableHeaderLabelRow,
  TableHeaderTitle,
  TableRow,
  TableRowLabel,
} from './table';

interface CoinDetailQuarterlyProps {
  coin: TCoinDetail;
  quarterHistory: TCoinQuarters[];
}

/** How the price changed in each quarter. */
export function CoinDetailQuarterly({ coin, quarterHistory }: CoinDetailQuarterlyProps) {
  const { t } = useLocale();
  const cellWidth = (useWindowDimensions().width - BESIDE) / QUARTERS.length;
  if (quarterHistory.length === 0) return null;

  return (
    <TableCard>
      <TableHeaderTitle text={t('QUARTERLY_RETURNS.header_label', { name: coin.name })} />
      <TableHeaderLabelRow>
        <TableHeaderLabel text={t('QUARTERLY_RETURNS.year')} textAlign="left" isFirst />
        {QUARTERS.map((quarter) => (
          <TableHeaderLabel key={quarter} text={t(`QUARTERLY_RETURNS.${quarter}`)} />
        ))}
      </TableHeaderLabelRow>
      {[...quarterHistory].reverse().map((entry) => (
        <TableRow key={entry.year}>
          <TableRowLabel text={entry.year} />
          {QUARTERS.map((quarter) => (
            <TableCellPercent
              key={quarter}
              of={t(`QUARTERLY_RETURNS.${quarter}`)}
              value1={entry[quarter]?.openUSD}
              value2={entry[quarter]?.closeUSD}
              width={cellWidth}
            />
          ))}
        </TableRow>
      ))}
    </TableCard>
  );
}

/** What the years, the gaps and the margins of the page and the card take. */
const BESIDE = 110;

export const QUARTERS = ['q1', 'q2', 'q3', 'q4'] as const;
