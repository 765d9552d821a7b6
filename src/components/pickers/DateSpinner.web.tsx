import { EnumPickerModes } from '@/core/enums';
import { useWords } from '@/i18n';

import { changePart, listPart, partsOf, readParts } from './dateParts';
import type { DateSpinnerProps } from './DateSpinner';
import { Wheel } from './Wheel';

/** The wheels of a date or a time. */
export function DateSpinner({ mode = EnumPickerModes.date, value, onChange, ...limits }: DateSpinnerProps) {
  const { dateParts, monthNames } = useWords();

  return (
    <div style={{ display: 'flex', padding: '0 16px' }}>
      {partsOf[mode].map((part) => (
        <Wheel
          key={part}
          label={dateParts[part]}
          data={listPart(part, value, limits, monthNames)}
          value={readParts(value)[part]}
          onChange={(choice) => onChange(changePart(value, part, choice, limits))}
        />
      ))}
    </div>
  );
}
