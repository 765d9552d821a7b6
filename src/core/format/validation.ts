const PLAIN = '[^\\s@"<>()\\[\\].,;:]';
const EMAIL = new RegExp(`^(${PLAIN}+(\\.${PLAIN}+)*|".+")@(${PLAIN}+\\.)+${PLAIN}{2,}$`, 'i');

export const validateEmail = (text: string) => EMAIL.test(text);

/** Eight characters at least, not counting blanks at the ends. */
export const validatePassword = (text: string) => text.trim().length > 7;
