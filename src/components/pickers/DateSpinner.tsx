import DateTimePicker from '@react-native-community/datetimepicker';
import { StyleSheet, View } from 'react-native';

import { useGetRAppLanguage, useGetRAppSchemaIsDark } from '@/core/store';

import type { DatePickerProps } from './DateField';

export type DateSpinnerProps = DatePickerProps['pickerProps'] & { onChange: (date: Date) => void };

/** The wheels of a date or a time. */
export function DateSpinner({ onChange, ...pickerProps }: DateSpinnerProps) {
  const isDark = useGetRAppSchemaIsDark();
  const language = useGetRAppLanguage();

  return (
    <View style={styles.centred}>
      <DateTimePicker
        {...pickerProps}
        display="spinner"
        locale={language}
        themeVariant={isDark ? 'dark' : 'light'}
        onValueChange={(_event, date) => onChange(date)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
