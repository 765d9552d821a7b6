/** The bare text of a short piece of HTML. */
export const stripHtml = (html = '') => html.replace(/<[^>]*(>|$)/g, '').replaceAll('&nbsp;', ' ');
