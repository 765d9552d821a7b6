type Tree = Readonly<Record<string, unknown>>;

/** The texts of `own` in their order, replaced by those of `over` where it has them, and then the rest of `over`. */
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
