/** A few screens of rows. */
const MOST_KEPT = 120;

// A browser has a picture at hand for as long as an element holds it.
const kept = new Map<string, HTMLImageElement>();

/** Fetches a picture in the browser before it is shown; false when that has been done already. */
export function preloadPicture(uri: string | undefined) {
  if (!uri || kept.has(uri)) return false;
  kept.set(uri, Object.assign(new Image(), { src: uri }));
  const [oldest] = kept.keys();
  if (oldest && kept.size > MOST_KEPT) kept.delete(oldest);
  return true;
}
