import { foldCase } from './foldCase';

/** Whether one of the names contains the text. The blank that keyboards put behind a word doesn't count. */
export function holdsText(text: string, ...names: (string | undefined | null)[]) {
  const wanted = foldCase(text.trimEnd());
  return names.some((name) => typeof name === 'string' && foldCase(name).includes(wanted));
}
