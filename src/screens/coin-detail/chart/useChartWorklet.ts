import type { EnumPeriod } from '@/core/enums';

import { lengthOf, LONGEST_DAY } from './chartLabels';
import { writeChartTime } from './writeChartTime';

interface ValueText {
  value: number | string;
  preSymbol?: string;
  /** "K" in it allows thousands. */
  formatSymbols?: readonly string[];
}

// A worklet takes copies of its helpers when it is created, so they stand above it.

/** The zeros after the point, then up to three digits of which the last is no zero. */
function countDecimals(amount: number): number {
  'worklet';
  const zeros = amount.toFixed(20).slice(2).search(/[1-9]/);
  if (amount === 1 || zeros < 0) return 2;
  const digits = amount
    .toFixed(zeros + 3)
    .replace(/^0\.0+/, '')
    .replace(/0+$/, '');
  return zeros + Math.min(digits.length, 3);
}

export function chartWorkletFormatPrice({ value, preSymbol = '$', formatSymbols }: ValueText): string {
  'worklet';
  const amount = Math.abs(Number(value));
  let text;
  if (amount === 0) text = '0.00';
  else if (amount <= 1) text = amount.toFixed(countDecimals(amount));
  else if (amount >= 1e12) text = `${(amount / 1e12).toFixed(1)}T`;
  else if (amount >= 1e9) text = `${(amount / 1e9).toFixed(1)}B`;
  else if (amount >= 1e6) text = `${(amount / 1e6).toFixed(1)}M`;
  else if (amount >= 1000 && formatSymbols?.includes('K')) text = `${(amount / 1000).toFixed(1)}K`;
  else text = amount.toFixed(2);
  return preSymbol + text;
}

/** The room that the longest of these prices needs at the cursor. */
export const widthOfPrices = (prices: readonly number[], digitWidth: number) =>
  digitWidth * Math.max(...prices.map((value) => chartWorkletFormatPrice({ value }).length));

/** The texts at the cursor of a chart. They are written without the JavaScript thread, for every move. */
export function useChartWorklet({
  period,
  lineChartData,
}: {
  period?: EnumPeriod;
  lineChartData: readonly { timestamp: number }[];
}) {
  // The worklets get copies of all that they use: so not the series, only these two facts about it.
  const isOneYear = isWithinOneYear(lineChartData);
  const isOneDay = lineChartData.length > 1 && lengthOf(lineChartData) <= LONGEST_DAY;

  const lineChartWorkletFormatDate = ({ value }: { value: number }) => {
    'worklet';
    return writeChartTime(value, isOneDay ? '24H' : period, isOneYear);
  };
  return { chartWorkletFormatPrice, lineChartWorkletFormatDate };
}

function isWithinOneYear(series: readonly { timestamp: number }[]) {
  const first = series[0];
  const last = series.at(-1);
  if (!first || !last) return false;
  return new Date(first.timestamp).getFullYear() === new Date(last.timestamp).getFullYear();
}
