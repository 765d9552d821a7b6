import { isIphone } from '@/platform/device';

/** How long what gives way to a finger takes to fade. On Android it does so at once. */
export const GIVE_WAY_MS = isIphone ? 300 : 0;

/** The picture behind a header fades while this many heights of the header are scrolled away. */
export const HEADER_FADE = isIphone ? 1 : 3.5;
