import { SessionOverError } from '@/api';
import { isUnanswered } from '@/controllers/failures';

/** A line that was lost for a moment is back by then. */
export const SECOND_TRY_MS = 3000;

const PATIENCE_MS = 10_000;

/** Whoever has waited since `start` for a request that failed is told so: another one might take as long again. */
export const isOutOfPatience = (start: number) => Date.now() - start > PATIENCE_MS;

/**
 * Whether what was asked for at `start` is quietly asked for once more: it got no answer, or one for somebody who has
 * signed out meanwhile. A refusal is an answer.
 */
export const isWorthSecondTry = (error: unknown, start: number) =>
  (isUnanswered(error) || error instanceof SessionOverError) && !isOutOfPatience(start);

/** Asks, and quietly once more for what got no answer, if somebody still waits for it then. */
export async function askTwice<Reply>(ask: () => Promise<Reply>, isWanted: () => boolean) {
  const start = Date.now();
  try {
    return await ask();
  } catch (error) {
    if (!isWorthSecondTry(error, start)) throw error;
    await new Promise((resolve) => setTimeout(resolve, SECOND_TRY_MS));
    if (!isWanted()) throw error;
    return ask();
  }
}
