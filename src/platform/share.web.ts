import { browserDevice } from './browserDevice';
import type { SharedContent } from './share';

export type { SharedContent };

export async function shareContent(content: SharedContent): Promise<void> {
  browserDevice.shared.push(content);
  if (navigator.share) await navigator.share({ text: content.message });
  else await navigator.clipboard?.writeText(content.message);
}
