/** Whether what was to be saved may be saved all the same: no answer came, or the service failed at it. */
export const isInDoubt = (error: unknown) => error instanceof Error && Number(error.name) >= 500;

/** Loads a list into the store; for the same list it is always the same function. */
type Load = () => Promise<unknown>;

/** The lists that count as old, with the last try to load them. */
const oldLists = new Map<Load, symbol>();

const PAUSE_MS = 3000;
let nextTry: ReturnType<typeof setTimeout> | undefined;

/** For a list to which a failed change may have done anything: it counts as old until the service has told what there is. */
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

/** Asks again at once: somebody may be about to see an old list, or the line may be back. */
export function renewOldLists() {
  [...oldLists.keys()].forEach(renewUntilAnswered);
}
