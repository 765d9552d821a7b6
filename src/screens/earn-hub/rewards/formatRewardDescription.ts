/** A longer text has no room for paragraphs and lists. */
const SHORT = 80;

const sanitizeFromHtml = (text: string) => text.replace(/&nbsp;|<[^>]+>/gi, '');

/** What a card shows of a description: a short one as it is, a long one as a single plain paragraph. */
export function formatRewardDescription(html = '') {
  if (sanitizeFromHtml(html).length < SHORT) return html;
  return `<p>${html.replace(/<\/?[^>]+(>|$)/g, '')}</p>`;
}
