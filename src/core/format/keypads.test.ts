import { readKeypad } from '.';

test.each(['٣٢١٠٩٫٥', '۳۲۱۰۹٫۵', '३२१०९.५', '৩২১০৯.৫', '32109,5'])('the keypad that writes %s', (text) =>
  expect(readKeypad(text)).toBe('32109.5'),
);
