import { isUnanswered } from '@/controllers/failures';

/** A line that was lost for a moment is back by then. */
export const SECOND_TRY_MS = 3000;

/** Whoever has waited for so long is told: a second request might take as long again. */
const PATIENCE_MS = 10_000;

/** Whether what was asked for at `start` is quietly asked for once more: it got no answer. A refusal is one. */
export const isWorthSecondTry = (error: unknown, start: number) =>
  isUnanswered(error) && Date.now() - start < PATIENCE_MS;
