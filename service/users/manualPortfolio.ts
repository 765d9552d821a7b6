import type {
  TPortfolioManual,
  TPortfolioManualHolding,
  TPortfolioManualTransaction,
  TPortfolioManualTransactionBody,
} from '@/core/records';

export type SavedTransaction = Omit<TPortfolioManualTransactionBody, 'portfolioId'> & {
  id: number;
  /** The listed transaction of the quote currency, when its holding moved along. */
  quoteSideId: number;
};

export type ManualBook = { id: number; name: string; color?: string; transactions: SavedTransaction[] };

export type PriceOf = (coinKey: string, time?: number) => number;

type Position = { quantity: number; invested: number; everInvested: number; realized: number };

/** `dollars` is what was paid or received; without it the coins leave at what they cost. */
type Move = { coinKey: string; quantity: number; dollars?: number };

const DAY = 24 * 60 * 60 * 1000;

/** Less than this is what rounding leaves behind. */
const NOTHING = 1e-12;

const isIncoming = (type: SavedTransaction['type']) => type === 'BUY' || type === 'TRANSFER_IN';

function feeInDollars({ feeType, feeValue, usdValue, date }: SavedTransaction, priceOf: PriceOf) {
  if (feeType === 'USD') return feeValue;
  if (feeType === 'PERCENT') return (usdValue * feeValue) / 100;
  return feeValue * priceOf({ BTC: 'bitcoin', ETH: 'ethereum', BNB: 'bnb' }[feeType], date);
}

const movesQuote = ({ alterHoldings, quoteCurrencyKey, quoteQuantity }: SavedTransaction) =>
  alterHoldings && quoteCurrencyKey !== null && quoteQuantity !== null;

function movesOf(transaction: SavedTransaction, priceOf: PriceOf): Move[] {
  const { type, baseCurrencyKey, baseQuantity, quoteCurrencyKey, quoteQuantity, usdValue } = transaction;
  const fee = feeInDollars(transaction, priceOf);
  const base: Move = isIncoming(type)
    ? { coinKey: baseCurrencyKey, quantity: baseQuantity, dollars: usdValue + fee }
    : {
        coinKey: baseCurrencyKey,
        quantity: -baseQuantity,
        dollars: type === 'SELL' ? usdValue - fee : undefined,
      };
  if (!movesQuote(transaction)) return [base];
  const quantity = (quoteQuantity ?? 0) * (isIncoming(type) ? -1 : 1);
  return [base, { coinKey: quoteCurrencyKey ?? '', quantity, dollars: usdValue }];
}

function apply(position: Position, { quantity, dollars }: Move) {
  if (quantity >= 0) {
    position.quantity += quantity;
    position.invested += dollars ?? 0;
    position.everInvested += dollars ?? 0;
    return;
  }
  const part = position.quantity > 0 ? Math.min(1, -quantity / position.quantity) : 0;
  const cost = position.invested * part;
  position.quantity -= position.quantity * part;
  position.invested -= cost;
  if (dollars !== undefined) position.realized += dollars - cost;
}

function positionsOf(transactions: SavedTransaction[], priceOf: PriceOf) {
  const positions = new Map<string, Position>();
  for (const transaction of [...transactions].sort((a, b) => a.date - b.date)) {
    for (const move of movesOf(transaction, priceOf)) {
      const position = positions.get(move.coinKey) ?? {
        quantity: 0,
        invested: 0,
        everInvested: 0,
        realized: 0,
      };
      positions.set(move.coinKey, position);
      apply(position, move);
    }
  }
  return positions;
}

const percentOf = (part: number, whole: number) => (whole === 0 ? 0 : (part / whole) * 100);

function toHolding(
  coinKey: string,
  { quantity, invested, everInvested, realized }: Position,
  priceOf: PriceOf,
  now: number,
) {
  const price = priceOf(coinKey);
  const before = priceOf(coinKey, now - DAY);
  const valueUSD = quantity * price;
  const unrealized = valueUSD - invested;
  const profit = realized + unrealized;
  return {
    quantity,
    valueUSD,
    coinPrice: { usd: price },
    profit: { usd: profit, percent: percentOf(profit, everInvested) },
    h24Profit: { usd: quantity * (price - before), percent: percentOf(price - before, before) },
    realizedProfit: { usd: realized },
    unrealizedProfit: { usd: unrealized },
    invested,
    avgBuyPrice: invested / quantity,
  } satisfies TPortfolioManualHolding;
}

/** A transaction that moved its quote currency too is listed as two, the second one linked to the first. */
function toListed(transaction: SavedTransaction): TPortfolioManualTransaction[] {
  const {
    id,
    quoteSideId,
    type,
    date,
    baseCurrencyKey,
    quoteCurrencyKey,
    baseQuantity,
    quoteQuantity,
    usdValue,
  } = transaction;
  const { feeType, feeValue, note } = transaction;
  const listed: TPortfolioManualTransaction = {
    id,
    type,
    date,
    baseCurrencyKey,
    quoteCurrencyKey,
    baseQuantity,
    priceForOne: usdValue / baseQuantity,
    cost: usdValue,
    feeType,
    feeValue,
    note,
    relatedTransaction: null,
  };
  if (!movesQuote(transaction) || !quoteCurrencyKey || !quoteQuantity) return [listed];
  return [
    listed,
    {
      ...listed,
      id: quoteSideId,
      type: type === 'BUY' ? 'SELL' : 'BUY',
      baseCurrencyKey: quoteCurrencyKey,
      quoteCurrencyKey: baseCurrencyKey,
      baseQuantity: quoteQuantity,
      priceForOne: usdValue / quoteQuantity,
      feeValue: 0,
      relatedTransaction: id,
    },
  ];
}

/** Works out every figure of a portfolio from its transactions, by the average cost of what is held. */
export function toManualPortfolio(
  { id, name, color, transactions }: ManualBook,
  priceOf: PriceOf,
  now = Date.now(),
) {
  const positions = [...positionsOf(transactions, priceOf)];
  const held = positions.filter(([, { quantity }]) => quantity > NOTHING);
  const holdings = Object.fromEntries(
    held.map(([coinKey, position]) => [coinKey, toHolding(coinKey, position, priceOf, now)]),
  );
  const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);
  const realized = sum(positions.map(([, position]) => position.realized));
  const unrealized = sum(Object.values(holdings).map(({ unrealizedProfit }) => unrealizedProfit.usd));
  return {
    id,
    name,
    color,
    holdings,
    transactions: transactions.flatMap(toListed),
    totalProfitUSD: realized + unrealized,
    totalProfitPercent: percentOf(
      realized + unrealized,
      sum(positions.map(([, { everInvested }]) => everInvested)),
    ),
    totalRealizedProfit: realized,
    totalUnrealizedProfit: unrealized,
    totalInvested: sum(held.map(([, { invested }]) => invested)),
  } satisfies TPortfolioManual;
}

/** What the portfolio was worth at each step, from its first transaction on. */
export function toValueChart(
  { transactions }: ManualBook,
  priceOf: PriceOf,
  { from, to, step }: Record<'from' | 'to' | 'step', number>,
) {
  if (transactions.length === 0) return [];
  const start = Math.max(from, Math.min(...transactions.map(({ date }) => date)));
  const points: [number, number][] = [];
  const add = (time: number) => {
    const soFar = transactions.filter(({ date }) => date <= time);
    const value = [...positionsOf(soFar, priceOf)].reduce(
      (total, [coinKey, { quantity }]) => total + quantity * priceOf(coinKey, time),
      0,
    );
    points.push([time, value]);
  };
  for (let time = start; time < to; time += step) add(time);
  add(to);
  return points;
}
