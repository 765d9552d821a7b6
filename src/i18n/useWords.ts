import { useGetRAppLanguage } from '@/core/store';

import { en } from './words/en';
import { ru } from './words/ru';

/** The app's own words in the chosen language; Russian is the only one beside English that has them. */
export const useWords = () => (useGetRAppLanguage()?.startsWith('ru') ? ru : en);
