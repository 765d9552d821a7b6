import { act, renderHook } from '@testing-library/react-native';

import { actionSetAppLanguage, store } from '@/core/store';

import { AppData } from './testing/AppData';
import { useCursorList } from './useCursorList';

test('the list starts anew with another question or language, and nothing of the old answer is shown', async () => {
  store.dispatch(actionSetAppLanguage('en'));
  const load = jest.fn(async (tag: string) => ({ items: [`${store.getState().app.language} ${tag}`] }));
  const useNews = ({ tag }: { tag: string }) =>
    useCursorList(tag ? ['news', { tag }] : undefined, () => load(tag));
  const { result, rerender } = renderHook(useNews, { initialProps: { tag: '' }, wrapper: AppData });
  expect(result.current).toMatchObject({ isLoading: false });

  const shown: unknown[] = [];
  const show = async (change: () => void) => {
    act(change);
    shown.push(result.current.data, result.current.isLoading);
    await act(async () => {});
    shown.push(result.current.data?.[0]);
  };
  await show(() => rerender({ tag: 'defi' }));
  await show(() => rerender({ tag: 'defi' }));
  await show(() => rerender({ tag: 'nft' }));
  await show(() => {
    store.dispatch(actionSetAppLanguage('ru'));
  });
  expect(shown).toEqual([
    ...[undefined, true, 'en defi'],
    ...[['en defi'], false, 'en defi'],
    ...[undefined, true, 'en nft'],
    ...[undefined, true, 'ru nft'],
  ]);
  expect(load).toHaveBeenCalledTimes(3);
});
