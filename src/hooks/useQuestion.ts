import { EnumLanguage } from '@/core/enums';
import { useGetRAppIsBaseURLProd, useGetRAppLanguage } from '@/core/store';

/** What is asked for, compared by content: a path or a name, and whatever else the reply depends on. */
export type Question = string | readonly [name: string, ...details: unknown[]];

/** One text for the question and for what every answer depends on: the server and the language. */
export function useQuestion(question: Question | undefined) {
  // A moment after the start, English is set for whoever has chosen none. The question stays the same then.
  const language = useGetRAppLanguage() ?? EnumLanguage.EN;
  const isProd = useGetRAppIsBaseURLProd();
  return question === undefined ? undefined : JSON.stringify([isProd, language, question]);
}
