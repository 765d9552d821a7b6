const PLAIN = '[^\\s@"<>()\\[\\].,;:]';
const EMAIL = new RegExp(`^(${PLAIN}+(\\.${PLAIN}+)*|".+")@(${PLAIN}+\\.)+${PLAIN}{2,}$`, 'i');

export const validateEmail = (text: string) => EMAIL.test(text);

/** Eight characters at least, not counting blanks at the ends. */
export const validatePassword = (text: string) => text.trim().length > 7;

/** An empty text and a hexadecimal literal count as numbers; forms that take amounts ask for more. */
export const checkIsNumber = (value: number | string) => !Number.isNaN(Number(value));
