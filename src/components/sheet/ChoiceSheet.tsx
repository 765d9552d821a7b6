import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Typography, TypographyTypes } from '@/theme';

import { BottomSheetModalCustom, type SheetHandle } from './BottomSheetModalCustom';
import { ChoiceRow, type ChoiceRowProps } from './ChoiceRow';

interface ChoiceSheetProps<Value> {
  forwardRef: RefObject<SheetHandle | null>;
  title: string;
  /** What is chosen, where the title doesn't say it. */
  label?: string;
  choices: readonly ({ value: Value } & Pick<ChoiceRowProps, 'text' | 'icon' | 'mark'>)[];
  /** The value of one of them, or of none. */
  chosen?: unknown;
  onChoose: (value: Value) => void;
  /** A choice doesn't close it: more is set below. */
  staysOpen?: boolean;
  onDismiss?: () => void;
  children?: ReactNode;
}

/** The sheet in which one of several things is chosen. */
export function ChoiceSheet<Value>({
  forwardRef,
  title,
  label,
  choices,
  chosen,
  onChoose,
  staysOpen,
  onDismiss,
  children,
}: ChoiceSheetProps<Value>) {
  const choose = (value: Value) => {
    if (staysOpen) return onChoose(value);
    forwardRef.current?.dismiss();
    // What is drawn anew then must not hold up the closing sheet.
    setTimeout(() => onChoose(value));
  };

  return (
    <BottomSheetModalCustom
      forwardRef={forwardRef}
      title={title}
      onDismiss={onDismiss}
      renderContent={() => (
        <>
          {label && (
            <Typography type={TypographyTypes.SEMIBOLD16} tone="main" style={styles.label}>
              {label}
            </Typography>
          )}
          <View accessibilityRole="radiogroup" aria-label={label}>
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

const styles = StyleSheet.create({ label: { paddingTop: 16, paddingBottom: 4 } });
