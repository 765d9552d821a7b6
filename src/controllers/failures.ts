import { SessionOverError } from '@/api';
import { getErrorMessage } from '@/core/format';
import { showAlert } from '@/platform/alert';

/** A failure that the user has been told about: whoever else catches it says nothing more. */
export class ReportedError extends Error {}

const isReported = (error: unknown) => error instanceof ReportedError || error instanceof SessionOverError;

/** Tells the user what went wrong, unless that has been said already. */
export function tellFailure(error: unknown) {
  if (!isReported(error)) showAlert('Error', getErrorMessage(error));
}

/** Tells the user what went wrong, then lets the operation fail. */
export async function alertAndRethrow<T>(work: () => Promise<T>): Promise<T> {
  try {
    return await work();
  } catch (error) {
    tellFailure(error);
    throw new ReportedError(String(error));
  }
}

/** Tells the user what went wrong; for the caller the operation is over. */
export async function alertOnly(work: () => Promise<void>): Promise<void> {
  try {
    await work();
  } catch (error) {
    tellFailure(error);
  }
}

/** Shows the service's own words whatever the status; without any, what can be said of the failure. */
export async function alertServiceMessage<T>(work: () => Promise<T>): Promise<T> {
  try {
    return await work();
  } catch (error) {
    const body = error instanceof Error ? readJson(error.message) : undefined;
    if (!isReported(error)) showAlert('Error', ownWords(body) ?? getErrorMessage(error));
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
