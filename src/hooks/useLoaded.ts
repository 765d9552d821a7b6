import { useState } from 'react';
import useSWR from 'swr';

import { config } from '@/api';
import { DedupingIntervals } from '@/core/constants';
import { useGetRAppLanguage } from '@/core/store';

import type { Loaded } from './loaded';
import { useAskAgain } from './useAskAgain';

/** What is asked, told by content: a path or a name, and whatever else the reply depends on. */
export type Question = string | readonly [name: string, ...details: unknown[]];

type Options = {
  /** How long an answer is good for whoever asks next, in milliseconds. */
  keepFor?: number;
};

/**
 * Loads the answer to a question and keeps it. All who ask the same share one request and one answer; another
 * question, language or server is a new one. Without a question nothing is loaded.
 */
export function useLoaded<Data>(
  question: Question | undefined,
  load: () => Promise<Data>,
  { keepFor = DedupingIntervals.MEDIUM }: Options = {},
): Loaded<Data> {
  const language = useGetRAppLanguage();
  const [isRefreshing, setIsRefreshing] = useState(false);

  const { data, error, isLoading, mutate } = useSWR<Data, Error>(
    question === undefined ? null : [config.baseURL, language, question],
    load,
    { dedupingInterval: keepFor, compare: Object.is },
  );
  const isFailed = error !== undefined;
  useAskAgain(isFailed && !isLoading, () => mutate());

  const refresh = async () => {
    setIsRefreshing(true);
    // The failure is told by the record.
    await mutate().catch(() => {});
    setIsRefreshing(false);
  };

  return { data, isLoading, isFailed, isRefreshing, refresh };
}
