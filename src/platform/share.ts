import { Share } from 'react-native';

import { isIphone } from './device';

/** Offers the address of a page to other apps. */
export async function shareAddress(address: string): Promise<void> {
  // As an address it has a preview on iPhones, and can be kept to be read later. Android knows only texts.
  await Share.share(isIphone ? { url: address } : { message: address });
}
