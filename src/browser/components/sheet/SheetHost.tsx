import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import type { PropsWithChildren } from 'react';
import { createPortal } from 'react-dom';

/** In a browser each open sheet brings its own host, above the page: nothing of it is loaded before the first one. */
export function SheetHost({ children }: PropsWithChildren) {
  return createPortal(
    <div style={{ position: 'fixed', inset: 0, pointerEvents: 'none' }}>
      <BottomSheetModalProvider>{children}</BottomSheetModalProvider>
    </div>,
    document.body,
  );
}
