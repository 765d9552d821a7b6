import { NoReply, RequestError, SessionOverError } from '@/api';
import { getErrorMessage } from '@/core/format';
import { quietly } from '@/core/quietly';
import { showAlert } from '@/platform/alert';
import { createListeners } from '@/platform/listeners';

import { renewOldLists, renewUntilAnswered } from './doubt';

/** A failure that the user has been told about: whoever else catches it says nothing more. */
class ReportedError extends Error {}

const isReported = (error: unknown) => error instanceof ReportedError || error instanceof SessionOverError;

const isOfService = (error: unknown) => error instanceof RequestError || error instanceof NoReply;

/** Whether nobody knows what became of a request. */
export const isUnanswered = (error: unknown) => error instanceof NoReply;

const unanswered = createListeners<void>();

/** Called when the user has to be told that no answer came. Listeners know whether there is a connection. */
export const onUnanswered = unanswered.add;

/** Tells the user what went wrong, unless that has been said already. */
export function tellFailure(error: unknown, message = getErrorMessage(error)) {
  if (isReported(error)) return;
  if (isUnanswered(error)) unanswered.notify();
  else showAlert('Error', message);
}

/**
 * Tells the user what went wrong, then lets the operation fail. After a failed change nobody knows what the service has
 * now: the change may have been saved and only the reply was lost, or what it was about is gone. So `renew` asks the
 * service, until it answers, and shows nothing of it.
 */
export async function alertAndRethrow<T>(work: () => Promise<T>, renew?: () => Promise<unknown>): Promise<T> {
  try {
    const result = await work();
    // A list that was asked for before this change doesn't have it, and is dropped. So old lists are asked for again.
    if (renew) renewOldLists();
    return result;
  } catch (error) {
    if (renew && isOfService(error) && !isReported(error)) renewUntilAnswered(renew);
    tellFailure(error);
    throw new ReportedError(String(error));
  }
}

/** The same, but the caller doesn't learn of the failure. */
export const alertOnly = (work: () => Promise<void>, renew?: () => Promise<unknown>): Promise<void> =>
  quietly(() => alertAndRethrow(work, renew));

/** Shows the service's own message whatever the status, or else a general one for this failure. */
export async function alertServiceMessage<T>(work: () => Promise<T>): Promise<T> {
  try {
    return await work();
  } catch (error) {
    const body = error instanceof Error ? readJson(error.message) : undefined;
    tellFailure(error, ownWords(body));
    throw error;
  }
}

function ownWords(body: unknown): string | undefined {
  const message = typeof body === 'object' && body !== null && 'message' in body ? body.message : undefined;
  return typeof message === 'string' ? message : undefined;
}

function readJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

export const isStatus = (error: unknown, status: string) => error instanceof Error && error.name === status;
