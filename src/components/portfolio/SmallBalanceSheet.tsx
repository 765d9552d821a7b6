import { useState, type ReactNode, type RefObject } from 'react';

import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { ChoiceSheet } from '@/components/sheet/ChoiceSheet';

/** The least value of a holding that is listed, in US dollars, with the key of its text. */
const choices = [
  { text: 'show_all', dollars: 0 },
  { text: 'hide_less_1', dollars: 1 },
  { text: 'hide_less_10', dollars: 10 },
  { text: 'hide_less_100', dollars: 100 },
] as const;

interface SmallBalanceSheetProps {
  forwardRef: RefObject<SheetHandle | null>;
  title: string;
  label: string;
  textOf: (key: (typeof choices)[number]['text']) => string;
  /** In US dollars. */
  saved: number;
  onSave: (dollars: number) => void;
  /** More settings, saved together with this one. */
  children?: ReactNode;
}

/**
 * Which holdings are too small for a portfolio's table. The choice counts once the sheet is closed, in
 * whichever way.
 */
export function SmallBalanceSheet({
  forwardRef,
  title,
  label,
  textOf,
  saved,
  onSave,
  children,
}: SmallBalanceSheetProps) {
  const [chosen, setChosen] = useState(saved);

  return (
    <ChoiceSheet
      forwardRef={forwardRef}
      title={title}
      label={label}
      choices={choices.map(({ text, dollars }) => ({ value: dollars, text: textOf(text) }))}
      chosen={chosen}
      onChoose={setChosen}
      staysOpen
      // Once the sheet is gone, the table may take its time.
      onDismiss={() => setTimeout(() => onSave(chosen))}
    >
      {children}
    </ChoiceSheet>
  );
}
