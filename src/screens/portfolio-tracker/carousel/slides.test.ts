import { getCarouselGradientColor } from './carouselColors';
import { buildSlides, findBalanceChange } from './slides';

const info = (balanceUSD: number, USD: number) => ({
  balanceUSD,
  balanceChange: { '24H': { USD, percent: 77 } },
});

test.each([
  [105, 5, 5],
  [90, -10, -10],
  [5, 5, 0],
])('%d dollars after a change of %d changed by %d percent', (balance, change, percent) => {
  expect(findBalanceChange(info(balance, change), '24H')).toEqual({ USD: change, percent });
  expect(findBalanceChange(info(balance, change), '1Y')).toEqual({ USD: 0, percent: 0 });
});

test('the total stands first, with the changes of all wallets', () => {
  const balance = { totalBalanceUSD: 300, wallets: {}, walletsInfo: { a: info(110, 10), b: info(220, 20) } };
  const [total, ...wallets] = buildSlides(balance, [{ address: 'b' }, { address: 'new' }]);
  expect(total?.balanceUSD).toBe(300);
  expect(findBalanceChange(total?.walletInfo, '24H')).toEqual({ USD: 30, percent: 10 });
  expect(wallets).toMatchObject([
    { walletAddress: 'b', balanceUSD: 220 },
    { walletAddress: 'new', balanceUSD: 0 },
  ]);
  expect(buildSlides(undefined)).toMatchObject([{ balanceUSD: 0 }]);
});

test('the total has a colour of its own, and those of the wallets repeat every ten', () => {
  const [total, ...wallets] = Array.from({ length: 21 }, (_, index) => getCarouselGradientColor(index, true));
  expect(wallets).not.toContain(total);
  expect(new Set(wallets).size).toBe(9);
  expect(wallets.slice(10)).toEqual(wallets.slice(0, 10));
  expect(getCarouselGradientColor(1, false)).not.toEqual(wallets[0]);
});
