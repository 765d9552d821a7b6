import { formatPrice, NOT_AVAILABLE } from '@/core/format';
import type { TFundAvgRoundRaise } from '@/core/records';

const write = (dollars: number) => formatPrice(dollars, { withLetters: true });

/** "<$1.00M", "$1.00M - 5.00M" or ">$5.00M" */
export function writeRaiseRange({ raiseFrom, raiseTo }: Partial<TFundAvgRoundRaise> = {}) {
  const hasEnd = typeof raiseTo === 'number';
  if (raiseFrom) return hasEnd ? `$${write(raiseFrom)} - ${write(raiseTo)}` : `>$${write(raiseFrom)}`;
  return hasEnd ? `<$${write(raiseTo)}` : NOT_AVAILABLE;
}
