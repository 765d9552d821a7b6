/** How many frames a piece of work takes up: two when the second one has to paint its result. */
export type Frames = 1 | 2;

const waiting: (() => Frames)[] = [];
let isBusy = false;

/**
 * Does a piece of a moving list's work right after a frame, and never two of them together: a slow phone has time
 * for a row, a request or a new page between two frames, but loses a frame where they meet.
 */
export function takeTurn(work: () => Frames) {
  waiting.push(work);
  if (!isBusy) goOnAfter(1);
}

function goOnAfter(frames: number) {
  isBusy = true;
  requestAnimationFrame(() => (frames > 1 ? goOnAfter(frames - 1) : afterFrame.port2.postMessage(null)));
}

// A message comes as soon as the frame is done.
const afterFrame = new MessageChannel();
afterFrame.port1.onmessage = () => {
  const work = waiting.shift();
  isBusy = work !== undefined;
  if (!work) return;

  let frames = 1;
  try {
    frames = work();
  } finally {
    goOnAfter(frames);
  }
};
