import type { TRANSACTION_TYPES } from '@/core/enums';
import { dropDust, getPrice } from '@/core/format';
import type {
  TPortfolioManual,
  TCoinListItem,
  TPortfolioManualTransactionBody,
  TPortfolioManualTransactionDetail,
  TTransactionFeeCurrency,
} from '@/core/records';

import { DOLLAR, toQuoteCurrency, type QuoteCurrency } from '../currencies';
import { readNumber, writeNumber, writePrice } from './numberTexts';

/** What a person has entered. Numbers are kept as they were typed. */
export type Inputs = {
  amount: string;
  /** As it was typed, or the exact number behind a proposal. Absent while the market price is proposed. */
  price?: string | number;
  currency: QuoteCurrency;
  /** Undefined until somebody picks one: the present moment counts. */
  date?: Date;
  feeAmount: string;
  feeCurrency: TTransactionFeeCurrency;
  note: string;
  /** The money of a trade comes out of the holdings, or goes into them. */
  movesHoldings: boolean;
  isAirdrop: boolean;
};

/** What the inputs are checked against. */
export type Facts = {
  type: TRANSACTION_TYPES;
  coin: Pick<TCoinListItem, 'key' | 'price'>;
  /** The one that is edited. */
  transaction?: TPortfolioManualTransactionDetail;
  /** Of the portfolio as it was when the form was opened. */
  holdings?: TPortfolioManual['holdings'];
  /** Dollars for one unit of the quote currency; absent until it is known. */
  quotePrice?: number;
  /** Of a trade of another time than now: what the coin and its quote currency cost then, as far as it is known. */
  past?: { coinPrice?: number; quotePrice?: number };
};

/** Ready to be sent. If no date was picked, it gets the moment of sending. */
export type UnsentTransaction = Omit<TPortfolioManualTransactionBody, 'date'> & { date: number | undefined };

export function startInputs(transaction: TPortfolioManualTransactionDetail | undefined): Inputs {
  return {
    amount: transaction ? String(transaction.baseQuantity) : '',
    price: writeStoredPrice(transaction),
    currency: toQuoteCurrency(transaction?.quoteCurrencyKey) ?? DOLLAR,
    date: transaction && new Date(transaction.date),
    feeAmount: transaction ? String(transaction.feeValue) : '',
    feeCurrency: transaction?.feeType ?? 'USD',
    note: transaction?.note ?? '',
    movesHoldings: transaction?.alterHoldings ?? true,
    isAirdrop: transaction?.usdValue === 0,
  };
}

/** Everything that follows from the inputs: what is proposed, what is wrong and what would be saved. */
export function readForm(inputs: Inputs, facts: Facts) {
  const { type, coin } = facts;
  const isTrade = type === 'BUY' || type === 'SELL';
  const marketPrice = priceIn(facts.quotePrice, getPrice(coin) ?? 0);
  const chosenPrice = inputs.price ?? marketPrice ?? '';

  const amount = readNumber(inputs.amount);
  const price = readPrice(chosenPrice, facts.transaction);
  const fee = readNumber(inputs.feeAmount);
  const total = amount * price;

  const { hasHoldingsSwitch, buyMaximum, holdingMaximum } = findLimits(inputs.currency, price, facts);
  const isEnableFromHolding = isTrade && hasHoldingsSwitch && inputs.movesHoldings;
  const maximum = isEnableFromHolding && type === 'BUY' ? buyMaximum : holdingMaximum;
  const isAbove = (most = Infinity) => dropDust(amount) > most;
  const rate = findRate(inputs, facts);
  const worth = isTrade ? findTradeWorth(inputs, total, rate, facts) : findTransferWorth(inputs, facts);
  const paid = worth.quoteQuantity ?? 0;

  return {
    marketPrice,
    datePrice: facts.past?.coinPrice && priceIn(facts.past.quotePrice, facts.past.coinPrice),
    /** Nobody knows what the quote currency was worth: the trade can't be saved. */
    isRateUnknown: isTrade && !rate,
    price: typeof chosenPrice === 'number' ? writePrice(chosenPrice) : chosenPrice,
    /** As it was saved: three coins for 100 still cost 100, though no price of a single coin comes to exactly that. */
    total: Number.isFinite(paid) ? writeTotal(paid, typeof chosenPrice === 'number') : '0',
    hasHoldingsSwitch,
    buyMaximum,
    isAboveBuyMaximum: isAbove(buyMaximum),
    /** The most that can be entered. */
    maximum,
    isAboveMaximum: isAbove(maximum),
    isPriced: price > 0,
    isError:
      !(amount > 0 && price > 0) ||
      Number.isNaN(fee) ||
      isAbove(maximum) ||
      !Number.isFinite(worth.usdValue) ||
      (isTrade && !worth.usdValue),
    data: {
      type,
      baseCurrencyKey: coin.key,
      baseQuantity: amount,
      quoteCurrencyKey: isTrade ? inputs.currency : null,
      ...worth,
      alterHoldings: isEnableFromHolding,
      date: inputs.date?.getTime(),
      feeType: inputs.feeCurrency,
      feeValue: fee,
      note: inputs.note,
    } satisfies UnsentTransaction,
  };
}

/** Beside a proposed price it is rounded as that is. What an amount from "MAX" comes to is exact up to the 13th digit. */
const writeTotal = (total: number, isPriceProposed: boolean) =>
  String(Number(isPriceProposed ? writePrice(total) : total.toPrecision(13)));

function findLimits(currency: QuoteCurrency, price: number, facts: Facts) {
  const { type, coin, transaction, holdings = {}, quotePrice } = facts;
  const coinHeld = holdings[coin.key]?.quantity;
  const quoteHeld = holdings[currency]?.quantity ?? 0;
  const hasMovedQuote = transaction?.alterHoldings === true && transaction.quoteCurrencyKey === currency;

  const canPay = type === 'BUY' && Boolean(quotePrice) && transaction?.alterHoldings !== false;
  // What the edited transaction took from the holdings is available to it again.
  const payable = quoteHeld + (hasMovedQuote ? (transaction.quoteQuantity ?? 0) : 0);
  const buyMaximum = canPay ? dropDust(payable / price) : 0;

  return {
    hasHoldingsSwitch:
      hasMovedQuote || (type === 'BUY' && quoteHeld > 0) || (type === 'SELL' && coinHeld !== undefined),
    buyMaximum: buyMaximum > 0 && Number.isFinite(buyMaximum) ? buyMaximum : undefined,
    holdingMaximum:
      type === 'SELL' || type === 'TRANSFER_OUT'
        ? dropDust((coinHeld ?? 0) + (transaction?.baseQuantity ?? 0))
        : undefined,
  };
}

const priceIn = (quotePrice: number | undefined, dollars: number) =>
  quotePrice ? dollars / quotePrice : undefined;

/** Dollars for one unit of the quote currency at the date of the trade. An edited one keeps its rate with its date. */
function findRate({ currency, date }: Inputs, { transaction, quotePrice, past }: Facts) {
  const { quoteCurrencyKey, quoteQuantity, usdValue } = transaction ?? {};
  const isKept = quoteCurrencyKey === currency && transaction?.date === date?.getTime();
  if (isKept && quoteQuantity && usdValue) return usdValue / quoteQuantity;
  return past ? past.quotePrice : quotePrice;
}

/** What was paid for an edited trade stays until its amount or price is changed. */
function findTradeWorth(inputs: Inputs, total: number, rate = 0, { transaction }: Facts) {
  const isUntouched =
    transaction?.quoteCurrencyKey === inputs.currency &&
    inputs.amount === String(transaction.baseQuantity) &&
    inputs.price === writeStoredPrice(transaction);
  const quoteQuantity = (isUntouched && transaction.quoteQuantity) || total;
  return { quoteQuantity, usdValue: dropDust(quoteQuantity * rate) };
}

/** A worth of 0 marks a gift. */
function findTransferWorth({ amount, isAirdrop }: Inputs, { coin, transaction }: Facts) {
  const quantity = readNumber(amount);
  const usdValue = transaction?.usdValue
    ? transaction.usdValue * (quantity / transaction.baseQuantity)
    : quantity * (getPrice(coin) ?? 0);
  return { quoteQuantity: null, usdValue: isAirdrop ? 0 : usdValue };
}

/** The price shown is rounded. If it is unchanged, the exact one counts: of a very cheap coin people buy millions. */
function readPrice(shown: string | number, transaction: TPortfolioManualTransactionDetail | undefined) {
  if (typeof shown === 'number') return shown;
  const stored = findStoredPrice(transaction);
  return stored && shown === writeNumber(stored) ? stored : readNumber(shown);
}

function writeStoredPrice(transaction: TPortfolioManualTransactionDetail | undefined) {
  const price = findStoredPrice(transaction);
  return price && writeNumber(price);
}

function findStoredPrice(transaction: TPortfolioManualTransactionDetail | undefined) {
  const { quoteCurrencyKey, quoteQuantity, baseQuantity } = transaction ?? {};
  return toQuoteCurrency(quoteCurrencyKey) && quoteQuantity && baseQuantity
    ? quoteQuantity / baseQuantity
    : undefined;
}
