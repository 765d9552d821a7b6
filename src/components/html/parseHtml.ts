export type HtmlNode = string | HtmlElement;

export interface HtmlElement {
  tag: string;
  attributes: Partial<Record<string, string>>;
  children: HtmlNode[];
}

/** Their content is no text for people. */
const SILENT = /<(script|style|template|iframe|object|svg|noscript|title)\b[\s\S]*?(<\/\1\s*>|$)/gi;
/** A tag or comment without an end takes the rest of the text: trying to read it in another way could take minutes. */
const PIECES =
  /<!--[\s\S]*?(?:-->|$)|<[!?][^>]*(?:>|$)|<\/?([a-z][a-z0-9]*)((?:"[^"]*(?:"|$)|'[^']*(?:'|$)|[^'">])*)(?:>|$)|[^<]+|</gi;
const ATTRIBUTES = /([a-z-]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+)))?/gi;

const EMPTY = new Set(['br', 'hr', 'img', 'input', 'link', 'meta', 'source', 'wbr']);
/** These may lack an end tag: they end where one of the named tags begins. */
const ENDED_BY: Partial<Record<string, readonly string[]>> = {
  li: ['li'],
  p: ['p', 'div', 'ul', 'ol', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'blockquote', 'figure', 'table', 'hr'],
  td: ['td', 'th', 'tr'],
  th: ['td', 'th', 'tr'],
  tr: ['tr'],
};

/** Far more than any text needs; what stands deeper counts as if it stood here. */
const DEEPEST = 50;

/** The tree of an HTML text, as forgiving about forgotten ends as browsers are. */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlElement = { tag: '', attributes: {}, children: [] };
  const open = [root];
  const current = () => open.at(-1) ?? root;

  for (const [piece, name, attributes = ''] of html.replace(SILENT, '').matchAll(PIECES)) {
    const tag = name?.toLowerCase();
    if (!tag) {
      if (!/^<[!?]/.test(piece)) current().children.push(decodeEntities(piece));
    } else if (piece.startsWith('</')) {
      const start = open.findLastIndex((element) => element.tag === tag);
      if (start > 0) open.length = start;
    } else {
      if (ENDED_BY[current().tag]?.includes(tag)) open.pop();
      const element = { tag, attributes: readAttributes(attributes), children: [] };
      current().children.push(element);
      if (!EMPTY.has(tag) && open.length < DEEPEST) open.push(element);
    }
  }
  return root.children;
}

const readAttributes = (text: string) =>
  Object.fromEntries(
    [...text.matchAll(ATTRIBUTES)].map(([, name = '', ...values]) => [
      name.toLowerCase(),
      decodeEntities(values.find((value) => value !== undefined) ?? ''),
    ]),
  );

const SIGNS: Partial<Record<string, string>> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00A0',
  shy: '\u00AD',
  ndash: '–',
  mdash: '—',
  lsquo: '‘',
  rsquo: '’',
  sbquo: '‚',
  ldquo: '“',
  rdquo: '”',
  bdquo: '„',
  laquo: '«',
  raquo: '»',
  hellip: '…',
  bull: '•',
  middot: '·',
  times: '×',
  deg: '°',
  plusmn: '±',
  euro: '€',
  pound: '£',
  yen: '¥',
  cent: '¢',
  copy: '©',
  reg: '®',
  trade: '™',
  rarr: '→',
  larr: '←',
};

const decodeEntities = (text: string) =>
  text.replace(/&(?:#(\d{1,7})|#x([\da-f]{1,6})|([a-z]\w*));/gi, (entity, decimal, hex, name) => {
    if (name) return (Object.hasOwn(SIGNS, name) && SIGNS[name]) || entity;
    const code = decimal ? Number(decimal) : parseInt(hex, 16);
    return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : entity;
  });
