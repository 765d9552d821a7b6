import { EnumPickerModes } from '@/core/enums';
import { useGetRAppLanguage } from '@/core/store';

import { changePart, listPart, partsOf, readParts, type DatePart } from './dateParts';
import type { DateSpinnerProps } from './DateSpinner';
import { Wheel } from './Wheel';

/** The wheels of a date or a time. */
export function DateSpinner({ mode = EnumPickerModes.date, value, onChange, ...limits }: DateSpinnerProps) {
  const words = useGetRAppLanguage()?.startsWith('ru') ? labels.ru : labels.en;

  return (
    <div style={{ display: 'flex', padding: '0 16px' }}>
      {partsOf[mode].map((part) => (
        <Wheel
          key={part}
          label={words[part]}
          data={listPart(part, value, limits)}
          value={readParts(value)[part]}
          onChange={(choice) => onChange(changePart(value, part, choice, limits))}
        />
      ))}
    </div>
  );
}

const labels: Record<'en' | 'ru', Record<DatePart, string>> = {
  en: { day: 'Day', month: 'Month', year: 'Year', hours: 'Hours', minutes: 'Minutes' },
  ru: { day: 'День', month: 'Месяц', year: 'Год', hours: 'Часы', minutes: 'Минуты' },
};
