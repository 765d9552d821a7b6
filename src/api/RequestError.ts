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
 * The call may or may not have had an effect: no reply came, or it broke off, or it wasn't the service's own. The
 * person reads the same message as after a gateway's timeout.
 */
export class NoReply extends Error {
  override name = '504';
}
