import { useRef, useState } from 'react';

import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { useLocaleGlobal } from '@/i18n';

import { DateField, type DatePickerProps } from './DateField';
import { DateSpinner } from './DateSpinner';
import { PickerSheet } from './PickerSheet';

/** A field for a date or a time. */
export function DatePicker({ pickerProps, setSelected, ...field }: DatePickerProps) {
  const { t } = useLocaleGlobal({ screen: 'COMMON_COMPONENTS.DATE_PICKER' });
  const sheet = useRef<SheetHandle>(null);
  const [pending, setPending] = useState(pickerProps.value);

  const open = () => {
    setPending(pickerProps.value);
    sheet.current?.present();
  };

  return (
    <>
      <DateField {...field} mode={pickerProps.mode} onPress={open} />
      <PickerSheet forwardRef={sheet} t={t} onSave={() => setSelected(pending)}>
        <DateSpinner {...pickerProps} value={pending} onChange={setPending} />
      </PickerSheet>
    </>
  );
}
