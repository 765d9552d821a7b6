type Tree = Readonly<Record<string, unknown>>;

/** The own texts with those of another tree over them, in the order of the own ones. */
export function fillIn(own: Tree, over: Tree = {}): Tree {
  const filled = { ...own, ...over };
  for (const [name, text] of Object.entries(own)) {
    const other = over[name];
    if (isTree(text)) filled[name] = isTree(other) ? fillIn(text, other) : text;
  }
  return filled;
}

const isTree = (value: unknown): value is Tree =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
