import { findPercentChange, type PercentChangeQuestion } from './findPercentChange';

const coin = {
  symbol: 'ETH',
  price: { USD: 150 },
  histPrices: { '30D': { USD: 100 } },
  changePercent: [
    { period: 'YTD', changePercent: 1 },
    { period: 'Y1', changePercent: 2 },
    { period: 'H24', changePercent: -12.345 },
  ],
};

const youngCoin = { changePercent: [{ period: 'YTD', changePercent: 1 }] };

test.each<[string, PercentChangeQuestion, number | string]>([
  ['the coin in itself', { coin, currency: 'ETH', value: 5 }, 0],
  ['a known change', { coin, period: '24H', value: 5.678 }, 5.68],
  ['a blank text that hides it', { coin, period: '24H', value: ' ' }, ' '],
  ['the listed change, as 0 counts as unknown', { coin, period: '24H', value: 0 }, -12.3],
  ['a year', { coin, period: '1Y' }, 2],
  ['the year so far', { coin, period: 'YTD' }, 1],
  ['a longer period, which the list does not have', { coin, period: '2Y' }, 'N/A'],
  ['a year of which only the part so far is known', { coin: youngCoin, period: '1Y' }, 'N/A'],
  ['past prices', { coin, period: '30D' }, 50],
  ['nothing known', { coin, period: '7D' }, 'N/A'],
  ['a plain number in place of the list', { coin: { changePercent: 3 }, period: '24H' }, 'N/A'],
])('%s', (_name, question, change) => {
  expect(findPercentChange(question)).toBe(change);
});
