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
