import { palette } from './palette';

/** The colours of a scheme by what they are for. Choose by role; `isDark` is for the rare colour that has none. */
const createColors = (isDark: boolean) => {
  const pick = (dark: string, light: string) => (isDark ? dark : light);

  return {
    isDark,
    /** What is read first: names, amounts, titles. */
    text: pick(palette.Darkmood_Content_primary, palette.Lightmood_Content_Primary),
    /** What explains the rest: labels, captions, second lines. */
    quietText: pick(palette.Darkmood_Content_secondary, palette.Lightmood_Content_Secondary),
    /** Hints that may be overlooked: placeholders, units, disabled words. */
    faintText: pick(palette.Darkmood_Content_tretiary, palette.Lightmood_Content_Tretiary),
    /** Small words that give way to the figure they name: captions, the scales of charts, placeholders. */
    captionText: pick(palette.Darkmood_Content_tretiary, palette.Lightmood_Content_Secondary),
    /** Running text, and what stands in for it while it loads. */
    bodyText: pick(palette.blackWhite, palette.black),
    /** Beside running text: explanations, icons in fields, the choices that weren't taken. */
    mutedText: pick(palette.blackGrey, palette.grey),
    /** Lines between rows and around boxes. */
    border: pick(palette.Darkmood_Border_Primary, palette.Lightmood_Border_Primary),
    /** Lines around fields, filters and other quiet controls. */
    fieldBorder: pick(palette.Darkmood_Border_Primary, palette.Lightmood_Border_Secondary),
    /** Lines that must be seen: around buttons that stand alone. */
    strongBorder: pick(palette.Darkmood_Border_secondary, palette.Lightmood_Border_Secondary),
    /** Behind a whole screen. */
    background: pick(palette.Darkmood_Backgrounds_primary, palette.Lightmood_Backgrounds_primary),
    /** A card that lies on the background. */
    card: pick(palette.Darkmood_Backgrounds_custom, palette.white),
    /** The ground of inputs, chips and quiet buttons. */
    field: pick(palette.Darkmood_Backgrounds_secondary, palette.Lightmood_Backgrounds_Secondary),
    /** Links, chosen things and the one button that matters. */
    accent: pick(palette.Darkmood_Basic_blue, palette.Lightmood_Basic_blue),
    /** Words and icons on the accent. */
    onAccent: palette.white,
    /** What rose, and what went well. */
    positive: palette.Lightmood_Basic_green,
    /** What fell, and what failed. */
    negative: palette.Lightmood_Basic_red,
  };
};

export type Colors = ReturnType<typeof createColors>;

export const colors = { light: createColors(false), dark: createColors(true) };
