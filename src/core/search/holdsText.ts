/** Whether one of the names contains the text. The blank that keyboards put behind a word doesn't count. */
export function holdsText(text: string, ...names: (string | undefined | null)[]) {
  const wanted = text.trimEnd().toLowerCase();
  return names.some((name) => name?.toLowerCase().includes(wanted));
}
