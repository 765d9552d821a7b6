import { markPictureFailed } from './failedPictures';

/** A few screens of rows. */
const MOST_KEPT = 120;

// A browser has a picture at hand for as long as an element holds it.
const kept = new Map<string, HTMLImageElement>();

/** Fetches a picture in the browser, before it is shown or beside it; false when that has been done already. */
export function fetchPicture(uri: string | undefined) {
  if (!uri || kept.has(uri)) return false;
  const image = new Image();
  image.onerror = () => {
    kept.delete(uri);
    markPictureFailed(uri);
  };
  image.src = uri;
  kept.set(uri, image);
  const [oldest] = kept.keys();
  if (oldest && kept.size > MOST_KEPT) kept.delete(oldest);
  return true;
}
