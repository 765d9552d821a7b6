import { useBottomSheetModal } from '@gorhom/bottom-sheet';
import {
  useEffect,
  useRef,
  type KeyboardEvent as FrameKeyboardEvent,
  type PropsWithChildren,
  type UIEvent,
} from 'react';

import { onBackPress } from '@/platform/backButton';

/** Stands around an open sheet and its backdrop: the back key and Escape close it, and the keyboard stays within. */
export function SheetFrame({ children }: PropsWithChildren) {
  const { dismiss } = useBottomSheetModal();
  const frame = useRef<HTMLDivElement>(null);

  useEffect(() => onBackPress(() => dismiss()), [dismiss]);

  useEffect(() => {
    const closeOnEscape = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || event.defaultPrevented) return;
      // One press closes one sheet, also when there is another one below.
      event.preventDefault();
      dismiss();
    };
    document.addEventListener('keydown', closeOnEscape);
    return () => document.removeEventListener('keydown', closeOnEscape);
  }, [dismiss]);

  useEffect(() => {
    const opener = document.activeElement;
    const title = frame.current?.querySelector('h1, [role="heading"]')?.textContent;
    if (title) frame.current?.setAttribute('aria-label', title);
    frame.current?.focus({ preventScroll: true });
    return () => {
      // A sheet that makes way for another one leaves the focus there.
      if (document.activeElement !== document.body || !(opener instanceof HTMLElement)) return;
      opener.focus({ preventScroll: true });
    };
  }, []);

  return (
    <div
      ref={frame}
      role="dialog"
      aria-modal
      tabIndex={-1}
      onKeyDown={keepFocusWithin}
      onScrollCapture={keepInPlace}
      style={{ position: 'absolute', inset: 0, outline: 'none' }}
    >
      {children}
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

function keepFocusWithin(event: FrameKeyboardEvent<HTMLDivElement>) {
  if (event.key !== 'Tab') return;
  const frame = event.currentTarget;
  const stops = [
    ...frame.querySelectorAll<HTMLElement>('a[href], button, input, textarea, [tabindex="0"]'),
  ].filter((stop) => !stop.matches(':disabled, [tabindex="-1"]'));
  const [last, next] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
  if (event.target !== last && !(event.shiftKey && event.target === frame)) return;
  event.preventDefault();
  next?.focus();
}
