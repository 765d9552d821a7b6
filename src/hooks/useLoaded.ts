import { useEffect, useEffectEvent, useState } from 'react';
import useSWR, { useSWRConfig, type Cache } from 'swr';

import { DedupingIntervals } from '@/core/constants';

import { useAsInUse } from './answersInUse';
import { askEarly, takeOrAsk } from './early';
import { isOld } from './isOld';
import type { Loaded } from './loaded';
import { isWorthSecondTry, SECOND_TRY_MS } from './secondTry';
import { useOnRetry } from './useOnRetry';
import { useOnReturn } from './useOnReturn';
import { useQuestion, type Question } from './useQuestion';

type Options = {
  /** How long an answer is good for whoever asks next, in milliseconds. */
  keepFor?: number;
};

type Answer<Data> = { data: Data; time: number };

/** The first request got no answer. It isn't a failure yet, since a second one follows. */
class LostOnce extends Error {
  readonly time = Date.now();
}

/** Whoever leaves before the second request takes none from the next visit. */
const isAskedTwice = (error: unknown) => error instanceof LostOnce && !isOld(error.time, 2 * SECOND_TRY_MS);

interface LoadedOnce<Data> extends Loaded<Data> {
  /** Takes over what somebody has changed, for all who ask the same. The service isn't asked again. */
  change: (write: (known?: Data) => Data) => void;
  /** Asks again only for what failed or has grown old. */
  renew: () => unknown;
}

/**
 * Loads the answer to a question and keeps it. All who ask the same share one request and one answer; another
 * question, language or server is a new one. Without a question nothing is loaded. What got no answer is asked for once
 * more, quietly. What failed or has grown old is asked for again when somebody comes back to it, and what failed also
 * when anything else is tried again.
 */
export function useLoaded<Data>(
  question: Question | undefined,
  load: () => Promise<Data>,
  { keepFor = DedupingIntervals.MEDIUM }: Options = {},
): LoadedOnce<Data> {
  const key = useQuestion(question);
  const { cache } = useSWRConfig();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const { data: answer, error, isLoading, mutate } = useAnswer(key, load, keepFor);
  const isLostOnce = error instanceof LostOnce;

  const renew = () => {
    const isWanted = error || (answer && isOld(answer.time, keepFor));
    // Others who wait for the same answer may have asked a moment ago.
    if (key && isWanted && !cache.get(key)?.isValidating) return mutate();
  };
  useOnReturn(renew);
  useOnRetry(() => error && renew());
  const tryAgain = useEffectEvent(renew);
  useEffect(() => {
    if (!isLostOnce) return undefined;
    const timer = setTimeout(() => tryAgain(), SECOND_TRY_MS);
    return () => clearTimeout(timer);
  }, [error, isLostOnce, key]);

  const refresh = async () => {
    setIsRefreshing(true);
    await mutate();
    setIsRefreshing(false);
  };

  const change = (write: (known?: Data) => Data) => {
    mutate((known) => ({ data: write(known?.data), time: known?.time ?? Date.now() }), { revalidate: false });
  };

  return {
    data: answer?.data,
    isLoading: isLoading || (isLostOnce && !answer),
    isFailed: error !== undefined && !isLostOnce,
    isRefreshing,
    refresh,
    change,
    renew,
  };
}

/**
 * A function of its own, since closures of one scope share their variables: each answer would keep the one before it in
 * memory.
 */
function useAnswer<Data>(key: string | undefined, load: () => Promise<Data>, keepFor: number) {
  const { cache } = useSWRConfig();
  useAsInUse(key);
  return useSWR<Answer<Data>, Error>(
    key ?? null,
    () => takeOrAsk(cache, key ?? '', () => askFor(cache, key ?? '', load), keepFor),
    // Comparing long lists field by field would block the screen.
    { dedupingInterval: keepFor, compare: Object.is },
  );
}

async function askFor<Data>(cache: Cache, key: string, load: () => Promise<Data>) {
  const start = Date.now();
  const isSecond = isAskedTwice(cache.get(key)?.error);
  try {
    return await answerWith(load);
  } catch (error) {
    throw !isSecond && isWorthSecondTry(error, start) ? new LostOnce() : error;
  }
}

const answerWith = async <Data>(load: () => Promise<Data>): Promise<Answer<Data>> => ({
  data: await load(),
  time: Date.now(),
});

/**
 * Asks at the start of the app, for a screen that is drawn later. The screen takes over this request; if the reply
 * comes before it is drawn, it never shows a skeleton.
 */
export function useLoadedEarly<Data>(question: Question | undefined, load: () => Promise<Data>) {
  const key = useQuestion(question);
  const { cache } = useSWRConfig();

  const ask = useEffectEvent(async () => {
    if (!key) return;
    const answer = await askEarly(cache, key, answerWith(load));
    if (answer && !cache.get(key)) cache.set(key, { data: answer });
  });
  useEffect(() => void ask(), []);
}
