import { StyleSheet, View } from 'react-native';

import { DatePicker } from '@/components/pickers/DatePicker';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { EnumPickerModes } from '@/core/enums';
import { formatClockTime, formatDateToDDMMYYYY } from '@/core/format';
import { useGetRAppIsFontScale } from '@/core/store';
import { useNow } from '@/hooks/useNow';
import { useLocale } from '@/i18n';

import { pickDay, pickTime } from '../dates';
import type { InputProps } from './InputProps';

/** Before there were coins nothing can have been traded. */
const FIRST_DAY = new Date('2009-01-01T00:00:00Z');

export function InputDate({ inputs, change }: InputProps) {
  const { t } = useLocale();
  const isLargeText = useGetRAppIsFontScale();
  const now = useNow('minute');
  const { date = now } = inputs;

  const setDate = (picked: Date) => {
    analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_MANUAL_TRANSACTION_ACTION_DATE_CLICK);
    change({ date: picked });
  };

  return (
    <View style={isLargeText ? styles.column : styles.row}>
      <DatePicker
        label={t('input.date.label')}
        displayValue={formatDateToDDMMYYYY(date)}
        pickerProps={{
          value: date,
          mode: EnumPickerModes.date,
          minimumDate: FIRST_DAY,
          maximumDate: now,
        }}
        setSelected={(picked) => setDate(pickDay(date, picked))}
        containerStyle={!isLargeText && styles.date}
      />
      <DatePicker
        label={t('input.time.label')}
        displayValue={formatClockTime(date)}
        pickerProps={{ value: date, mode: EnumPickerModes.time }}
        setSelected={(picked) => setDate(pickTime(date, picked))}
        containerStyle={!isLargeText && styles.time}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  column: { gap: 20 },
  date: { flex: 3 },
  time: { flex: 2 },
});
