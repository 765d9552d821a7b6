import type { ReactNode, RefObject } from 'react';
import { View } from 'react-native';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';

import { BottomSheetModalCustom, type SheetHandle } from './BottomSheetModalCustom';
import { ChoiceRow, type ChoiceRowProps } from './ChoiceRow';

interface ChoiceSheetProps<Value> {
  forwardRef: RefObject<SheetHandle | null>;
  title: string;
  choices: readonly ({ value: Value } & Pick<ChoiceRowProps, 'text' | 'icon' | 'mark'>)[];
  /** The value of one of them, or of none. */
  chosen?: unknown;
  onChoose: (value: Value) => void;
  /** Stands below the choices, or in their place while there are none. */
  children?: ReactNode;
}

/** The sheet in which one of several things is chosen. */
export function ChoiceSheet<Value>({
  forwardRef,
  title,
  choices,
  chosen,
  onChoose,
  children,
}: ChoiceSheetProps<Value>) {
  const choose = (value: Value) => {
    forwardRef.current?.dismiss();
    // What is drawn anew then must not hold up the closing sheet.
    setTimeout(() => onChoose(value));
  };

  return (
    <BottomSheetModalCustom
      forwardRef={forwardRef}
      title={title}
      renderContent={() => (
        <>
          <View accessibilityRole="radiogroup">
            {choices.map(({ value, ...row }, index) => (
              <ChoiceRow key={index} {...row} isChosen={value === chosen} onPress={() => choose(value)} />
            ))}
          </View>
          {children}
          <BottomSafeArea />
        </>
      )}
    />
  );
}
