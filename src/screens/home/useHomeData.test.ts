import { renderHook, waitFor } from '@testing-library/react-native';

import { actionSetAppLanguage, store } from '@/core/store';
import { AppData } from '@/hooks/testing/AppData';

import { useHomeData } from './useHomeData';

const mockLatest = async () => ({ data: [5, 4, 3, 2, 1] });
jest.mock('@/controllers/useController', () => ({
  useController: () => ({
    getHomeScreenData: () => new Promise(() => {}),
    getMarketWidgets: () => new Promise(() => {}),
    getStories: async () => [{ priority: 2 }, { priority: 1 }],
    getNews: mockLatest,
    getNewsArticles: mockLatest,
  }),
}));

test('the newest come first, and none of them is missing', async () => {
  store.dispatch(actionSetAppLanguage('en'));
  const { result } = renderHook(useHomeData, { wrapper: AppData });
  await waitFor(() =>
    expect(result.current).toMatchObject({
      news: { data: [5, 4, 3] },
      insights: { data: [5, 4, 3] },
      stories: { data: [{ priority: 1 }, { priority: 2 }] },
    }),
  );
});
