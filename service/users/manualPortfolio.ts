import { dropDust } from '@/core/format/rounding';
import type {
  TPortfolioManual,
  TPortfolioManualHolding,
  TPortfolioManualTransaction,
  TPortfolioManualTransactionBody,
} from '@/core/records';

export type SavedTransaction = Omit<TPortfolioManualTransactionBody, 'portfolioId'> & {
  id: number;
  /** The id of the second entry in the list, for the quote currency, when its holding changed too. */
  quoteSideId: number;
};

export type ManualBook = { id: number; name: string; color?: string; transactions: SavedTransaction[] };

type PriceOf = (coinKey: string, time?: number) => number;

/** Coins that come or go. `dollars` is what was paid or received; without it, coins leave at what they had cost. */
type Move = {
  coinKey: string;
  isIncoming: boolean;
  quantity: number;
  dollars?: number;
  /** For coins that leave, in dollars: it is a loss, even when they are only moved to another place. */
  fee?: number;
  /** The part of `dollars` that wasn't paid from another holding. */
  newMoney?: number;
};

type Position = {
  quantity: number;
  invested: number;
  everInvested: number;
  realized: number;
  /** Coins that left before they had come, by the dates that people have noted. */
  owed: Move[];
};

const DAY = 24 * 60 * 60 * 1000;

/** A smaller part of an amount is what rounding leaves behind. */
const DUST = 1e-14;

const isIncoming = (type: SavedTransaction['type']) => type === 'BUY' || type === 'TRANSFER_IN';

/** The sum, without what rounding leaves when the amounts cancel each other out. */
function sum(values: number[]) {
  const total = values.reduce((one, other) => one + other, 0);
  const largest = values.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  return Math.abs(total) <= DUST * largest ? 0 : dropDust(total);
}

/** A transfer is worth the price of its date, unless it was a gift. */
function dollarsOf(transaction: SavedTransaction, priceOf: PriceOf) {
  const { type, date, baseCurrencyKey, baseQuantity, usdValue } = transaction;
  if (type === 'BUY' || type === 'SELL' || usdValue === 0) return usdValue;
  return dropDust(baseQuantity * priceOf(baseCurrencyKey, date)) || usdValue;
}

function feeInDollars({ feeType, feeValue, date }: SavedTransaction, dollars: number, priceOf: PriceOf) {
  if (feeType === 'USD') return feeValue;
  if (feeType === 'PERCENT') return (dollars * feeValue) / 100;
  return feeValue * priceOf({ BTC: 'bitcoin', ETH: 'ethereum', BNB: 'bnb' }[feeType], date);
}

/** The quantity of the quote currency, if the transaction changed its holding too. */
const movedQuote = ({ alterHoldings, quoteCurrencyKey, quoteQuantity }: SavedTransaction) =>
  alterHoldings && quoteCurrencyKey && quoteQuantity
    ? { coinKey: quoteCurrencyKey, quantity: quoteQuantity }
    : undefined;

function movesOf(transaction: SavedTransaction, priceOf: PriceOf): Move[] {
  const { type, baseCurrencyKey, baseQuantity } = transaction;
  const dollars = dollarsOf(transaction, priceOf);
  const fee = feeInDollars(transaction, dollars, priceOf);
  const quote = movedQuote(transaction);
  const base = { coinKey: baseCurrencyKey, quantity: baseQuantity };

  if (isIncoming(type)) {
    const cost = dollars + fee;
    const bought = { ...base, isIncoming: true, dollars: cost, newMoney: quote ? fee : cost };
    return quote ? [bought, { ...quote, isIncoming: false, dollars }] : [bought];
  }
  const sold = { ...base, isIncoming: false, dollars: type === 'SELL' ? dollars : undefined, fee };
  return quote ? [sold, { ...quote, isIncoming: true, dollars, newMoney: 0 }] : [sold];
}

function receive(position: Position, { quantity, dollars = 0 }: Move) {
  position.quantity = sum([position.quantity, quantity]);
  position.invested = sum([position.invested, dollars]);
  position.everInvested = sum([position.everInvested, dollars]);
  for (const move of position.owed.splice(0)) give(position, move);
}

function give(position: Position, move: Move) {
  const rest = sum([position.quantity, -move.quantity]);
  const hasEnough = rest >= 0;
  const given = hasEnough ? move.quantity : position.quantity;
  const part = given / move.quantity;
  if (!hasEnough) {
    const dollars = move.dollars === undefined ? undefined : move.dollars * (1 - part);
    const fee = (move.fee ?? 0) * (1 - part);
    position.owed.push({ ...move, quantity: sum([move.quantity, -given]), dollars, fee });
  }
  if (given === 0) return;

  const isAll = rest <= 0;
  const cost = isAll ? position.invested : position.invested * (given / position.quantity);
  position.quantity = isAll ? 0 : rest;
  position.invested = sum([position.invested, -cost]);
  const received = move.dollars === undefined ? cost : move.dollars * part;
  const gained = sum([received, -cost]);
  position.realized = sum([position.realized, gained, -(move.fee ?? 0) * part]);
}

/** What is held of each coin. The moves must come in the order of their dates. */
class Positions {
  private readonly byCoin = new Map<string, Position>();

  add(move: Move) {
    let position = this.byCoin.get(move.coinKey);
    if (!position) {
      position = { quantity: 0, invested: 0, everInvested: 0, realized: 0, owed: [] };
      this.byCoin.set(move.coinKey, position);
    }
    if (move.isIncoming) receive(position, move);
    else give(position, move);
  }

  get all() {
    return [...this.byCoin];
  }
}

const byDate = (transactions: SavedTransaction[]) => [...transactions].sort((a, b) => a.date - b.date);

const percentOf = (part: number, whole: number) => (whole === 0 ? 0 : (part / whole) * 100);

function toHolding(
  coinKey: string,
  { quantity, invested, everInvested, realized }: Position,
  priceOf: PriceOf,
  now: number,
) {
  const price = priceOf(coinKey);
  const before = priceOf(coinKey, now - DAY);
  const valueUSD = dropDust(quantity * price);
  const unrealized = sum([valueUSD, -invested]);
  const profit = sum([realized, unrealized]);
  return {
    quantity,
    valueUSD,
    coinPrice: { usd: price },
    profit: { usd: profit, percent: percentOf(profit, everInvested) },
    h24Profit: { usd: dropDust(quantity * (price - before)), percent: percentOf(price - before, before) },
    realizedProfit: { usd: realized },
    unrealizedProfit: { usd: unrealized },
    invested,
    avgBuyPrice: quantity && invested / quantity,
  } satisfies TPortfolioManualHolding;
}

/** A transaction that also changed the holding of its quote currency is listed as two, the second linked to it. */
function toListed(transaction: SavedTransaction, priceOf: PriceOf): TPortfolioManualTransaction[] {
  const { id, quoteSideId, type, date, baseCurrencyKey, quoteCurrencyKey, baseQuantity } = transaction;
  const { feeType, feeValue, note } = transaction;
  const cost = dollarsOf(transaction, priceOf);
  const listed: TPortfolioManualTransaction = {
    id,
    type,
    date,
    baseCurrencyKey,
    quoteCurrencyKey,
    baseQuantity,
    priceForOne: cost / baseQuantity,
    cost,
    feeType,
    feeValue,
    note,
    relatedTransaction: null,
  };
  const quote = movedQuote(transaction);
  if (!quote) return [listed];
  return [
    listed,
    {
      ...listed,
      id: quoteSideId,
      type: type === 'BUY' ? 'SELL' : 'BUY',
      baseCurrencyKey: quote.coinKey,
      quoteCurrencyKey: baseCurrencyKey,
      baseQuantity: quote.quantity,
      priceForOne: cost / quote.quantity,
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
  const moves = byDate(transactions).flatMap((transaction) => movesOf(transaction, priceOf));
  const positions = new Positions();
  for (const move of moves) positions.add(move);

  // A coin that was sold whole stays, with what it gained and the transactions that somebody may want to correct.
  const holdings = Object.fromEntries(
    positions.all.map(([coinKey, position]) => [coinKey, toHolding(coinKey, position, priceOf, now)]),
  );
  const realized = sum(positions.all.map(([, position]) => position.realized));
  const unrealized = sum(Object.values(holdings).map(({ unrealizedProfit }) => unrealizedProfit.usd));
  const profit = sum([realized, unrealized]);
  return {
    id,
    name,
    color,
    holdings,
    transactions: transactions.flatMap((transaction) => toListed(transaction, priceOf)),
    totalProfitUSD: profit,
    totalProfitPercent: percentOf(profit, sum(moves.map(({ newMoney = 0 }) => newMoney))),
    totalRealizedProfit: realized,
    totalUnrealizedProfit: unrealized,
    totalInvested: sum(positions.all.map(([, { invested }]) => invested)),
  } satisfies TPortfolioManual;
}

/** What the portfolio was worth at each step, from its first transaction on. */
export function toValueChart(
  book: ManualBook,
  priceOf: PriceOf,
  { from, to, step }: Record<'from' | 'to' | 'step', number>,
) {
  // A later hour of today can be noted, and a phone's clock may be fast. What is held already is drawn all the same.
  const transactions = byDate(book.transactions).map((one) => ({ ...one, date: Math.min(one.date, to - 1) }));
  const [first] = transactions;
  if (!first) return [];
  const positions = new Positions();
  const points: [number, number][] = [];
  let next = 0;

  const add = (time: number) => {
    for (let coming = transactions[next]; coming && coming.date <= time; coming = transactions[++next])
      for (const move of movesOf(coming, priceOf)) positions.add(move);
    const values = positions.all.map(([coinKey, { quantity }]) =>
      quantity ? quantity * priceOf(coinKey, time) : 0,
    );
    points.push([time, sum(values)]);
  };
  for (let time = Math.max(from, first.date); time < to; time += step) add(time);
  add(to);
  return points;
}
