/** How many frames a piece of work takes up: two when the second one has to paint its result. */
export type Frames = 1 | 2;

/** On phones the scrolling doesn't wait for this thread, so no work has to wait for the scrolling. */
export function takeTurn(work: () => Frames) {
  work();
}
