import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState, useSyncExternalStore } from 'react';

import { CursorList, type CursorListOptions, type CursorLoaded, type LoadPage } from './CursorList';
import { useOnRetry } from './useOnRetry';
import { useOnReturn } from './useOnReturn';
import { useQuestion, type Question } from './useQuestion';

/**
 * A list that the service delivers page by page, each telling where the next one begins. Another question, language
 * or server starts it anew; without a question nothing is loaded. `Table` and `EndlessList` draw it, and bring the
 * next pages. What failed comes again with the next scroll or a return to it, what has grown old with a return only:
 * to the screen, to the app or of the connection.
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
  // What answered another question is gone before the new one is even sent.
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
