import { useGetRAppLanguage } from '@/core/store';

/** What a screen reader says in place of the arrow that shows a sort's direction. */
const words = {
  en: { ASC: 'ascending', DESC: 'descending' },
  ru: { ASC: 'по возрастанию', DESC: 'по убыванию' },
};

export const useDirectionWords = () => words[useGetRAppLanguage()?.startsWith('ru') ? 'ru' : 'en'];
