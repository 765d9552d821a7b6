/** The list or record that a reply holds; an empty reply is an empty record. */
export async function readJson(response: Response): ReturnType<Response['json']> {
  const text = await response.text();
  return text ? JSON.parse(text) : {};
}
