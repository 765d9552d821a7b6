/** The outlines of a card's two waves, in a box of this size. */
export const WAVES_BOX = '0 0 345 101';
export const HIGH_WAVE = 'M0 34 C45 8 86 4 132 24 S 232 62 280 34 S 330 6 345 10 V101 H0 Z';
export const LOW_WAVE = 'M0 58 C52 78 92 70 142 50 S 238 20 288 46 S 334 68 345 64 V101 H0 Z';
