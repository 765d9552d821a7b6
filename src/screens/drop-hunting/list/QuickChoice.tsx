import { useRef, type ReactNode } from 'react';

import { FilterButton } from '@/components/controls/FilterButton';
import { Icon } from '@/components/pictures/Icon';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { ChoiceSheet } from '@/components/sheet/ChoiceSheet';

interface QuickChoiceProps<Value> {
  label: string;
  title: string;
  choices: readonly { value: Value; name: string; text: string }[];
  chosen?: Value;
  onChoose: (value: Value) => void;
  /** Stands in the sheet below the choices. */
  children?: ReactNode;
}

/** A button that shows what is chosen, and its sheet. A press on the chosen row takes the choice back. */
export function QuickChoice<Value>({ label, chosen, ...choice }: QuickChoiceProps<Value>) {
  const sheet = useRef<SheetHandle>(null);
  const isChosen = chosen !== undefined;

  return (
    <>
      <FilterButton
        text={choice.choices.find(({ value }) => isChosen && value === chosen)?.name ?? label}
        isSelected={isChosen}
        onPress={() => sheet.current?.present()}
      />
      <ChoiceSheet
        {...choice}
        forwardRef={sheet}
        choices={choice.choices.map((one) => ({ ...one, mark: <Icon name="close" size={16} /> }))}
        chosen={chosen}
      />
    </>
  );
}
