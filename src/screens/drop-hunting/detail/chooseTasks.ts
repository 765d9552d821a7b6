import type { TDropHuntingTask } from '@/core/records';

/** The tasks of the selected kinds, or of all kinds. A kind that no longer occurs selects nothing. */
export function chooseTasks(all: readonly TDropHuntingTask[] = [], selectedTypes: readonly string[] = []) {
  const open = all.filter(({ exclusive }) => !exclusive);
  const types = [...new Set(open.map(({ type }) => type))];
  const selected = selectedTypes.filter((type) => types.includes(type));
  return { types, selected, tasks: open.filter(({ type }) => !selected.length || selected.includes(type)) };
}
