import { useEffect, useState, useSyncExternalStore } from 'react';

import { CursorList, type CursorLoaded, type LoadPage } from './CursorList';
import { useAskAgain } from './useAskAgain';
import { useQuestion, type Question } from './useQuestion';

/**
 * A list that the service delivers page by page, each telling where the next one begins. Another question, language
 * or server starts it anew; without a question nothing is loaded. The list on the screen takes `listProps`, which
 * bring the next pages.
 */
export function useCursorList<Item, Cursor>(
  question: Question | undefined,
  loadPage: LoadPage<Item, Cursor>,
): CursorLoaded<Item> {
  const asked = useQuestion(question);
  const [list] = useState(() => new CursorList<Item, Cursor>());
  const { question: answered, ...state } = useSyncExternalStore(list.subscribe, list.getState, list.getState);

  useEffect(() => list.setLoadPage(loadPage), [list, loadPage]);
  useEffect(() => {
    list.open(asked);
    return list.close;
  }, [list, asked]);
  useAskAgain(state.isFailed, () => list.askAgain());

  const { refresh, listProps } = list;
  if (answered === asked) return { ...state, refresh, listProps };
  // What answered another question is gone before the new one is even sent.
  return {
    isLoading: asked !== undefined,
    isFailed: false,
    isRefreshing: false,
    isLoadingMore: false,
    refresh,
    listProps,
  };
}
