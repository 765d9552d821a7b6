import { EnumConditions } from '@/core/enums';
import type { TKeyOption, TOfferedRange } from '@/core/records';
import type { TDaySpan, TMinMaxRange, TRange } from '@/core/store';
import type { Loaded } from '@/hooks/loaded';

import type { FilterCheckBoxItem, FilterId, FilterPeriod } from './commonFilterScreens';
import {
  readChosen,
  readCondition,
  readPeriod,
  readRange,
  readRecords,
  writeChosen,
  writeCondition,
  writePeriod,
  writeRange,
} from './filterMembers';
import type { RangeBounds } from './RangeFilterRow';
import { useFilterCopy } from './useFilterCopy';

type Members = Record<string, unknown>;

/** The names of the members that hold a kind of value. */
type Holding<Kind, Of> = string &
  { [Name in keyof Of]-?: NonNullable<Of[Name]> extends Kind ? Name : never }[keyof Of];

type Ids = readonly (string | number)[];

/** What can be chosen; a text or a number is its own name. */
type Choices = readonly (string | number | TKeyOption | FilterCheckBoxItem)[];

/** What there is to choose from, and how to load it. */
type Offer<Data> = Pick<Loaded<Data>, 'data' | 'isLoading' | 'refresh'>;

type Source<Options> = Holding<Choices, Options> | Choices | Offer<Choices>;

/** Where the choices are needn't be said when `options` has them under the member's name. */
type From<Name, Options> =
  Name extends Holding<Choices, Options> ? [from?: Source<Options>] : [from: Source<Options>];

type Ends<Filter> = readonly [low: Holding<number, Filter>, high: Holding<number, Filter>];

/** The same with the bounds of a range. */
type Within<Name, Options> =
  Name extends Holding<TOfferedRange, Options> ? [bounds?: RangeBounds] : [bounds: RangeBounds];

/**
 * A form that edits a filter: its own copy, saved when the form is left, and for each row what it needs to show and
 * change a member, in whichever form the filter keeps it. `options` has the lists and bounds to choose from. A row that
 * needs them says when they are on their way or could not be loaded; the rest of the form works meanwhile.
 */
export function useFilterForm<Filter extends Members, Options extends Members>(
  stored: Filter,
  options: Offer<Options>,
  save: (filter: Filter) => void,
) {
  const { filter, update, set } = useFilterCopy(stored, save);

  const held: Members = filter;
  const change = (member: string, write: (kept: unknown) => unknown) =>
    update((latest) => ({ ...latest, [member]: write(latest[member]) }));

  const choicesOf = (from: string | Choices | Offer<Choices>) => {
    if (typeof from === 'object' && 'length' in from) return { data: from.map(toItem) };
    const [choices, missing]: [unknown, Offer<unknown>] =
      typeof from === 'string' ? [options.data?.[from], options] : [from.data, from];
    return Array.isArray(choices) ? { data: choices.map(toItem) } : { missing };
  };

  const boundsOf = (member: string) => {
    const offered = options.data?.[member];
    if (!offered) return { missing: options };
    const { from: min, to: max } = readRange(offered);
    return { bounds: { min, max } };
  };

  return {
    filter,
    update,
    /** The handler that replaces one member. */
    set,
    reset: (initial: Filter) => update(() => initial),

    /** For a `ListFilterRow`. */
    listOf<Name extends Holding<Ids | { data: Ids }, Filter>>(member: Name, ...[from]: From<Name, Options>) {
      const condition = readCondition(held[member], 'condition');
      return {
        ...choicesOf(from ?? member),
        selectedIds: readChosen(held[member]),
        onSubmit: (ids: FilterId[]) => change(member, (kept) => writeChosen(kept, ids)),
        ...(condition && {
          condition,
          onSelectCondition: (next: EnumConditions) =>
            change(member, (kept) => writeCondition(kept, 'condition', next)),
        }),
      };
    },

    /** For the same row, after `listOf`, where the filter keeps the conditions of its lists together. */
    conditionOf: (member: string & keyof NonNullable<Filter['conditions']>) => ({
      condition: readCondition(held.conditions, member) ?? EnumConditions.or,
      onSelectCondition: (next: EnumConditions) =>
        change('conditions', (kept) => writeCondition(kept, member, next)),
    }),

    /** For a `ListFilterRow` whose filter keeps the chosen records whole. */
    recordsOf(member: Holding<readonly { id: number | string }[], Filter> & Holding<Choices, Options>) {
      const choices = choicesOf(member);
      return {
        ...choices,
        selectedIds: readRecords(held[member]).map(({ id }) => id),
        onSubmit: (ids: FilterId[]) =>
          change(member, () => ids.flatMap((id) => choices.data?.find((record) => record.id === id) ?? [])),
      };
    },

    /** For a `ListFilterRow` with a single choice; the first one stands for all. */
    oneOf<Name extends Holding<string | number, Filter>>(member: Name, choices: Choices) {
      const data = choices.map(toItem);
      const chosen = data.findIndex(({ id }) => id === held[member]);
      return {
        data,
        isSelectOnlyOne: true,
        isSearch: false,
        selectedIds: data.slice(chosen, chosen + 1).map(({ id = null }) => id),
        value: chosen > 0 ? data[chosen]?.name : '',
        onSubmit: ([id]: FilterId[]) => change(member, () => id),
      };
    },

    /** For a `RangeFilterRow`. Where the filter keeps the two ends apart, `member` names both. */
    rangeOf<Name extends Holding<TRange | TMinMaxRange, Filter> | Ends<Filter>>(
      member: Name,
      ...[bounds]: Within<Name, Options>
    ) {
      if (typeof member === 'object') {
        const [low, high] = member;
        return {
          bounds,
          range: readRange({ from: held[low], to: held[high] }),
          onChange: ({ from, to }: TRange) => update((latest) => ({ ...latest, [low]: from, [high]: to })),
        };
      }
      return {
        ...(bounds ? { bounds } : boundsOf(member)),
        range: readRange(held[String(member)]),
        onChange: (range: TRange) => change(member, (kept) => writeRange(kept, range)),
      };
    },

    /** For a `PeriodFilterRow`. */
    periodOf: (member: Holding<FilterPeriod | TDaySpan, Filter>) => ({
      period: readPeriod(held[member]),
      onChange: (period: FilterPeriod) => change(member, (kept) => writePeriod(kept, period)),
    }),
  };
}

function toItem(choice: Choices[number]): FilterCheckBoxItem {
  if (typeof choice !== 'object') return { id: choice, name: String(choice) };
  return 'key' in choice ? { id: choice.key, name: choice.name, icon: choice.image } : choice;
}
