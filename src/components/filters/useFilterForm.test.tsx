import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';

import type { TDropHuntingAvailableFilters, TTokenUnlockFilterOptions } from '@/core/records';
import {
  FundingRoundsListFilterInitialState,
  FundsListFilterInitialState,
  ICOListFilterInitialState,
  initialFilter,
  TokenUnlockListFilterDefault,
  type TDropHuntingFilters,
} from '@/core/store';
import { AppData } from '@/hooks/testing/AppData';
import { useOnLeave } from '@/hooks/useOnLeave';

import { ListFilterRow } from './ListFilterRow';
import { useFilterForm } from './useFilterForm';

jest.mock('@/hooks/useOnLeave');
const mockNavigation = { navigate: jest.fn(), isFocused: jest.fn(() => true) };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));

const leave = () => jest.mocked(useOnLeave).mock.lastCall?.[0]();
const offer = <Data,>(data?: Data) => ({ data, isLoading: false, refresh: jest.fn(async () => {}) });
const bounds = { min: 0, max: 100 };

/** What the form saves after a change, in the form that its filter has. */
function fill<Filter extends Record<string, unknown>, Options extends Record<string, unknown>>(
  stored: Filter,
  options: Options,
  change: (form: ReturnType<typeof useFilterForm<Filter, Options>>) => void,
) {
  const save = jest.fn();
  const { result } = renderHook(() => useFilterForm(stored, offer(options), save));
  act(() => change(result.current));
  leave();
  return save.mock.lastCall?.[0];
}

test('a row changes its member in the form in which the filter keeps it', () => {
  const sales = ICOListFilterInitialState;
  expect(
    fill(sales, { tags: [{ key: 'ai', name: 'AI' }], tokenSaleTypes: ['IDO'] }, (form) => {
      form.listOf('tags').onSubmit(['ai', 'defi']);
      form.listOf('tags').onSelectCondition?.('and');
      form.listOf('tokenSaleTypes').onSubmit(['IDO']);
      form.rangeOf('raise', bounds).onChange({ from: 0 });
      form.periodOf('tokenSaleEndDates').onChange({ from: '2026-01-31' });
    }),
  ).toEqual({
    ...sales,
    tags: { condition: 'and', data: ['ai', 'defi'] },
    tokenSaleTypes: { condition: 'or', data: ['IDO'] },
    raise: { min: 0 },
    tokenSaleEndDates: { start: '2026-01-31', end: '2026-01-31' },
  });

  const rounds = FundingRoundsListFilterInitialState;
  const statuses = [{ id: 'All', name: 'All' }, 'Traded'];
  expect(
    fill(rounds, { funds: [], jurisdictions: ['ch'] }, (form) => {
      form.listOf('leads', 'funds').onSubmit(['a16z']);
      form.listOf('jurisdiction', 'jurisdictions').onSubmit(['ch']);
      form.listOf('stage', ['SEED']).onSubmit(['SEED']);
      form.oneOf('tokenAvailability', statuses).onSubmit(['Traded']);
      form.periodOf('date').onChange({ from: '2026-01-31' });
    }),
  ).toEqual({
    ...rounds,
    leads: { condition: 'or', data: ['a16z'] },
    jurisdiction: { data: ['ch'] },
    stage: ['SEED'],
    tokenAvailability: 'Traded',
    date: { from: '2026-01-31' },
  });

  const options: Pick<TDropHuntingAvailableFilters, 'tags' | 'ecosystems'> = {
    tags: [
      { id: 4, name: 'AI' },
      { id: 7, name: 'DeFi' },
    ],
    ecosystems: [{ key: 'solana', name: 'Solana' }],
  };
  const drops: TDropHuntingFilters = {};
  expect(
    fill(drops, options, (form) => {
      form.recordsOf('tags').onSubmit([7, 99]);
      form.listOf('ecosystems').onSubmit(['solana']);
      form.conditionOf('ecosystems').onSelectCondition('and');
      form.rangeOf(['totalRaiseMin', 'totalRaiseMax'], bounds).onChange({ to: 5 });
    }),
  ).toEqual({
    tags: [{ id: 7, name: 'DeFi' }],
    ecosystems: ['solana'],
    conditions: { ecosystems: 'and' },
    totalRaiseMax: 5,
  });
});

test('a form in which nothing is another hands back the very same filter', () => {
  const look = (form: { filter: object }) => form.filter;
  expect(fill(FundsListFilterInitialState, {}, look)).toBe(FundsListFilterInitialState);
  expect(
    fill(initialFilter, { tags: ['1'] }, (form) => {
      // A range reports its ends when it is opened, and an open list its condition.
      form.rangeOf('volume', bounds).onChange({});
      form.conditionOf('tags').onSelectCondition('or');
      form.listOf('tags').onSubmit(['1']);
      form.listOf('tags').onSubmit([]);
    }),
  ).toBe(initialFilter);
  expect(fill({ ...initialFilter, tags: ['1'] }, { tags: ['1'] }, (form) => form.reset(initialFilter))).toBe(
    initialFilter,
  );
});

test('a list that could not be loaded opens with the first press after which it is there', async () => {
  const save = jest.fn();
  const Form = ({ options }: { options: ReturnType<typeof offer<TTokenUnlockFilterOptions>> }) => {
    const { listOf } = useFilterForm(TokenUnlockListFilterDefault, options, save);
    return <ListFilterRow label="Tags" {...listOf('tags')} />;
  };
  const range = { from: 0, to: 1 };
  const lists = { tradingOn: [], blockchains: [], categories: [], ecosystems: [] };
  const loaded = offer({
    ...lists,
    tags: [{ key: 'ai', name: 'AI' }],
    marketCap: range,
    fdv: range,
    circulatingSupply: range,
    volume24h: range,
  });

  const options = offer<TTokenUnlockFilterOptions>();
  const { rerender } = render(<Form options={{ ...options, isLoading: true }} />, { wrapper: AppData });
  expect(screen.getByRole('button', { name: 'Tags' })).toBeDisabled();

  rerender(<Form options={options} />);
  const row = screen.getByRole('button', { name: "Couldn't be loaded. Try again" });
  await act(async () => fireEvent.press(row));
  expect(options.refresh).toHaveBeenCalledTimes(1);
  expect(mockNavigation.navigate).not.toHaveBeenCalled();

  options.refresh.mockImplementation(async () => rerender(<Form options={loaded} />));
  await act(async () => fireEvent.press(row));
  expect(mockNavigation.navigate.mock.lastCall?.[1].params).toMatchObject({
    title: 'Tags',
    data: [{ id: 'ai', name: 'AI' }],
  });
});
