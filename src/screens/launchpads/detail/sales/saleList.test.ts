import type { TLaunchpadDetailListSort } from '../LaunchpadDetailContext';
import type { TLaunchpadSaleRow } from '../launchpadSales';
import { findSales, sortSales, toFilterQuery } from './saleList';

const sale = (key: string, end: string | null, raise?: number, roi: number | null = null) =>
  ({
    coin: { key, name: `${key} Coin` },
    crowdsale: { id: 1, status: 'past', type: 'IDO', end, raise: { USD: raise } },
    crowdsaleValue: { roi, athRoi: null, totalRaise: 1 },
  }) as TLaunchpadSaleRow;

const sales = [sale('a', '2024-03-01', 5, 2), sale('b', '2024-02-01', undefined, 0.5), sale('c', null, 9)];
const keys = (rows: TLaunchpadSaleRow[]) => rows.map(({ coin }) => coin.key).join('');

it.each<[TLaunchpadDetailListSort['value'], TLaunchpadDetailListSort['direction'], string]>([
  ['date', 'DESC', 'abc'],
  ['date', 'ASC', 'bac'],
  ['raise', 'ASC', 'acb'],
  ['roi', 'DESC', 'abc'],
  ['roi', 'ASC', 'bac'],
  ['athRoi', 'DESC', 'abc'],
])('sorts past sales by %s, %s', (value, direction, order) => {
  expect(keys(sortSales(sales, { value, direction }))).toBe(order);
  expect(keys(sales)).toBe('abc');
});

it('finds a name with the blanks that were typed', () => {
  expect(keys(findSales(sales, 'B co'))).toBe('b');
  expect(keys(findSales(sales, ' coin'))).toBe('abc');
  expect(keys(findSales(sales, ' b'))).toBe('');
});

it('asks the service only for what narrows the sales', () => {
  expect(toFilterQuery({ marketCapTo: undefined, andFundIds: [] })).toBeUndefined();
  expect(toFilterQuery({ marketCapFrom: 0, andTagIds: ['12', '7'], categoryIds: [] })).toEqual({ marketCapFrom: 0, andTagIds: '12,7' }); // prettier-ignore
});
