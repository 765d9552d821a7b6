import { takeTurn } from '@/browser/components/lists/takeTurn';
import { markPictureFailed } from '@/components/pictures/failedPictures';

/** A few screens of rows. */
const MOST_KEPT = 120;

// A browser has a picture at hand for as long as an element holds it.
const kept = new Map<string, HTMLImageElement>();

function fetchPicture(uri: string) {
  if (kept.has(uri)) return;
  const image = new Image();
  image.onerror = () => {
    kept.delete(uri);
    markPictureFailed(uri);
  };
  image.src = uri;
  kept.set(uri, image);
  const [oldest] = kept.keys();
  if (oldest && kept.size > MOST_KEPT) kept.delete(oldest);
}

/** Where pictures are still to appear. */
const waiting = new Map<HTMLElement, string>();
let isHanging = false;

/**
 * Shows a picture as the background of an element. To ask the browser for one takes a slow phone a third of a frame, so
 * new pictures come after the texts beside them. Returns the function that takes the picture down.
 */
export function hangPicture(place: HTMLElement, uri: string) {
  if (kept.has(uri)) hang(place, uri);
  else {
    waiting.set(place, uri);
    if (!isHanging) takeTurn(hangWaiting);
    isHanging = true;
  }
  return () => {
    waiting.delete(place);
    place.style.backgroundImage = '';
  };
}

function hang(place: HTMLElement, uri: string) {
  fetchPicture(uri);
  place.style.backgroundImage = `url("${CSS.escape(uri)}")`;
  waiting.delete(place);
}

/** Two pictures fit between two frames. */
function hangWaiting() {
  for (const [place, uri] of [...waiting].slice(0, 2)) hang(place, uri);
  isHanging = waiting.size > 0;
  if (isHanging) takeTurn(hangWaiting);
  return 1 as const;
}
