const UNKNOWN_ERROR = 'Unknown Error';

/** Keys of the service's validation messages, spelled as it sends them. */
const CONSTRAINTS = ['length', 'maxLength', 'walletAddrss'];

/** The one line that an alert shows for a failed request or any other caught failure. */
export function getErrorMessage(error: unknown): string {
  if (Number.parseInt(String(read(error, 'name')), 10) >= 500) return 'Server Error';

  const message = read(error, 'message');
  // A TypeError comes from a reply with an unexpected form, and its message is for developers.
  if (typeof message !== 'string' || error instanceof TypeError) return UNKNOWN_ERROR;
  let body: unknown;
  try {
    body = JSON.parse(message);
  } catch {
    return message;
  }
  if (typeof body === 'string') return body;
  return readBody(read(body, 'message'));
}

/** Whether the service refused with exactly these words: after some refusals the sign-in goes on with another step. */
export const isRefusal = (error: unknown, status: number, message: string) =>
  read(error, 'name') === String(status) && getErrorMessage(error) === message;

function readBody(message: unknown): string {
  if (typeof message === 'string') return message;
  const constraints = Array.isArray(message) ? read(message[0], 'constraints') : undefined;
  for (const name of CONSTRAINTS) {
    const text = read(constraints, name);
    if (typeof text === 'string' && text) return text;
  }
  return UNKNOWN_ERROR;
}

function read(value: unknown, key: string): unknown {
  return typeof value === 'object' && value !== null ? Reflect.get(value, key) : undefined;
}
