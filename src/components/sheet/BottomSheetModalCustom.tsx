import { useImperativeHandle, useRef, useState, type RefObject } from 'react';
import { Keyboard } from 'react-native';

import { LateOverlay } from '@/components/navigation/LateOverlay';
import { lazyScreen } from '@/components/navigation/lazyScreen';

import type { SheetHandle, SheetProps } from './Sheet';

export type { SheetHandle };

const Sheet = lazyScreen(() => import('./Sheet'));

/** Brings the code that the first sheet needs to open. */
export const preloadSheet = Sheet.preload;

/** The sheet that rises from the bottom edge, as high as its content. Until it opens, it costs nothing. */
export function BottomSheetModalCustom({
  forwardRef,
  onDismiss,
  ...props
}: SheetProps & { forwardRef: RefObject<SheetHandle | null> }) {
  const [isOpen, setIsOpen] = useState(false);
  const sheet = useRef<SheetHandle>(null);

  useImperativeHandle(forwardRef, () => ({
    present: () => {
      // The sheet would rise beneath it.
      Keyboard.dismiss();
      setIsOpen(true);
      // One that is just closing comes back.
      sheet.current?.present();
    },
    dismiss: () => {
      if (sheet.current) sheet.current.dismiss();
      else setIsOpen(false);
    },
  }));

  const close = () => {
    setIsOpen(false);
    onDismiss?.();
  };

  if (!isOpen) return null;
  return (
    <LateOverlay onClose={close}>
      <Sheet {...props} handle={sheet} onDismiss={close} />
    </LateOverlay>
  );
}
