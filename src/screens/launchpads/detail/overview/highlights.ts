import { CrowdsaleType } from '@/core/enums';
import { countDaysSince } from '@/core/format';

import type { LaunchpadSales, TLaunchpadSaleRow } from '../launchpadSales';

const isOfLastYear = ({ crowdsale: { end } }: TLaunchpadSaleRow, now: Date) =>
  Boolean(end) && countDaysSince(end ?? '', now) < 365;

/** The best sales of the last year by their highest return. */
export const findTopSales = (past: readonly TLaunchpadSaleRow[], now: Date) =>
  past
    .filter((row) => isOfLastYear(row, now) && athRoiOf(row) > 0)
    .sort((a, b) => athRoiOf(b) - athRoiOf(a))
    .slice(0, 5);

const athRoiOf = ({ crowdsaleValue }: TLaunchpadSaleRow) => crowdsaleValue.athRoi ?? 0;

/** How many sales of each kind a launchpad had in the last year, and the share of each in percent. */
export function countSaleKinds(past: LaunchpadSales['past'], now: Date) {
  const types = past.filter((row) => isOfLastYear(row, now)).map(({ crowdsale }) => crowdsale.type);
  const total = types.length;
  const count = (type: CrowdsaleType) => types.filter((one) => one === type).length;
  const nodeSales = count(CrowdsaleType.NODE_SALE);
  const launchpools = count(CrowdsaleType.Launchpool);
  const kind = (number: number) => ({ count: number, share: total && (number / total) * 100 });
  return {
    idos: kind(total - nodeSales - launchpools),
    nodeSales: kind(nodeSales),
    launchpools: kind(launchpools),
  };
}

/** The first sentence of a description that is long enough to tell something, with its markup. */
export function cutDescription(html: string) {
  for (const { 0: text, index } of html.matchAll(/<[^>]*(?:>|$)|\./g)) {
    if (text === '.' && index >= 50) return html.slice(0, index + 1);
  }
  return html;
}

/** The entries of two lists in turn; the longer one goes on alone. */
export const takeTurns = <Item>(first: readonly Item[], second: readonly Item[]): Item[] =>
  Array.from({ length: Math.max(first.length, second.length) }, (_, place) => [
    ...first.slice(place, place + 1),
    ...second.slice(place, place + 1),
  ]).flat();
