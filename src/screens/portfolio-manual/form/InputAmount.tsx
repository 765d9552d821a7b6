import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import type { InputProps } from './InputProps';
import { NumberInput } from './NumberInput';
import { isNumber, writeNumber } from './numberTexts';

export function InputAmount({ coin, inputs, form, change }: InputProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const { maximum, isAboveMaximum } = form;

  const error = !isNumber(inputs.amount)
    ? t('input.amount.error.must_be_number')
    : maximum !== undefined && isAboveMaximum
      ? t('input.amount.error.max_$value', { value: writeNumber(maximum) })
      : undefined;

  return (
    <NumberInput
      label={t('input.amount.label')}
      placeholder={t('input.amount.placeholder')}
      value={inputs.amount}
      onChangeText={(amount) => change({ amount })}
      error={error ? { text: error } : undefined}
      rightRender={() => (
        <View style={styles.end}>
          {maximum !== undefined && (
            <Touchable onPress={() => change({ amount: writeNumber(maximum) })} touchMargin={12}>
              <Typography type={TypographyTypes.SEMIBOLD14} tone="accent">
                {t('input.amount.max')}
              </Typography>
            </Touchable>
          )}
          <Typography type={TypographyTypes.REGULAR16} style={styles.unit} numberOfLines={1}>
            {coin.symbol || coin.name}
          </Typography>
        </View>
      )}
    />
  );
}

const createStyles = ({ quietText }: Colors) =>
  StyleSheet.create({
    end: { flexDirection: 'row', alignItems: 'center', gap: 12, maxWidth: '50%' },
    unit: { flexShrink: 1, color: quietText },
  });
