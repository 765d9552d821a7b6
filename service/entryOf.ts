/** The entry of a table that a request names. Every object knows more names than its own: "constructor" is one. */
export const entryOf = <Entry>(table: Record<string, Entry>, name = ''): Entry | undefined =>
  Object.hasOwn(table, name) ? table[name] : undefined;
