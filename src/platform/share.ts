import { Share } from 'react-native';

import { osName } from './device';

/** The address of a page. */
export type SharedContent = { message: string };

export async function shareContent({ message }: SharedContent): Promise<void> {
  // As an address it has a preview on iPhones, and can be kept to be read later. Android knows only texts.
  await Share.share(osName === 'ios' ? { url: message } : { message });
}
