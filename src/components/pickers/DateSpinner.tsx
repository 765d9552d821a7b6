import DateTimePicker from '@react-native-community/datetimepicker';
import { StyleSheet, View } from 'react-native';

import { EnumLanguage } from '@/core/enums';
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
        // American wheels would have AM and PM, whatever the phone is set to.
        locale={language === EnumLanguage.EN ? 'en_GB' : language}
        themeVariant={isDark ? 'dark' : 'light'}
        onValueChange={(_event, date) => onChange(date)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
