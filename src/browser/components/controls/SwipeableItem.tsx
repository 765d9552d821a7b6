import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';

import { FLICK, listenForSwipe } from '@/browser/components/layout/listenForSwipe';
import type { SwipeableItemProps } from '@/components/controls/SwipeableItem';
import { SwipeButtonFace } from '@/components/controls/SwipeButtonFace';
import { RowContext } from '@/components/lists/RowContext';

import './SwipeableItem.css';

/**
 * Tables have dozens of such rows, so a row costs next to nothing until somebody comes near: it listens from the first
 * touch on, and its buttons are drawn once it moves.
 */
export function SwipeableItem({ rightActions, rightActionBtnWidth = 60, children }: SwipeableItemProps) {
  const row = useRef<HTMLDivElement>(null);
  const place = useRef(0);
  const stopListening = useRef<() => void>(undefined);
  const [hasMoved, setHasMoved] = useState(false);
  const width = rightActions.length * rightActionBtnWidth;

  const moveTo = (x: number) => {
    place.current = x;
    if (row.current) row.current.style.transform = x ? `translateX(${x}px)` : '';
  };
  const open = () => {
    setHasMoved(true);
    moveTo(-width);
  };
  const close = () => moveTo(0);

  const listen = () => {
    stopListening.current?.();
    if (!row.current) return;
    const { dataset } = row.current;
    let from = 0;
    stopListening.current = listenForSwipe(row.current, {
      isInner: true,
      // Nothing lies on the left: while the row is closed, a swipe to the right goes to the tabs around it.
      canBegin: (by) => by < 0 || place.current < 0,
      onBegin: () => {
        from = place.current;
        dataset.held = '';
        setHasMoved(true);
      },
      onMove: (by) => moveTo(Math.min(0, Math.max(-width, from + by))),
      onRelease: (_, speed) => {
        delete dataset.held;
        const isOpening = Math.abs(speed) > FLICK ? speed < 0 : place.current < -width / 2;
        moveTo(isOpening ? -width : 0);
      },
    });
  };
  useEffect(() => () => stopListening.current?.(), []);

  // Closes the buttons when the table uses the row for another record.
  const shown = useContext(RowContext);
  const start = useEffectEvent(() => place.current && close());
  useEffect(() => void start(), [shown]);

  return (
    <div className="swipe-frame" onPointerDownCapture={({ isPrimary }) => isPrimary && listen()}>
      <div ref={row} className="swipe-row">
        <div
          className="swipe-content"
          onClickCapture={(event) => {
            if (!place.current) return;
            event.stopPropagation();
            close();
          }}
        >
          {children}
        </div>
        <div className="swipe-buttons">
          {rightActions.map(({ text, onPress, ...face }, index) => (
            <button
              key={index}
              type="button"
              aria-label={text}
              style={{ width: rightActionBtnWidth }}
              // When a dialog closes, the focus returns here: that must not open the buttons again.
              onFocus={({ relatedTarget }) => !relatedTarget?.closest('dialog') && open()}
              onClick={() => {
                close();
                onPress();
              }}
            >
              {hasMoved && (
                <SwipeButtonFace text={text} {...face} isLast={index === rightActions.length - 1} />
              )}
            </button>
          ))}
        </div>
      </div>
    </div>
  );
}
