import { act, renderHook } from '@testing-library/react-native';

import type { FilterCheckBoxParams, FilterId } from './commonFilterScreens';
import { useCheckedIds } from './useCheckedIds';

const items = (ids: FilterId[]) => ids.map((id) => ({ id, name: String(id) }));

function open(params: Partial<FilterCheckBoxParams>) {
  const reports: unknown[] = [];
  const { result } = renderHook(() =>
    useCheckedIds({
      title: '',
      data: items([1, 2, 3]),
      onSubmit: (ids) => reports.push(ids),
      onSelectCondition: (condition) => reports.push(condition),
      ...params,
    }),
  );
  return { reports, checked: result };
}

test('a list reports every change, and falls back to "or" below two choices', () => {
  const { reports, checked } = open({ selectedIds: [2], condition: 'and' });
  for (const id of [3, 2, undefined]) act(() => checked.current.toggle(id));
  act(() => checked.current.reset());
  expect(reports).toEqual(['or', [2, 3], [3], 'or', []]);
  expect(checked.current.condition).toBe('or');
});

test.each([
  ['its first row', [1, 2], [1]],
  ['nothing, when that row stands for all', [null, 2], []],
])('a reset of a single choice leaves %s', (_case, ids, expected) => {
  const { reports, checked } = open({
    data: items(ids),
    isSelectOnlyOne: true,
    onSelectCondition: undefined,
  });
  act(() => checked.current.toggle(2));
  act(() => checked.current.toggle(2));
  act(() => checked.current.reset());
  expect(reports).toEqual([[2], [2], expected]);
});

test('the early-stage switch empties the list and keeps it empty', () => {
  const switched: boolean[] = [];
  const { reports, checked } = open({
    selectedIds: [1],
    onSelectCondition: undefined,
    onChangeEarlyStageOnly: (isEnabled) => switched.push(isEnabled),
  });
  act(() => checked.current.changeEarlyStageOnly(true));
  act(() => checked.current.toggle(2));
  expect(checked.current.ids).toEqual([]);
  act(() => checked.current.changeEarlyStageOnly(false));
  act(() => checked.current.toggle(2));
  expect([switched, reports]).toEqual([[true, false], [[2]]]);
});
