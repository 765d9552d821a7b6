/** Whether a change may have been saved in spite of this error: no reply came, or the service failed. */
export const isInDoubt = (error: unknown) => error instanceof Error && Number(error.name) >= 500;

/** Loads a list into the store; for the same list it is always the same function. */
type Load = () => Promise<unknown>;

/** The lists that count as old, with the last try to load them. */
const oldLists = new Map<Load, symbol>();

const PAUSE_MS = 3000;
let nextTry: ReturnType<typeof setTimeout> | undefined;

/** Loads a list that a failed change may have changed. Without an answer it is tried again and again. */
export async function renewUntilAnswered(load: Load) {
  const lastTry = Symbol();
  oldLists.set(load, lastTry);
  try {
    await load();
  } catch (error) {
    if (isInDoubt(error)) {
      clearTimeout(nextTry);
      nextTry = setTimeout(renewOldLists, PAUSE_MS);
      return;
    }
  }
  if (oldLists.get(load) === lastTry) oldLists.delete(load);
}

/** Asks again at once: somebody may be about to see an old list, or the connection may be back. */
export function renewOldLists() {
  [...oldLists.keys()].forEach(renewUntilAnswered);
}
