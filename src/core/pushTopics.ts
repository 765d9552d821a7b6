import { AsyncStorageKeys } from '@/core/enums';
import * as push from '@/platform/push';
import { storage } from '@/platform/storage';

const flagOf = (topic: string) => AsyncStorageKeys.NOTIFICATION_TOPIC_ + topic;

export const languageTopic = (language: string) => `language.${language}`;

/**
 * Completes, without failing, when the messaging service has answered. Only its yes is kept: a topic whose flag is
 * missing is asked for again at the next start.
 */
export async function subscribeToTopic(topic: string) {
  try {
    await storage.removeItem(flagOf(topic));
    await push.subscribeToTopic(topic);
    await storage.setItem(flagOf(topic), 'true');
  } catch {
    // Without a connection or the service, the missing flag is all there is to keep.
  }
}

/** Fails, and leaves the flag as it was, when the messaging service can't be reached. */
export async function unsubscribeFromTopic(topic: string) {
  await push.unsubscribeFromTopic(topic);
  await storage.setItem(flagOf(topic), 'false');
}

export const isSubscribedToTopic = async (topic: string) => (await storage.getItem(flagOf(topic))) === 'true';

/** True as long as the app has never changed the topic. */
export const isSubscribedToTopicEqualNull = async (topic: string) =>
  (await storage.getItem(flagOf(topic))) === null;

let lastMove: Promise<void> = Promise.resolve();
let lastChoice = 0;

/**
 * Leaves the topics of all `languages` on offer and joins that of `language`.
 * Moves run one after another, and one that a newer choice has overtaken is dropped: nobody ends in two languages.
 */
export function changeTopicLanguage(language: string, languages: readonly string[]) {
  const choice = ++lastChoice;
  const move = async () => {
    if (choice !== lastChoice) return;
    // A topic that can't be left now must not keep the user from the one just chosen.
    await Promise.allSettled(languages.map((other) => unsubscribeFromTopic(languageTopic(other))));
    await subscribeToTopic(languageTopic(language));
  };
  lastMove = lastMove.then(move, move);
  return lastMove;
}
