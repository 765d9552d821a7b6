/** How long nothing may have moved before the app counts as idle: longer than a finger rests between two sweeps. */
const CALM_MS = 1000;
/** Between two pieces of work, for whatever the person does meanwhile. */
const PAUSE_MS = 50;

// Until the first rows are shown the device is busy. That takes about twice as long as getting here did.
let movedAt = performance.now() * 3;
const noteMove = () => {
  movedAt = performance.now();
};
// What a press opens has the device to itself, too.
for (const move of ['pointerdown', 'touchmove', 'wheel', 'scroll']) {
  window.addEventListener(move, noteMove, { capture: true, passive: true });
}

let queue = Promise.resolve();

/**
 * Resolves when nothing moves on the screen, for one caller after the other. Work that nobody waits for would hold up
 * the finger: a browser scrolls, draws and computes in turns.
 */
export function whenCalm(): Promise<void> {
  queue = queue.then(waitForCalm);
  return queue;
}

async function waitForCalm() {
  let rest = PAUSE_MS;
  while (rest > 0) {
    await new Promise((resolve) => setTimeout(resolve, rest));
    rest = movedAt + CALM_MS - performance.now();
  }
}
