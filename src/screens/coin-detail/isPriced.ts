import type { TCoinDetail } from '@/core/records';

/** Decides what a coin's page shows of its market: a coin before its first trade has no price, or 0. */
export function isPriced({ price }: TCoinDetail) {
  return typeof price?.USD === 'number' && price.USD > 0;
}
