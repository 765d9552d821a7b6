import { LaunchpadDetailListSortValue } from '@/core/enums';
import { holdsText } from '@/core/search';
import { baseSort } from '@/core/sorting';

import type { TLaunchpadDetailListFilter, TLaunchpadDetailListSort } from '../LaunchpadDetailContext';
import { timeOf, type TLaunchpadSaleRow } from '../launchpadSales';

/** What the service is asked for, which must be nothing when the filter narrows nothing. */
export function toFilterQuery(filter: TLaunchpadDetailListFilter) {
  const query: Record<string, number | string> = {};
  for (const [name, value] of Object.entries(filter) as [string, number | string[] | undefined][]) {
    if (typeof value === 'number') query[name] = value;
    else if (value?.length) query[name] = value.join(',');
  }
  return Object.keys(query).length ? query : undefined;
}

/** The sales whose coin has the text in its name. */
export const findSales = (sales: readonly TLaunchpadSaleRow[], text: string) =>
  sales.filter(({ coin }) => holdsText(text, coin.name));

/** A sorted copy; sales without the figure come last either way. */
export function sortSales(
  sales: readonly TLaunchpadSaleRow[],
  { value, direction }: TLaunchpadDetailListSort,
) {
  const read = figures[value];
  return [...sales].sort((a, b) => baseSort(read(a), read(b), direction));
}

const { date, raise, roi, athRoi } = LaunchpadDetailListSortValue;

const figures = {
  [date]: ({ crowdsale }: TLaunchpadSaleRow) => timeOf(crowdsale.end) || undefined,
  // What the sale itself raised; the row shows what the coin raised here in all of its sales.
  [raise]: ({ crowdsale }: TLaunchpadSaleRow) => crowdsale.raise.USD,
  [roi]: ({ crowdsaleValue }: TLaunchpadSaleRow) => crowdsaleValue.roi,
  [athRoi]: ({ crowdsaleValue }: TLaunchpadSaleRow) => crowdsaleValue.athRoi,
};
