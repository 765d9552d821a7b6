import { browserDevice } from './browserDevice';
import type { SharedContent } from './share';

export type { SharedContent };

export async function shareContent(content: SharedContent): Promise<void> {
  browserDevice.shared.push(content);
  const { title, message, url } = content;
  if (navigator.share) await navigator.share({ title, text: message, url });
  else await navigator.clipboard?.writeText([message, url].filter(Boolean).join('\n'));
}
