import { StyleSheet, View } from 'react-native';

import { Input } from '@/components/controls/Input';
import { ClearButton } from '@/components/filters/ClearButton';
import { readKeypad } from '@/core/format';
import type { TPriceChangeRow } from '@/core/store';
import { useLocale } from '@/i18n';
import { signedPad } from '@/platform/fields';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

type End = 'from' | 'to';

interface PeriodInputsProps {
  row: TPriceChangeRow;
  onChangeText: (end: End, text: string) => void;
}

const placeholders = { from: '0%', to: '100%' };

/** The bounds of the price change over one period. */
export function PeriodInputs({ row, onChangeText }: PeriodInputsProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const period = t(`PERIODS.${row.period}`);

  const renderField = (end: End) => (
    <Input
      key={end}
      label={t(`input.label.${end}`)}
      aria-label={`${period}, ${t(`input.label.${end}`)}`}
      value={row[end]}
      placeholder={placeholders[end]}
      keyboardType={signedPad}
      onChangeText={(text) => onChangeText(end, readKeypad(text))}
      rightRender={() => (row[end] ? <ClearButton onClear={() => onChangeText(end, '')} /> : null)}
      containerStyle={StyleGuide.commonStyles.fl1}
    />
  );

  return (
    <View style={styles.row}>
      <View style={styles.period}>
        <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
          {period}
        </Typography>
      </View>
      {renderField('from')}
      {renderField('to')}
    </View>
  );
}

const createStyles = ({ field }: Colors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'flex-end', gap: 12, paddingHorizontal: 16 },
    period: {
      width: 45,
      height: 45,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 10,
      backgroundColor: field,
    },
  });
