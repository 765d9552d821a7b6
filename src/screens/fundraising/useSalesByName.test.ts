/*
 * Runs the hook on made-up sales, first to the end of a page and then through a search.
 */
import { act, renderHook } from '@testing-library/react-native';

import { AppData } from '@/hooks/testing/AppData';
import { reachEnd } from '@/hooks/testing/reachEnd';

import { useSalesByName } from './useSalesByName';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the sales go on after their first page, and a search leaves those of its projects', async () => {
  const names = ['apple', 'pear'].map((key) => ({ key, name: key }));
  const sales = {
    kind: 'fruits',
    loadNames: async () => names,
    // A row names the project and the `skip` it was asked with; 'all' shows that no projects were
    // passed. One row a page against a total of 2 leaves a second page to load.
    loadPage: async ({ skip, coins = ['all'] }: { skip: number; coins?: string[] }) => ({
      data: coins.map((coin) => `${coin} ${skip}`),
      total: 2,
    }),
    idOf: (sale: string) => sale,
  };
  const { result } = renderHook(() => useSalesByName('past', sales), { wrapper: AppData });
  await act(async () => {});
  await act(async () => {
    reachEnd(result.current.sales);
    await jest.advanceTimersByTimeAsync(250);
  });
  expect(result.current.sales.data).toEqual(['all 0', 'all 50']);
  // Capitals do not matter, so 'PEA' finds pear. The found keys start a new set of pages, hence
  // 'pear 0'.
  await act(async () => result.current.search('PEA'));
  expect(result.current.sales.data).toEqual(['pear 0']);
});
