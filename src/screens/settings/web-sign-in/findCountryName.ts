import { countries } from 'i18n-iso-countries/langs/en.json';

// The phones' script engine knows no names of countries.
const names: Partial<Record<string, string | string[]>> = countries;

/** The English name of a country by its ISO code; empty for one that is unknown. */
export const findCountryName = (code = '') => [names[code.toUpperCase()]].flat()[0] ?? '';
