/** A reply whose status is no success. `name` is the status as text, `message` the reply's body as JSON text. */
export class RequestError extends Error {
  constructor(
    status: number,
    readonly description: string,
    body: unknown,
    headers: Record<string, string>,
  ) {
    super(JSON.stringify(body));
    this.name = String(status);
    this.headers = JSON.stringify(headers);
  }

  readonly headers: string;
}

/** The call belonged to a session that is over. The user has been told, or has ended it. */
export class SessionOverError extends RequestError {}

/**
 * Nobody knows what became of the call: nothing came back, or something that broke off or never was the service's.
 * Whoever waits is told the same as by a gateway that has waited in vain.
 */
export class NoReply extends Error {
  override name = '504';
}
