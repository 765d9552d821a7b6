/*
 * Checks the block tree that `readHtml` builds, the link addresses it lets through, and that
 * broken or huge input is read in bounded time. The first group compares trees by way of `show`,
 * which turns blocks into short literals.
 */
import { readHtml, type Block } from './readHtml';

/** Boxes as tags, texts as they are shown with their inline tags in front, pictures by address. */
const show = (blocks: Block[]): unknown[] =>
  blocks.map((block) => {
    if (block.kind === 'picture') return { img: block.picture.uri };
    // A bar parts the spans of one text: "One " followed by a bold "two" reads 'One |b>two'.
    if (block.kind === 'text')
      return block.spans.map(({ text, tags }) => [...tags, text].join('>')).join('|');
    // The marker is joined to the tag, so the first item of a list that starts at 3 is 'li3.'.
    return { [block.tag + (block.marker ?? '')]: show(block.children) };
  });

test.each<[string, string, unknown[]]>([
  [
    'blanks of the source and forgotten ends',
    '<p> One <b> two</b>\n three<br/> four <p>five</p>',
    [{ p: ['One |b>two| three|\n|four'] }, { p: ['five'] }],
  ],
  [
    'lists',
    '<ul><li>a<li>b</ul><ol start=3><li><p>c</p></li></ol>',
    [{ ul: [{ 'li•': ['a'] }, { 'li•': ['b'] }] }, { ol: [{ 'li3.': [{ p: ['c'] }] }] }],
  ],
  [
    'signs, also such as look like tags',
    '1 < 2 &amp;&nbsp;3 &lt;b&gt; &#8364;&#x20AC; &nosuch;',
    ['1 |<| 2 &\u00A03 <b> €€ &nosuch;'],
  ],
  [
    'a picture within a text and a link',
    '<a href="https://a.b/c">before<img src="https://a.b/i.png" width="50%"></a>after',
    ['a>before', { img: 'https://a.b/i.png' }, 'after'],
  ],
  [
    'nothing that runs or comes from elsewhere than the web',
    '<script>alert("<p>x</p>")</script><style>p{}</style><!-- no --><img src="javascript:x" onerror="x"><iframe src="https://a.b">x</iframe><form onclick="x">kept</form>',
    ['kept'],
  ],
])('%s', (_name, html, blocks) => {
  expect(show(readHtml(html))).toEqual(blocks);
});

// Neighbouring links merge into one text block but stay separate spans, so there is one entry for
// each link; a refused or missing address leaves its text without an `href`.
test('links lead to the web and to mail only', () => {
  const linksOf = (html: string) =>
    readHtml(html).flatMap((block) => (block.kind === 'text' ? block.spans.map(({ href }) => href) : []));
  expect(
    linksOf(
      '<a href="https://a.b/?x=1&amp;y=2">1</a><a href="mailto:a@b.c">2</a><a href="javascript:alert(1)">3</a><a href="intent://x">4</a><a>5</a>',
    ),
  ).toEqual(['https://a.b/?x=1&y=2', 'mailto:a@b.c', undefined, undefined, undefined]);
});

test.each([
  ['a tag without an end', `before<b ${'x'.repeat(40_000)}`, 'before'],
  ['a name without an end', `before<${'x'.repeat(40_000)}`, 'before'],
  ['many beginnings', `before${'<a "'.repeat(10_000)}`, 'before'],
  ['many declarations', `before${'<!x'.repeat(40_000)}`, 'before'],
  ['many lines', `before${'\u2028'.repeat(100_000)}after`, 'after'],
  ['boxes in boxes', `before${'<div>'.repeat(20_000)}after`, 'after'],
  ['a number', 5, ''],
])('%s neither freezes nor breaks the app', (_name, html, shown) => {
  // `JSON.stringify` walks the whole tree recursively, so the 20,000 nested boxes pass only
  // because the parser limits the depth.
  const start = performance.now();
  expect(JSON.stringify(readHtml(html))).toContain(shown);
  expect(performance.now() - start).toBeLessThan(2000);
});
