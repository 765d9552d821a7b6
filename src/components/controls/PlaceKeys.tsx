import type { KeyboardEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { standardActions } from './standardActions';

interface PlaceKeysProps {
  /** What is moved. */
  label: string;
  /** Counted from 0. */
  place: number;
  count: number;
  onMove: (place: number) => void;
  /** Lets go of it at its place. */
  onDrop?: () => void;
  /** It can't be moved just now. */
  isBusy?: boolean;
  /** The places lie one below the other, not side by side. */
  isVertical?: boolean;
}

/** Moves something from place to place by the arrow keys or a screen reader. It fills its parent and draws nothing. */
export function PlaceKeys({
  label,
  place,
  count,
  onMove,
  onDrop,
  isBusy,
  isVertical = false,
}: PlaceKeysProps) {
  const moveTo = (next: number) => {
    const target = Math.max(0, Math.min(count - 1, next));
    if (target !== place) onMove(target);
  };

  const [before, after] = isVertical ? ['ArrowUp', 'ArrowDown'] : ['ArrowLeft', 'ArrowRight'];
  const keyboard = {
    tabIndex: 0 as const,
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key === 'Enter') onDrop?.();
      const target = {
        [before]: place - 1,
        [after]: place + 1,
        Home: 0,
        End: count - 1,
      }[event.key];
      if (target === undefined) return;
      event.preventDefault();
      moveTo(target);
    },
  };
  // A screen reader's swipe up says "increment", and up is where a list begins.
  const increment = isVertical ? -1 : 1;

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      aria-label={label}
      aria-busy={isBusy}
      aria-valuemin={1}
      aria-valuemax={count}
      aria-valuenow={place + 1}
      aria-valuetext={`${place + 1} / ${count}`}
      accessibilityActions={
        onDrop
          ? standardActions('increment', 'decrement', 'activate')
          : standardActions('increment', 'decrement')
      }
      onAccessibilityAction={({ nativeEvent: { actionName } }) => {
        if (actionName === 'activate') onDrop?.();
        else moveTo(actionName === 'increment' ? place + increment : place - increment);
      }}
      onAccessibilityTap={onDrop}
      style={styles.area}
      {...keyboard}
    />
  );
}

const styles = StyleSheet.create({ area: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
