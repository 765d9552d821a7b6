import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState, useSyncExternalStore } from 'react';

import { CursorList, type CursorListOptions, type CursorLoaded, type LoadPage } from './CursorList';
import { useOnRetry } from './useOnRetry';
import { useOnReturn } from './useOnReturn';
import { useQuestion, type Question } from './useQuestion';

/**
 * A list that the service delivers page by page, each telling where the next one begins. Another question, language or
 * server starts it anew; without a question nothing is loaded. `Table` and `EndlessList` draw it, and report when they
 * need the next page. What failed or has grown old is loaded again when the screen, the app or the connection comes
 * back; a next page that failed also when somebody scrolls on.
 */
export function useCursorList<Item, Cursor>(
  question: Question | undefined,
  loadPage: LoadPage<Item, Cursor>,
  options?: CursorListOptions<Item, Cursor>,
): CursorLoaded<Item> {
  const asked = useQuestion(question);
  const navigation = useContext(NavigationContext);
  const [list] = useState(() => new CursorList(options));
  const { question: answered, ...state } = useSyncExternalStore(list.subscribe, list.getState, list.getState);

  useEffect(() => list.setLoadPage(loadPage), [list, loadPage]);
  useEffect(() => {
    list.open(asked);
    return list.close;
  }, [list, asked]);
  useEffect(() => navigation?.addListener('blur', () => list.setCovered(true)), [list, navigation]);
  useEffect(() => navigation?.addListener('focus', () => list.setCovered(false)), [list, navigation]);
  useOnReturn(() => list.renew());
  useOnRetry(() => list.askAgain());

  const { refresh, listProps } = list;
  if (answered === asked) return { ...state, refresh, listProps };
  // The items of another question disappear at once, before the new request is sent.
  const data = asked === undefined ? undefined : options?.kept?.get(asked)?.items;
  return {
    data,
    isLoading: asked !== undefined && !data,
    isFailed: false,
    isRefreshing: false,
    isLoadingMore: false,
    refresh,
    listProps,
  };
}
