import { useState, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChoiceChip } from '@/components/controls/ChoiceChip';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { Typography, TypographyTypes } from '@/theme';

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
    <BottomSheetModalCustom
      forwardRef={forwardRef}
      title={title}
      // The table may take long to draw, so the sheet closes first.
      onDismiss={() => setTimeout(() => onSave(chosen))}
      renderContent={() => (
        <>
          <Typography type={TypographyTypes.SEMIBOLD16} tone="main" style={styles.label}>
            {label}
          </Typography>
          <View style={styles.choices} accessibilityRole="radiogroup">
            {choices.map(({ text, dollars }) => (
              <ChoiceChip
                key={text}
                text={textOf(text)}
                isChosen={dollars === chosen}
                isAccented
                onPress={() => setChosen(dollars)}
              />
            ))}
          </View>
          {children}
          <BottomSafeArea />
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({
  label: { paddingVertical: 16 },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
});
