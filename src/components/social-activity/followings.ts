/** The coin that a link leads to: the last part of its path. */
export const findCoinKey = (link: string) =>
  link
    .replace(/[?#].*/, '')
    .split('/')
    .findLast((part) => part) ?? '';
