/** A record on its way to the app: what the service doesn't know is missing or null, which the app reads alike. */
export type Sent<Part> = {
  [Field in keyof Part]: Sent<Part[Field]> | (undefined extends Part[Field] ? null : never);
};
