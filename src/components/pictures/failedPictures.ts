import { useSyncExternalStore } from 'react';

// Kept by address and not by element: a recycled row shows many pictures, and one of them may be missing.
const failed = new Set<string>();
/** How often each has been asked for again. */
const tries = new Map<string, number>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

const tell = () => listeners.forEach((listener) => listener());

export function markPictureFailed(uri: string) {
  failed.add(uri);
  tell();
}

/** Lets every picture that failed try again. */
export function retryFailedPictures() {
  if (!failed.size) return;
  for (const uri of failed) tries.set(uri, (tries.get(uri) ?? 0) + 1);
  failed.clear();
  tell();
}

/** Whether a picture can't be shown, be it that it has no address or that it couldn't be loaded. */
export const useIsPictureMissing = (uri: string | null | undefined) =>
  useSyncExternalStore(subscribe, () => !uri || failed.has(uri));

/** Another number each time a picture that failed is to be loaded again. */
export const usePictureTry = (uri: string | null | undefined) =>
  useSyncExternalStore(subscribe, () => (uri && tries.get(uri)) || 0);

/** What stands in for a picture. */
export const firstLetterOf = (name: string) => Array.from(name.trim())[0]?.toUpperCase() ?? '';
