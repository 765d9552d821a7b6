/** The longest wait of a caller in an app that is never idle: what is being prepared may be opened any moment. */
const PATIENCE_MS = 3000;

let queue = Promise.resolve();

/**
 * Resolves when the app is idle, for one caller after the other. On phones, lists and animations move even while
 * JavaScript is busy, but a press has to wait for it.
 */
export function whenCalm(): Promise<void> {
  queue = queue.then(
    () => new Promise((resolve) => requestIdleCallback(() => resolve(), { timeout: PATIENCE_MS })),
  );
  return queue;
}
