/** A reply without its list has failed; otherwise it would look as if there were nothing. */
export function readList<Item>(reply: Item[] | undefined): Item[] {
  if (!Array.isArray(reply)) throw new Error('The reply holds no list');
  return reply;
}
