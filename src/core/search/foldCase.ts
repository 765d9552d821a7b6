/** A text in small letters, for comparing. That of the Turkish İ, with which keyboards begin, has a dot too many. */
export const foldCase = (text: string) => text.toLowerCase().replaceAll('\u0307', '');
