export const makeFirstSymbolToUpper = (text = '') => text.charAt(0).toUpperCase() + text.slice(1);
