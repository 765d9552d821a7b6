import type { SortRecord } from '@/components/lists/sortRecord';
import type { ImageName } from '@/theme';

import { CommonFilterBtnSort } from './CommonFilterBtnSort';
import { CommonFilterBtnsSortWrapper } from './CommonFilterBtnsSortWrapper';

interface SortButtonsProps<Key extends string> {
  choices: readonly { value: Key; label: string; icon?: ImageName }[];
  selected?: SortRecord;
  onPress: (sort: SortRecord<Key>) => void;
}

/** What a list can be sorted by. */
export const SortButtons = <Key extends string>({ choices, ...buttons }: SortButtonsProps<Key>) => (
  <CommonFilterBtnsSortWrapper>
    {choices.map((choice) => (
      <CommonFilterBtnSort key={choice.value} {...choice} {...buttons} />
    ))}
  </CommonFilterBtnsSortWrapper>
);
