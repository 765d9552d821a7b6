/**
 * Keeps something new from being saved twice. After a failure nobody knows whether only the reply was lost, so `isThere`
 * looks for it before the same is sent again.
 */
export function createOnce() {
  const unsure = new Set<string>();

  return async (created: object, send: () => Promise<unknown>, isThere: () => Promise<boolean>) => {
    const text = JSON.stringify(created);
    const isSaved = unsure.has(text) && (await isThere());
    unsure.add(text);
    if (!isSaved) await send();
    unsure.delete(text);
  };
}
