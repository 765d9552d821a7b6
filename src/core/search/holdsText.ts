/** Whether a text stands in one of the names, just as it was typed but for the size of its letters. */
export function holdsText(text: string, ...names: (string | undefined | null)[]) {
  const wanted = text.toLowerCase();
  return names.some((name) => name?.toLowerCase().includes(wanted));
}
