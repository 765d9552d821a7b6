import { Hono } from 'hono';

import { TRANSACTION_TYPES } from '@/core/enums';

import { type Account, nextId } from '../users/accounts';
import { coinRecords, priceOf } from '../users/coinPrices';
import {
  type ManualBook,
  type SavedTransaction,
  toManualPortfolio,
  toValueChart,
} from '../users/manualPortfolio';
import {
  type Body,
  failure,
  findById,
  numberOf,
  oneOf,
  readBody,
  remove,
  signedIn,
  textOf,
} from './requests';

const NAME_LENGTH = 24;
const MINUTE = 60_000;

/** Width of a step of the value chart, by the name of the interval. */
const steps = { '15m': 15 * MINUTE, '1h': 60 * MINUTE, '1d': 1440 * MINUTE, '7d': 7 * 1440 * MINUTE };

const isStep = (name: string): name is keyof typeof steps => Object.hasOwn(steps, name);

const figures = (book: ManualBook) => toManualPortfolio(book, priceOf);

function transactionOf(body: Body): Omit<SavedTransaction, 'id' | 'quoteSideId'> {
  const type = oneOf(body, 'type', Object.values(TRANSACTION_TYPES));
  const isTrade = type === 'BUY' || type === 'SELL';
  const baseQuantity = numberOf(body, 'baseQuantity');
  if (baseQuantity <= 0) throw failure(400, 'The amount must be above 0');
  return {
    type,
    date: numberOf(body, 'date'),
    baseCurrencyKey: textOf(body, 'baseCurrencyKey'),
    baseQuantity,
    quoteCurrencyKey: isTrade ? textOf(body, 'quoteCurrencyKey') : null,
    quoteQuantity: isTrade ? numberOf(body, 'quoteQuantity') : null,
    feeType: oneOf(body, 'feeType', ['USD', 'PERCENT', 'BTC', 'ETH', 'BNB']),
    feeValue: numberOf(body, 'feeValue'),
    note: typeof body.note === 'string' ? body.note : undefined,
    alterHoldings: body.alterHoldings === true,
    usdValue: numberOf(body, 'usdValue'),
  };
}

/** Some transactions are listed as two sides: the id of either one finds the whole. */
function findTransaction({ manuals }: Account, id: string) {
  for (const book of manuals) {
    const transaction = book.transactions.find(
      (one) => String(one.id) === id || String(one.quoteSideId) === id,
    );
    if (transaction) return { book, transaction };
  }
  throw failure(404, 'Transaction not found');
}

export const manualPortfolioRoutes = new Hono()
  .get('/v0/manual-portfolio', signedIn, (c) => c.json(c.get('account').manuals.map(figures)))
  .post('/v0/manual-portfolio', signedIn, async (c) => {
    const body = await readBody(c.req);
    const book: ManualBook = {
      id: nextId(),
      name: textOf(body, 'name', NAME_LENGTH),
      color: textOf(body, 'color', 9),
      transactions: [],
    };
    c.get('account').manuals.push(book);
    return c.json(figures(book), 201);
  })
  .put('/v0/manual-portfolio', signedIn, async (c) => {
    const body = await readBody(c.req);
    const book = findById(c.get('account').manuals, body.portfolioId, 'Portfolio');
    book.name = textOf(body, 'name', NAME_LENGTH);
    book.color = textOf(body, 'color', 9);
    return c.json(figures(book));
  })
  .get('/v0/manual-portfolio/coins', signedIn, (c) => {
    const book = findById(c.get('account').manuals, c.req.query('portfolioId'), 'Portfolio');
    const keys = book.transactions.flatMap(({ baseCurrencyKey, quoteCurrencyKey }) => [
      baseCurrencyKey,
      ...(quoteCurrencyKey ? [quoteCurrencyKey] : []),
    ]);
    return c.json({ data: coinRecords(keys) });
  })
  .get('/v0/manual-portfolio/chart', signedIn, (c) => {
    const { portfolioId, fromTs, interval = '' } = c.req.query();
    const book = findById(c.get('account').manuals, portfolioId, 'Portfolio');
    if (!isStep(interval)) throw failure(400, 'The interval is not known');
    const to = Date.now();
    // However early a transaction is dated, the chart stays within a thousand steps.
    const from = Math.max(Number(fromTs) || 0, to - 1000 * steps[interval]);
    return c.json(toValueChart(book, priceOf, { from, to, step: steps[interval] }));
  })
  .get('/v0/manual-portfolio/transactions/:id', signedIn, (c) => {
    const { quoteSideId: _, ...transaction } = findTransaction(
      c.get('account'),
      c.req.param('id'),
    ).transaction;
    return c.json(transaction);
  })
  .post('/v0/manual-portfolio/transactions', signedIn, async (c) => {
    const body = await readBody(c.req);
    const book = findById(c.get('account').manuals, body.portfolioId, 'Portfolio');
    book.transactions.push({ ...transactionOf(body), id: nextId(), quoteSideId: nextId() });
    return c.json(figures(book), 201);
  })
  .put('/v0/manual-portfolio/transactions/:id', signedIn, async (c) => {
    const { book, transaction } = findTransaction(c.get('account'), c.req.param('id'));
    Object.assign(transaction, transactionOf(await readBody(c.req)));
    return c.json(figures(book));
  })
  .delete('/v0/manual-portfolio/transactions/:id', signedIn, (c) => {
    const { book, transaction } = findTransaction(c.get('account'), c.req.param('id'));
    remove(book.transactions, transaction);
    return c.json(figures(book));
  })
  .delete('/v0/manual-portfolio/:id', signedIn, (c) => {
    const { manuals } = c.get('account');
    remove(manuals, findById(manuals, c.req.param('id'), 'Portfolio'));
    return c.json({ success: true });
  })
  .delete('/v0/manual-portfolio/:id/:coinKey', signedIn, (c) => {
    const book = findById(c.get('account').manuals, c.req.param('id'), 'Portfolio');
    const coinKey = c.req.param('coinKey');
    // What other coins were paid with, or sold for, stays noted in them.
    book.transactions = book.transactions
      .filter(({ baseCurrencyKey }) => baseCurrencyKey !== coinKey)
      .map((transaction) =>
        transaction.quoteCurrencyKey === coinKey ? { ...transaction, alterHoldings: false } : transaction,
      );
    return c.json(figures(book));
  });
