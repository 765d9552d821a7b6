/** Whether a text stands in one of the names. Keyboards put a blank behind a word, which nobody looks for. */
export function holdsText(text: string, ...names: (string | undefined | null)[]) {
  const wanted = text.trimEnd().toLowerCase();
  return names.some((name) => name?.toLowerCase().includes(wanted));
}
