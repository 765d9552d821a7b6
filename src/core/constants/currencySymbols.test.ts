import { getCurrencySymbol } from '.';

test.each([
  ['USD', '$'],
  ['XBT', 'Ƀ'],
  ['RMB', '￥'],
  ['CNY', '¥'],
  ['USDT', 'USDT'],
  ['usd', 'usd'],
])('%s shows as %s', (code, symbol) => expect(getCurrencySymbol(code)).toBe(symbol));
