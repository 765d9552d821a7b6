import * as StoreReview from 'expo-store-review';

/** False when this device can't show the store's own rating prompt. */
export async function requestReview(): Promise<boolean> {
  if (!(await StoreReview.hasAction())) return false;
  await StoreReview.requestReview();
  return true;
}
