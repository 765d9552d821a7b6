import { colorWords } from './colorWords';
import { designTokens } from './designTokens';
import { featureColors } from './featureColors';
import { schemeTokens } from './schemeTokens';

/**
 * The whole catalogue of the design, also the colours that no screen draws yet. A style takes one name for the dark
 * scheme and one for the light scheme.
 */
export const palette = { ...designTokens, ...schemeTokens, ...featureColors, ...colorWords };
