/** Whether a change may have been saved in spite of this error: no reply came, or the service failed. */
export const isInDoubt = (error: unknown) => error instanceof Error && Number(error.name) >= 500;

/** Loads a list into the store; for the same list it is always the same function. */
type Load = () => Promise<unknown>;

/** The next try is only set once this one has failed, and follows after the pause. */
type Try = { pause: number; next?: ReturnType<typeof setTimeout> };

/** The lists that count as old, with the last try to load them. */
const oldLists = new Map<Load, Try>();

const FIRST_PAUSE_MS = 3000;
const LONGEST_PAUSE_MS = 60_000;

/**
 * Loads a list that a failed change may have changed. Without an answer it is tried again, less and less often: a
 * service that was down must not be met by the requests of all phones at once.
 */
export async function renewUntilAnswered(load: Load, pause = FIRST_PAUSE_MS) {
  clearTimeout(oldLists.get(load)?.next);
  const thisTry: Try = { pause };
  oldLists.set(load, thisTry);
  const isLast = () => oldLists.get(load) === thisTry;
  try {
    await load();
  } catch (error) {
    if (isInDoubt(error)) {
      const tryAgain = () => renewUntilAnswered(load, Math.min(2 * pause, LONGEST_PAUSE_MS));
      if (isLast()) thisTry.next = setTimeout(tryAgain, pause);
      return;
    }
  }
  if (isLast()) oldLists.delete(load);
}

/** Asks for all old lists at once: the service has just saved a change, or the connection is back. */
export function renewOldLists() {
  [...oldLists.keys()].forEach((load) => renewUntilAnswered(load));
}

/**
 * Asks at each step through the app, since somebody may be about to see an old list. One that is on its way isn't asked
 * for twice, and the pauses between tries don't start over.
 */
export function renewWaitingLists() {
  [...oldLists].forEach(([load, { pause, next }]) => next && renewUntilAnswered(load, pause));
}
