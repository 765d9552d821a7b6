import { convertAmounts, readTyping, showAmount, type Amounts } from './convertAmounts';

const BITCOIN = 65_000;
const typedAbove = (text: string): Amounts => ({ texts: [text, '?'], typed: 0 });
const typedBelow = (text: string): Amounts => ({ texts: ['?', text], typed: 1 });

test.each([
  [typedAbove('1'), ['1', '65,000']],
  [typedAbove('1,000.5'), ['1000.5', '65,032,500']],
  [typedAbove(''), ['', '0.00']],
  [typedAbove('.'), ['.', '']],
  [typedAbove('1.2.3'), ['1.2.3', '']],
  [typedAbove('-5'), ['-5', '']],
  [typedBelow('100'), ['0.00154', '100']],
  [typedBelow('0.5'), ['7.69e-6', '0.5']],
])('%j becomes %j', (amounts, texts) => {
  expect(convertAmounts(amounts, [BITCOIN, 1]).texts).toEqual(texts);
});

test('the amount typed last stays when a price changes', () => {
  const amounts = convertAmounts(typedBelow('100'), [BITCOIN, 1]);
  expect(convertAmounts(amounts, [50_000, 1]).texts).toEqual(['0.002', '100']);
});

test.each([
  [undefined, 1],
  [BITCOIN, 0],
])('nothing changes while a price is unknown (%s, %s)', (...rates) => {
  expect(convertAmounts(typedAbove('1'), rates)).toEqual(typedAbove('1'));
});

test.each([
  // Typed or pasted into an empty field.
  ['12abc', '', '12'],
  ['-5 €', '', '5'],
  ['1.2.3', '', '1.23'],
  ['7.69e-6', '', '0.00000769'],
  ['1,234', '', '1234'],
  ['1.500,5', '', '1500.5'],
  ['1.234.567', '', '1234567'],
  ['1 234 567,8 ₽', '', '1234567.8'],
  ['9,99', '', '9.99'],
  ['₹12,34,567.8', '', '1234567.8'],
  // Pasted over another amount.
  ['0,125 BTC', '3456', '0.125'],
  ['12,5', '1', '12.5'],
  ['1,234.56', '1234.56', '1234.56'],
  ['1,234', '7.5', '1234'],
  ['$1,234,567.8', '65000', '1234567.8'],
  // Typed or taken away by a key, also faster than the field could take its point.
  ['1,', '1', '1.'],
  ['1,234', '1.23', '1.234'],
  ['1,234', '1.2345', '1.234'],
  ['1,234', '1234', '1.234'],
  ['1234,567', '1234567', '1234.567'],
  [',234', '1234', '234'],
  ['1,2345', '1234', '12345'],
  ['1500.5,', '1500.5', '1500.5'],
  ['1.234.', '1.234', '1.234'],
])('"%s" in place of "%s" is read as "%s"', (typed, before, text) =>
  expect(readTyping(typed, before)).toBe(text),
);

test.each([
  ['', ''],
  ['12.', '12.'],
  ['.', '0.'],
  ['.5', '0.5'],
  ['1234567', '1,234,567'],
  ['0012345.10', '12,345.10'],
  ['000', '0'],
  ['5e-7', '0.0000005'],
  ['7.69e-6', '7.69e-6'],
  ['1.2.3', '1.2.3'],
  ['abc', 'abc'],
])('"%s" is shown as "%s"', (text, shown) => expect(showAmount(text)).toBe(shown));
