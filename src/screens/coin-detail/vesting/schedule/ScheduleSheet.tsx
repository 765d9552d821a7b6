import { createContext, useContext, useRef, useState, type PropsWithChildren, type ReactNode } from 'react';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';

import { useVestingModel, VestingContext } from '../VestingContext';

export type SheetContent = { title: string; body: ReactNode };

/** Opens the one sheet of a schedule. How it is drawn depends on the screen: the turned one has a sheet of its own. */
export const ScheduleSheetContext = createContext<(content: SheetContent) => void>(() => {});
export const useOpenSheet = () => useContext(ScheduleSheetContext);

export function ScheduleSheet({ children }: PropsWithChildren) {
  const model = useVestingModel();
  const sheet = useRef<SheetHandle>(null);
  const [content, setContent] = useState<SheetContent>();

  const open = (asked: SheetContent) => {
    setContent(asked);
    sheet.current?.present();
  };

  return (
    <ScheduleSheetContext value={open}>
      {children}
      <BottomSheetModalCustom
        forwardRef={sheet}
        title={content?.title ?? ''}
        renderContent={() => (
          <VestingContext value={model}>
            {content?.body}
            <BottomSafeArea />
          </VestingContext>
        )}
      />
    </ScheduleSheetContext>
  );
}
