import { isAndroid, isIphone } from './device';

/** For numbers below zero too: the decimal pads of iPhones and of Samsung's phones have no minus. */
export const signedPad = isIphone ? 'numbers-and-punctuation' : 'numeric';

/** Android tells of a field's cursor only when it isn't where it last was. */
export const tellsOnlyMovedCursor = isAndroid;
