import { browserDevice } from './browserDevice';

export async function requestReview(): Promise<boolean> {
  browserDevice.reviews += 1;
  return true;
}
