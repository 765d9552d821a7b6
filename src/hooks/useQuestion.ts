import { useGetRAppIsBaseURLProd, useGetRAppLanguage } from '@/core/store';

/** What is asked, told by content: a path or a name, and whatever else the reply depends on. */
export type Question = string | readonly [name: string, ...details: unknown[]];

/** A question with what every answer depends on: the server and the language. Another one of them asks anew. */
export function useQuestion(question: Question | undefined) {
  const language = useGetRAppLanguage();
  const isProd = useGetRAppIsBaseURLProd();
  return question === undefined ? undefined : ([isProd ? 'prod' : 'test', language, question] as const);
}
