/** Puts what has been read into the form that the app works with. */
export type Tidy = <Part>(part: Part) => Part;

/** The list or record that a reply holds; an empty reply is an empty record. */
export async function readJson(
  response: Response,
  tidy: Tidy,
  method?: string,
): ReturnType<Response['json']> {
  const text = await response.text();
  if (text) return tidy(JSON.parse(text));
  // On Android, a reply that breaks off ends as if it were complete, and a compressed one has lost its length. But no
  // question is answered by nothing.
  const length = response.headers.get('content-length');
  if (length === null ? method === 'GET' : length !== '0') throw new Error('Nothing has come of the reply');
  return {};
}
