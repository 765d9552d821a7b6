import { formatPrice } from '@/core/format';
import type { TCoinDetail, TCoinQuarters, TOpenClose } from '@/core/records';
import { useLocale } from '@/i18n';

import { QUARTERS } from './CoinDetailQuarterly';
import {
  TableCard,
  TableCellText,
  TableHeaderLabel,
  TableHeaderLabelRow,
  TableHeaderTitle,
  TableRow,
  TableRowLabel,
} from './table';

interface CoinDetailQuarterlyClosingPriceProps {
  coin: TCoinDetail;
  quarterHistory: TCoinQuarters[];
}

/** The price at the end of each quarter that is over. */
export function CoinDetailQuarterlyClosingPrice({
  coin,
  quarterHistory,
}: CoinDetailQuarterlyClosingPriceProps) {
  const { t } = useLocale();
  const years = quarterHistory.filter((entry) => QUARTERS.some((quarter) => entry[quarter]?.isFull));
  if (years.length === 0) return null;

  return (
    <TableCard>
      <TableHeaderTitle text={t('QUARTERLY_CLOSING_PRICE.header_label', { name: coin.name })} />
      <TableHeaderLabelRow>
        <TableHeaderLabel text={t('QUARTERLY_CLOSING_PRICE.year')} textAlign="left" isFirst />
        {QUARTERS.map((quarter) => (
          <TableHeaderLabel key={quarter} text={t(`QUARTERLY_CLOSING_PRICE.${quarter}`)} textAlign="right" />
        ))}
      </TableHeaderLabelRow>
      {years.reverse().map((entry) => (
        <TableRow key={entry.year}>
          <TableRowLabel text={entry.year} />
          {QUARTERS.map((quarter) => (
            <TableCellText
              key={quarter}
              of={t(`QUARTERLY_CLOSING_PRICE.${quarter}`)}
              text={writeClose(entry[quarter])}
            />
          ))}
        </TableRow>
      ))}
    </TableCard>
  );
}

const writeClose = ({ isFull, closeUSD }: Partial<TOpenClose> = {}) =>
  isFull && closeUSD ? `$${formatPrice(closeUSD)}` : undefined;
