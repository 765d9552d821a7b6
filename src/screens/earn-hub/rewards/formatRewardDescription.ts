/** A longer text has no room for paragraphs and lists. */
const SHORT = 80;

/** A tag without an end takes the rest of the text: looking for it from every "<" could take seconds. */
const TAGS = /<[^>]+(?:>|$)/g;

/** What a card shows of a description: a short one as it is, a long one as a single plain paragraph. */
export function formatRewardDescription(html = '') {
  const text = html.replace(TAGS, '');
  return text.replace(/&nbsp;/gi, '').length < SHORT ? html : `<p>${text}</p>`;
}
