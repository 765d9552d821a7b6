import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { Fading } from '@/components/layout/Fading';
import { Icon } from '@/components/pictures/Icon';
import { useGetRAppIsFontScale } from '@/core/store';
import { useWords } from '@/i18n';
import { type Colors, growText, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { showAmount, ungroup } from './convertAmounts';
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
  const [isFocused, setIsFocused] = useState(false);

  return (
    <View style={styles.row}>
      <TextInput
        // A comma that the app puts in while somebody types would move the cursor.
        value={isFocused ? ungroup(text) : showAmount(text)}
        onChangeText={onChange}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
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
