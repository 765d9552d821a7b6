/** Puts what has been read into the form that the app works with. */
export type Tidy = <Part>(part: Part) => Part;

/** The list or record that a reply holds; an empty reply is an empty record. */
export async function readJson(response: Response, tidy: Tidy): ReturnType<Response['json']> {
  const text = await response.text();
  if (text) return tidy(JSON.parse(text));
  // On Android, a reply that breaks off ends as if it were complete.
  if (Number(response.headers.get('content-length'))) throw new Error('Nothing has come of the reply');
  return {};
}
