import { useRef, useState, type ReactNode } from 'react';

import { Touchable } from '@/components/controls/Touchable';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { useLocaleGlobal } from '@/i18n';

import { PickerSheet } from './PickerSheet';
import { Wheel, type WheelEntry } from './Wheel';

export interface PickerModalProps<Value extends string | number> {
  data: readonly WheelEntry<Value>[];
  selected: Value;
  setSelected: (value: Value) => void;
  /** What opens the list. */
  children: ReactNode;
}

/** Offers one value out of a short list. */
export function PickerModal<Value extends string | number>({
  data,
  selected,
  setSelected,
  children,
}: PickerModalProps<Value>) {
  const { t } = useLocaleGlobal({ screen: 'COMMON_COMPONENTS.PICKER_MODAL' });
  const sheet = useRef<SheetHandle>(null);
  const [pending, setPending] = useState(selected);

  const open = () => {
    setPending(selected);
    sheet.current?.present();
  };

  return (
    <>
      <Touchable onPress={open} touchMargin={10}>
        {children}
      </Touchable>
      <PickerSheet forwardRef={sheet} t={t} onSave={() => setSelected(pending)}>
        <Wheel data={data} value={pending} onChange={setPending} />
      </PickerSheet>
    </>
  );
}
