import { type SavedTransaction, toManualPortfolio, toValueChart } from './manualPortfolio';

const DAY = 24 * 60 * 60 * 1000;

/** A coin that is worth 300 now and was worth 200 a day ago; everything else is a dollar. */
const priceOf = (coinKey: string, time = 10 * DAY) =>
  coinKey === 'coin' ? (time >= 10 * DAY ? 300 : 200) : 1;

const buy: SavedTransaction = {
  id: 1,
  quoteSideId: 2,
  type: 'BUY',
  date: DAY,
  baseCurrencyKey: 'coin',
  baseQuantity: 4,
  quoteCurrencyKey: 'tether',
  quoteQuantity: 400,
  feeType: 'PERCENT',
  feeValue: 10,
  alterHoldings: false,
  usdValue: 400,
};

const sell: SavedTransaction = {
  ...buy,
  id: 3,
  quoteSideId: 4,
  type: 'SELL',
  date: 2 * DAY,
  baseQuantity: 1,
  quoteQuantity: 250,
  feeType: 'USD',
  feeValue: 0,
  alterHoldings: true,
  usdValue: 250,
};

test('profits follow from the average cost, fees included', () => {
  const portfolio = toManualPortfolio({ id: 1, name: 'P', transactions: [sell, buy] }, priceOf, 10 * DAY);
  expect(portfolio.holdings).toMatchObject({
    coin: {
      quantity: 3,
      valueUSD: 900,
      invested: 330,
      avgBuyPrice: 110,
      realizedProfit: { usd: 140 },
      unrealizedProfit: { usd: 570 },
      h24Profit: { usd: 300, percent: 50 },
    },
    tether: { quantity: 250, valueUSD: 250, profit: { usd: 0 } },
  });
  expect(portfolio).toMatchObject({ totalProfitUSD: 710, totalInvested: 580, totalRealizedProfit: 140 });
});

test('a sale into held money is listed with its other side, linked to it', () => {
  const { transactions } = toManualPortfolio({ id: 1, name: 'P', transactions: [sell] }, priceOf, 10 * DAY);
  expect(transactions).toMatchObject([
    { id: 3, type: 'SELL', relatedTransaction: null },
    { id: 4, type: 'BUY', baseCurrencyKey: 'tether', baseQuantity: 250, relatedTransaction: 3 },
  ]);
});

test('a coin that was sold whole stays with what it gained, and its value chart shows when', () => {
  const whole = { ...sell, baseQuantity: 4, usdValue: 800, alterHoldings: false };
  const book = { id: 1, name: 'P', transactions: [buy, whole] };
  expect(toManualPortfolio(book, priceOf, 10 * DAY).holdings).toMatchObject({
    coin: { quantity: 0, valueUSD: 0, invested: 0, avgBuyPrice: 0, profit: { usd: 360 } },
  });
  expect(toValueChart(book, priceOf, { from: 0, to: 3 * DAY, step: DAY })).toEqual([
    [DAY, 800],
    [2 * DAY, 0],
    [3 * DAY, 0],
  ]);
});

test('what is dated later than now is held already, and drawn', () => {
  const book = { id: 1, name: 'P', transactions: [{ ...buy, date: 4 * DAY }] };
  const points = toValueChart(book, priceOf, { from: 0, to: 3 * DAY, step: DAY });
  expect(points.map(([, value]) => value)).toEqual([800, 800]);
});

test('what was noted before its purchase is settled with it, and money that is not there makes no profit', () => {
  const early = { ...sell, date: 0, alterHoldings: false };
  const paid = { ...buy, id: 5, quoteSideId: 6, feeValue: 0, alterHoldings: true };
  const portfolio = toManualPortfolio({ id: 1, name: 'P', transactions: [paid, early] }, priceOf, 10 * DAY);
  expect(portfolio.holdings).toMatchObject({
    coin: { quantity: 3, invested: 300, realizedProfit: { usd: 150 } },
  });
  expect(portfolio).toMatchObject({ totalRealizedProfit: 150, totalProfitUSD: 750 });
});

test('decimals add up as they do on paper, and a whole sale leaves no dust', () => {
  const small = { ...buy, feeValue: 0, alterHoldings: false };
  const transactions = [
    { ...small, baseQuantity: 0.1, usdValue: 0.615 },
    { ...small, baseQuantity: 0.2, usdValue: 0.39 },
  ];
  const holding = toManualPortfolio({ id: 1, name: 'P', transactions }, priceOf, 10 * DAY).holdings.coin;
  expect(holding).toMatchObject({ quantity: 0.3, invested: 1.005, valueUSD: 90 });

  const sold = [...transactions, { ...sell, baseQuantity: 0.3, alterHoldings: false }];
  const rest = toManualPortfolio({ id: 1, name: 'P', transactions: sold }, priceOf, 10 * DAY).holdings.coin;
  expect(rest).toMatchObject({ quantity: 0, invested: 0 });
});

test('nothing is gained or lost by paying with dollars', () => {
  const dollars = { baseCurrencyKey: 'united-states-dollar', baseQuantity: 70, usdValue: 70 };
  const paid = { quoteCurrencyKey: 'united-states-dollar', quoteQuantity: 29, usdValue: 29 };
  const transactions: SavedTransaction[] = [
    { ...buy, ...dollars, type: 'TRANSFER_IN', date: 0, feeValue: 0 },
    { ...buy, ...paid, feeValue: 0, alterHoldings: true },
  ];
  const portfolio = toManualPortfolio({ id: 1, name: 'P', transactions }, priceOf, 10 * DAY);
  expect(portfolio.totalRealizedProfit).toBe(0);
});

test('a transfer costs the price of its date and its fee, a gift nothing; money that only moved is not invested twice', () => {
  const transfer = { ...buy, type: 'TRANSFER_IN', baseQuantity: 1, feeValue: 0, usdValue: 300 } as const;
  const figuresOf = (transactions: SavedTransaction[]) =>
    toManualPortfolio({ id: 1, name: 'P', transactions }, priceOf, 10 * DAY);
  expect(figuresOf([transfer])).toMatchObject({ totalInvested: 200, totalProfitPercent: 50 });
  expect(figuresOf([{ ...transfer, usdValue: 0 }])).toMatchObject({ totalInvested: 0, totalProfitUSD: 300 });

  const moved = { ...transfer, type: 'TRANSFER_OUT', date: 2 * DAY, feeValue: 5, feeType: 'USD' } as const;
  expect(figuresOf([transfer, moved])).toMatchObject({ totalInvested: 0, totalProfitUSD: -5 });

  const whole = { ...sell, baseQuantity: 4, usdValue: 800, quoteQuantity: 800 };
  expect(figuresOf([{ ...buy, feeValue: 0 }, whole])).toMatchObject({ totalProfitPercent: 100 });
});
