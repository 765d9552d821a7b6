/** Late enough for a busy app, and soon enough for who opens what is being prepared. */
const PATIENCE_MS = 3000;

let queue = Promise.resolve();

/**
 * Comes when the app has nothing else to do, to one caller after the other. Lists and animations of phones move beside
 * JavaScript, but a press has to wait for it.
 */
export function whenCalm(): Promise<void> {
  queue = queue.then(
    () => new Promise((resolve) => requestIdleCallback(() => resolve(), { timeout: PATIENCE_MS })),
  );
  return queue;
}
