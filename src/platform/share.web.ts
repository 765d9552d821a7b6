import { browserDevice } from './browserDevice';

export async function shareAddress(address: string): Promise<void> {
  browserDevice.shared.push(address);
  if (navigator.share) await navigator.share({ text: address });
  else await navigator.clipboard?.writeText(address);
}
