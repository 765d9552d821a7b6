import { findReturn, getTableCellPercentBackgroundColor, tabulateMonths, writeReturn } from './returns';

test.each([
  [100, 105.25, '+5.25%', 'faintGain'],
  [100, 109.996, '+10%', 'mediumGain'],
  [100, 119.96, '+20%', 'strongGain'],
  [100, 250, '+150%', 'strongGain'],
  [100, 90.004, '-10%', 'mediumLoss'],
  [100, 80, '-20%', 'strongLoss'],
  [100, 95, '-5%', 'faintLoss'],
])('from %d to %d it reads %s', (open, close, text, shade) => {
  const change = findReturn(open, close)!;
  expect([writeReturn(change), getTableCellPercentBackgroundColor(change)]).toEqual([text, shade]);
});

test('a change too small to see is 0%, and without a price there is none', () => {
  expect(writeReturn(findReturn(100, 99.997)!)).toBe('0%');
  expect([findReturn(0, 5), findReturn(5, undefined)]).toEqual([undefined, undefined]);
});

test('months become columns when a year has them, in the order of the calendar', () => {
  const prices = { openUSD: 1, closeUSD: 2 };
  const { years, months } = tabulateMonths({
    2023: { months: { 4: prices } },
    2024: {},
    2025: { months: { 12: prices, 3: prices } },
  });
  expect(years.map(({ year }) => year)).toEqual([2025, 2024, 2023]);
  expect(months).toEqual([3, 4, 12]);
});
