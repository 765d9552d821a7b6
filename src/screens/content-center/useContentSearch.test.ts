import { act, renderHook } from '@testing-library/react-native';

import { AppData } from '@/hooks/testing/AppData';
import { reachEnd } from '@/hooks/testing/reachEnd';

import { useContentSearch } from './useContentSearch';

const mockService = { getNews: jest.fn(), getNewsArticles: jest.fn() };
jest.mock('@/controllers/useController', () => ({ useController: () => mockService }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the end of a page brings the next one of each kind that has more', async () => {
  const { getNews, getNewsArticles } = mockService;
  const place = { cursorId: 7, cursorDate: '2026-01-01' };
  getNews.mockResolvedValue({ data: ['old'], cursorId: null });
  getNews.mockResolvedValueOnce({ data: ['new'], ...place });
  getNewsArticles.mockResolvedValue({ data: [] });

  const { result } = renderHook(useContentSearch, { wrapper: AppData });
  act(() => result.current.setText('token'));
  await act(() => jest.advanceTimersByTimeAsync(2500));
  await act(async () => {
    reachEnd(result.current.found);
    await jest.advanceTimersByTimeAsync(250);
  });
  expect(result.current.found.data).toEqual(['new', 'old']);
  expect(getNews.mock.calls).toEqual([[{ search: 'token' }], [{ search: 'token', ...place }]]);
  expect(getNewsArticles).toHaveBeenCalledTimes(1);
});
