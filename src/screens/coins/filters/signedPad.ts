import { osName } from '@/platform/device';

/** For numbers below zero too: the decimal pads of iPhones and of Samsung's phones have no minus. */
export const signedPad = osName === 'ios' ? 'numbers-and-punctuation' : 'numeric';
