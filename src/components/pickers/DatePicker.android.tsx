import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';

import { EnumPickerModes } from '@/core/enums';

import { DateField, type DatePickerProps } from './DateField';

/** A field for a date or a time, which the system's dialog asks for. */
export function DatePicker({ pickerProps, setSelected, ...field }: DatePickerProps) {
  const open = () =>
    DateTimePickerAndroid.open({
      ...pickerProps,
      // The system asks for one of the two at a time.
      mode: pickerProps.mode === EnumPickerModes.time ? 'time' : 'date',
      is24Hour: true,
      onValueChange: (_event, date) => setSelected(date),
    });

  return <DateField {...field} mode={pickerProps.mode} onPress={open} />;
}
