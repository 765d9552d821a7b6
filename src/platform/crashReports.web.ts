import { browserDevice } from './browserDevice';

export async function recordError(error: Error): Promise<void> {
  browserDevice.errors.push(error.message);
  console.error(error);
}
