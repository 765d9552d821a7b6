import { useEffect, useRef, type PropsWithChildren, type UIEvent } from 'react';

import { DoubleTapShield } from '@/components/navigation/DoubleTapShield';
import { useOverlay } from '@/hooks/useOverlay';

/** Stands around an open sheet and its backdrop, and bears the name of the sheet. */
export function SheetFrame({ onClose, children }: PropsWithChildren<{ onClose: () => void }>) {
  const frame = useRef<HTMLDivElement>(null);
  useOverlay(onClose, frame);

  useEffect(() => {
    const title = frame.current?.querySelector('h1, [role="heading"]')?.textContent;
    if (title) frame.current?.setAttribute('aria-label', title);
  }, []);

  return (
    <div
      ref={frame}
      role="dialog"
      aria-modal
      onScrollCapture={keepInPlace}
      style={{ position: 'absolute', inset: 0 }}
    >
      {children}
      <DoubleTapShield />
    </div>
  );
}

/**
 * The sheet reaches a little beyond the lower edge. A browser that brings a field or a button into view would move
 * the whole sheet up by that.
 */
function keepInPlace({ target, currentTarget }: UIEvent<HTMLDivElement>) {
  if (target instanceof HTMLElement && target.parentElement === currentTarget) target.scrollTop = 0;
}
