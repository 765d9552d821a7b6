import type { TPortfolioManualHolding, TPortfolioManualTransactionDetail } from '@/core/records';

import { readForm, startInputs, type Facts, type Inputs } from './readForm';

const coin = { key: 'solana', name: 'Solana', symbol: 'SOL', price: { USD: 2.5 } };
const holding = (quantity: number): TPortfolioManualHolding => ({
  quantity,
  valueUSD: 0,
  invested: 0,
  avgBuyPrice: 0,
});

/** Four coins for 500 USDT out of the holdings, when a USDT was worth 1.1 dollars. */
const purchase: TPortfolioManualTransactionDetail = {
  id: 7,
  type: 'BUY',
  date: new Date(2021, 0, 2).getTime(),
  baseCurrencyKey: 'solana',
  quoteCurrencyKey: 'tether',
  baseQuantity: 4,
  quoteQuantity: 500,
  usdValue: 550,
  alterHoldings: true,
  feeType: 'PERCENT',
  feeValue: 0.5,
  note: 'first',
};

const read = (inputs: Partial<Inputs>, facts: Partial<Facts> = {}) =>
  readForm({ ...startInputs(facts.transaction), ...inputs }, { type: 'BUY', coin, quotePrice: 1, ...facts });

test('a new purchase starts at the market price, in whatever it is paid with', () => {
  expect(read({})).toMatchObject({ price: '2.50', total: '0', isError: true });
  expect(read({ amount: '4' })).toMatchObject({
    total: '10',
    isError: false,
    data: { baseQuantity: 4, quoteQuantity: 10, usdValue: 10, feeValue: 0, alterHoldings: false },
  });
  const inTether = read({ amount: '4', currency: 'tether' }, { quotePrice: 1.25 });
  expect(inTether).toMatchObject({ price: '2.00', data: { quoteQuantity: 8, usdValue: 10 } });
  expect(read({}, { coin: { ...coin, price: { USD: 1_234_567 } } }).price).toBe('1234567');
});

test('a proposed price is shown rounded and saved exactly, until somebody types one', () => {
  const meme = { coin: { ...coin, price: { USD: 0.000012154 } } };
  const offered = read({ amount: '1000000000' }, meme);
  expect(offered.price).not.toContain('12154');
  expect(offered.data.usdValue).toBeCloseTo(12_154, 6);
  expect(read({ amount: '1000000000', price: offered.price }, meme).data.usdValue).not.toBeCloseTo(12_154, 0);
});

test('a total is shown like the price beside it, also of all that the holdings can pay, and saved exactly', () => {
  const exact = { coin: { ...coin, price: { USD: 2.735579 } }, holdings: { tether: holding(1000) } };
  const bought = read({ amount: '130' }, exact);
  expect(bought).toMatchObject({ total: '355.63', data: { quoteQuantity: expect.closeTo(355.62527, 9) } });
  for (const price of [undefined, '3']) {
    const amount = String(read({ currency: 'tether', price }, exact).maximum);
    expect(read({ currency: 'tether', price, amount }, exact).total).toBe('1000');
  }
  expect(read({ amount: '3', price: '1.23456' }, exact).total).toBe('3.70368');
});

test('nothing is proposed before the price of the currency is known, and nothing is saved as worthless', () => {
  const unknown = { quotePrice: undefined };
  expect(read({ amount: '4', currency: 'bitcoin' }, unknown)).toMatchObject({ price: '', isError: true });
  const typed = { amount: '4', currency: 'bitcoin', price: '0.1' } as const;
  expect(read(typed, unknown)).toMatchObject({ isRateUnknown: true, isError: true });
});

test('a trade of another day is worth what its currency was worth then', () => {
  const date = new Date(2021, 0, 6);
  const trade = { amount: '10', currency: 'bitcoin', price: '0.02', date } as const;
  const past = { coinPrice: 300, quotePrice: 15_000 };
  expect(read(trade, { quotePrice: 100_000, past })).toMatchObject({
    datePrice: 0.02,
    data: { quoteQuantity: 0.2, usdValue: 3000 },
  });
  expect(read(trade, { quotePrice: 100_000, past: {} })).toMatchObject({
    isRateUnknown: true,
    isError: true,
  });
  const moved = read({ date }, { transaction: purchase, past: { quotePrice: 2 } });
  expect(moved.data).toMatchObject({ quoteQuantity: 500, usdValue: 1000 });
});

test.each([
  ['1.5', false],
  ['1e-3', false],
  ['1.5.2', true],
  ['1e999', true],
  ['0x10', true],
  ['', true],
  ['0', true],
  ['-1', true],
  // A number still, but not what it costs.
  ['1e308', true],
])('the amount "%s" is refused: %s', (amount, isError) => {
  expect(read({ amount }).isError).toBe(isError);
});

test('money in the holdings limits what is bought with it', () => {
  const holdings = { tether: holding(1000) };
  const buy = (inputs: Partial<Inputs>, facts: Partial<Facts> = {}) =>
    read({ currency: 'tether', price: '250', ...inputs }, { holdings, ...facts });
  expect(buy({ amount: '4' })).toMatchObject({ maximum: 4, isError: false, data: { alterHoldings: true } });
  expect(buy({ amount: '5' })).toMatchObject({ maximum: 4, isAboveMaximum: true, isError: true });
  expect(buy({ amount: '5', movesHoldings: false })).toMatchObject({ maximum: undefined, isError: false });
  // A price that is being typed bounds nothing.
  for (const price of ['', '0', '2.5.']) expect(buy({ price }).maximum).toBeUndefined();

  expect(buy({ amount: '4' }, { transaction: purchase }).maximum).toBe(6);
  expect(buy({ amount: '4' }, { transaction: purchase, holdings: {} }).maximum).toBe(2);
  expect(buy({ currency: 'usdcoin' }, { transaction: purchase })).toMatchObject({ hasHoldingsSwitch: false });
});

test('no more is sold or moved out than there is, with what the edited sale took', () => {
  const sell = { type: 'SELL', holdings: { solana: holding(3) } } as const;
  expect(read({ amount: '3.5' }, sell)).toMatchObject({ maximum: 3, isAboveMaximum: true, isError: true });
  const sale = { ...purchase, type: 'SELL', baseQuantity: 2 } as const;
  expect(read({ amount: '5' }, { ...sell, transaction: sale })).toMatchObject({ maximum: 5, isError: false });
  expect(read({}, { type: 'SELL', holdings: {}, transaction: sale })).toMatchObject({ isError: false });
  expect(read({ amount: '1' }, { type: 'TRANSFER_OUT' })).toMatchObject({ maximum: 0, isError: true });

  const dusty = { type: 'SELL', holdings: { solana: holding(0.1 + 0.2) } } as const;
  expect(read({ amount: '0.3' }, dusty)).toMatchObject({ maximum: 0.3, isError: false });
});

test('an edited trade keeps what nobody changed, and the rate of its currency', () => {
  const { id, ...stored } = purchase;
  const facts = { transaction: purchase, quotePrice: 0.9 };
  expect(id && read({}, facts)).toMatchObject({ price: '125', data: stored });
  expect(read({ note: 'new' }, facts).data).toEqual({ ...stored, note: 'new' });
  expect(read({ amount: '8' }, facts).data).toMatchObject({ quoteQuantity: 1000, usdValue: 1100 });
  const third = { ...purchase, baseQuantity: 3, quoteQuantity: 100 };
  expect(read({}, { transaction: third })).toMatchObject({ total: '100', data: { quoteQuantity: 100 } });
  const eleven = { ...purchase, baseQuantity: 11, quoteQuantity: 170 };
  expect(read({ amount: '22' }, { transaction: eleven }).total).toBe('340');
});

test('a transfer is worth its coins, a gift nothing, and a coin without a price stays', () => {
  const transfer = { type: 'TRANSFER_IN' } as const;
  const body = { quoteCurrencyKey: null, quoteQuantity: null, alterHoldings: false };
  expect(read({ amount: '4' }, transfer).data).toMatchObject({ ...body, usdValue: 10 });
  expect(read({ amount: '4', isAirdrop: true }, transfer).data).toMatchObject({ ...body, usdValue: 0 });
  const unpriced = { ...transfer, coin: { ...coin, price: {} } };
  expect(read({ amount: '4' }, unpriced)).toMatchObject({ isPriced: false, isError: true });
});
