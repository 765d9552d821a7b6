import { useRef, useState } from 'react';
import { StyleSheet, TextInput, View, type TextInputSelectionChangeEvent } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { Fading } from '@/components/layout/Fading';
import { Icon } from '@/components/pictures/Icon';
import { useGetRAppIsFontScale } from '@/core/store';
import { useWords } from '@/i18n';
import { tellsOnlyMovedCursor } from '@/platform/fields';
import { type Colors, growText, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { showAmount, ungroup, writeTyped } from './convertAmounts';
import { CurrencyPicture } from './CurrencyPicture';

interface AmountFieldProps {
  text: string;
  /** Unknown while its list is on the way. */
  currency?: { symbol: string; image?: { x60: string } };
  onChange: (text: string) => void;
  onPressCurrency: () => void;
}

export function AmountField({ text, currency, onChange, onPressCurrency }: AmountFieldProps) {
  const styles = useThemeStyles(createStyles);
  const isFontScale = useGetRAppIsFontScale();
  const { done } = useWords();
  const shown = showAmount(text);
  const plain = writeTyped(text);
  const { isPlain, ...editing } = useEditing(shown, plain);

  return (
    <View style={styles.row}>
      <TextInput
        {...editing}
        value={isPlain ? plain : shown}
        onChangeText={onChange}
        inputMode="decimal"
        // An iPhone's number pad has no key that closes it.
        inputAccessoryViewButtonLabel={done}
        aria-label={currency?.symbol}
        allowFontScaling={isFontScale}
        style={isFontScale ? growText(styles.amount) : styles.amount}
      />
      {currency ? (
        <Fading key="currency">
          <Touchable onPress={onPressCurrency} style={styles.currency}>
            <CurrencyPicture symbol={currency.symbol} icon={currency.image?.x60} size={24} />
            <Typography type={TypographyTypes.SEMIBOLD16} tone="main">
              {currency.symbol}
            </Typography>
            <Icon name="arrow" style={styles.arrow} />
          </Touchable>
        </Fading>
      ) : (
        <ActivityIndicatorComponent />
      )}
    </View>
  );
}

type Selection = { start: number; end: number };

/**
 * A comma that the app puts in while somebody types would move the cursor, so a field has none until it is left. When
 * they go, phones would put the cursor elsewhere, too: it stays behind the digit that was touched.
 */
function useEditing(shown: string, plain: string) {
  const [isPlain, setIsPlain] = useState(false);
  const [selection, setSelection] = useState<Selection>();
  const touched = useRef<Selection>(undefined);
  const frame = useRef(0);

  // Counted from the end: that is where a tiny number is corrected, which has become longer without its exponent.
  const findPlace = (place: number) => plain.length - ungroup(shown.slice(place)).length;
  const removeCommas = () => {
    setIsPlain(true);
    if (!touched.current) return;
    const { start, end } = touched.current;
    setSelection({ start: findPlace(start), end: findPlace(end) });
  };

  return {
    isPlain,
    selection,
    // Where the cursor is comes right behind the focus.
    onFocus: () => {
      frame.current = requestAnimationFrame(removeCommas);
    },
    onSelectionChange: ({ nativeEvent }: TextInputSelectionChangeEvent) => {
      touched.current = nativeEvent.selection;
      // From here on the cursor is the person's own.
      setSelection(undefined);
    },
    // The first key may be quicker.
    onChange: () => {
      cancelAnimationFrame(frame.current);
      setIsPlain(true);
      setSelection(undefined);
    },
    onBlur: () => {
      cancelAnimationFrame(frame.current);
      if (!tellsOnlyMovedCursor) touched.current = undefined;
      setIsPlain(false);
      setSelection(undefined);
    },
  };
}

const createStyles = ({ text }: Colors) => {
  const { typography } = StyleGuide;
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 64, paddingHorizontal: 16 },
    amount: {
      ...typography[TypographyTypes.SEMIBOLD18],
      flex: 1,
      minWidth: 0,
      height: '100%',
      padding: 0,
      // The cursor shows the focus; a browser would draw a box inside the card.
      outlineWidth: 0,
      outlineStyle: 'solid',
      color: text,
    },
    currency: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
    arrow: { width: 16, height: 16, transform: [{ rotate: '-90deg' }] },
  });
};
