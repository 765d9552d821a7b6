/** The fields that hold a value. */
export function withoutUnset<Fields extends object>(fields: Fields): Partial<Fields> {
  const set: Partial<Fields> = { ...fields };
  for (const name in set) if (set[name] === undefined) delete set[name];
  return set;
}
