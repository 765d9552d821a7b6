import { Share } from 'react-native';

export type SharedContent = { title?: string; message?: string; url?: string };

export async function shareContent({ title, message, url }: SharedContent): Promise<void> {
  // Android knows no separate address: it goes at the end of the message.
  await Share.share({ title, message: [message, url].filter(Boolean).join('\n') }, { dialogTitle: title });
}
