/** A browser shows the page as it comes. */
export function hideSplash() {}
