import { toSafeUrl } from '@/platform/webAddress';

import { parseHtml, type HtmlElement, type HtmlNode } from './parseHtml';

/** A stretch of text with one look: the inline tags that it stands in, the outermost first. */
export interface Span {
  text: string;
  tags: string[];
  href?: string;
}

export interface HtmlPicture {
  uri: string;
  alt: string;
  width?: string;
  /** Where the author gave both sides: the text below then keeps its place while the picture loads. */
  aspectRatio?: number;
}

export type Block =
  | { kind: 'text'; spans: Span[] }
  | { kind: 'picture'; picture: HtmlPicture }
  | { kind: 'box'; tag: string; marker?: string; children: Block[] };

const INLINE = new Set(
  'a abbr b big cite code del em font i ins kbd label mark q s small span strike strong sub sup time u'.split(
    ' ',
  ),
);
const BOXES = new Set(
  'blockquote div figcaption figure h1 h2 h3 h4 h5 h6 hr li ol p pre table td th tr ul'.split(' '),
);

/**
 * What of an HTML text is drawn: a tree of boxes with texts and pictures. Only known tags take part; of any other
 * the content counts as if it stood there without the tag.
 */
export const readHtml = (html: unknown): Block[] =>
  readBlocks(parseHtml(typeof html === 'string' ? html : ''), { tags: [] });

/** The inline tags around what is read, which may hold boxes too. */
type Surroundings = Pick<Span, 'tags' | 'href'>;

const readBlocks = (nodes: HtmlNode[], around: Surroundings): Block[] =>
  collectBlocks(nodes, around).flatMap((block): Block[] => {
    if (block.kind !== 'text') return [block];
    const spans = tidySpans(block.spans);
    return spans.length ? [{ kind: 'text', spans }] : [];
  });

/** Neighbouring texts come together, whatever inline tags they stand in. */
function collectBlocks(nodes: HtmlNode[], around: Surroundings): Block[] {
  const blocks: Block[] = [];
  const add = (block: Block) => {
    const last = blocks.at(-1);
    if (block.kind === 'text' && last?.kind === 'text') block.spans.forEach((span) => last.spans.push(span));
    else blocks.push(block);
  };

  for (const node of nodes) {
    if (typeof node === 'string') add({ kind: 'text', spans: [{ ...around, text: node }] });
    else if (node.tag === 'br') add({ kind: 'text', spans: [{ ...around, text: LINE_BREAK }] });
    else if (node.tag === 'img') readPicture(node).forEach(add);
    else if (BOXES.has(node.tag)) add(readBox(node, around));
    else collectBlocks(node.children, enter(node, around)).forEach(add);
  }
  return blocks;
}

function enter({ tag, attributes }: HtmlElement, around: Surroundings): Surroundings {
  if (!INLINE.has(tag)) return around;
  const href = tag === 'a' ? toSafeUrl(attributes.href ?? '', ['mailto']) : undefined;
  return { tags: [...around.tags, tag], href: href ?? around.href };
}

function readBox({ tag, attributes, children }: HtmlElement, around: Surroundings): Block {
  const content = readBlocks(children, around);
  if (tag !== 'ul' && tag !== 'ol') return { kind: 'box', tag, children: content };

  let number = Number(attributes.start ?? 1) || 1;
  const items = content.map((item) =>
    item.kind === 'box' && item.tag === 'li'
      ? { ...item, marker: tag === 'ol' ? `${number++}.` : '•' }
      : item,
  );
  return { kind: 'box', tag, children: items };
}

function readPicture({ attributes }: HtmlElement): Block[] {
  const { src = '', alt = '', width, height } = attributes;
  const uri = toSafeUrl(src);
  const aspectRatio = Number(width) / Number(height) || undefined;
  return uri ? [{ kind: 'picture', picture: { uri, alt, width, aspectRatio } }] : [];
}

/** Stands for a line that the author ended, until the blanks around it are gone. */
const LINE_BREAK = '\u2028';

/** Blanks and line ends of the source count as one blank, and as none at the edges of a text. */
function tidySpans(spans: Span[]): Span[] {
  const tidied: Span[] = [];
  for (const span of spans) {
    const isAfterBlank = /(^|[ \n])$/.test(tidied.at(-1)?.text ?? '');
    const text = span.text.replace(/[ \t\r\n\f]+/g, ' ').replace(/ ?\u2028 ?/g, '\n');
    const rest = isAfterBlank ? text.replace(/^ /, '') : text;
    if (rest) tidied.push({ ...span, text: rest });
  }

  const last = tidied.at(-1);
  if (last) last.text = last.text.replace(/(?<![ \n])[ \n]+$/, '');
  return last?.text === '' ? tidySpans(tidied.slice(0, -1)) : tidied;
}
