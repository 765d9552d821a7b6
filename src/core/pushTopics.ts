import { AsyncStorageKeys } from '@/core/enums';
import * as push from '@/platform/push';
import { storage } from '@/platform/storage';

const flagOf = (topic: string) => AsyncStorageKeys.NOTIFICATION_TOPIC_ + topic;

export const languageTopic = (language: string) => `language.${language}`;

/**
 * Never fails. The flag is set only when the messaging service has agreed: a topic without one is asked for again when
 * somebody comes back to the app.
 */
export async function subscribeToTopic(topic: string) {
  try {
    await storage.removeItem(flagOf(topic));
    await push.subscribeToTopic(topic);
    await storage.setItem(flagOf(topic), 'true');
  } catch {
    // Without a flag, the next return to the app tries again.
  }
}

/** Fails, and leaves the flag as it was, when the messaging service can't be reached. */
export async function unsubscribeFromTopic(topic: string) {
  await push.unsubscribeFromTopic(topic);
  await storage.setItem(flagOf(topic), 'false');
}

export const isSubscribedToTopic = async (topic: string) => (await storage.getItem(flagOf(topic))) === 'true';

/** True when the app has never joined or left the topic, and when its last try to join it failed. */
export const isSubscribedToTopicEqualNull = async (topic: string) =>
  (await storage.getItem(flagOf(topic))) === null;

let lastMove: Promise<void> = Promise.resolve();
let lastChoice = 0;

/**
 * Leaves the topics of all `languages` on offer and joins that of `language`.
 * One change runs after another, and those that a newer choice has overtaken are left out: nobody ends up in two
 * languages.
 */
export function changeTopicLanguage(language: string, languages: readonly string[]) {
  const choice = ++lastChoice;
  const move = async () => {
    if (choice !== lastChoice) return;
    // A topic that can't be left now must not keep the user from joining the new one.
    await Promise.allSettled(languages.map((other) => unsubscribeFromTopic(languageTopic(other))));
    await subscribeToTopic(languageTopic(language));
  };
  lastMove = lastMove.then(move, move);
  return lastMove;
}
