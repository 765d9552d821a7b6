import { useLayoutEffect, useRef, useState } from 'react';
import { Text, type LayoutChangeEvent, type TextProps } from 'react-native';

/**
 * Android shrinks a text to its line when the text changes, but not when only its room does: of an amount beside a
 * growing neighbour, the currency's sign alone would stay. So a text that has become narrower is made anew.
 */
export function FittingText({ onLayout, ...textProps }: TextProps) {
  const { children } = textProps;
  const [turn, setTurn] = useState(0);
  const width = useRef(0);
  const writtenAt = useRef(0);
  useLayoutEffect(() => {
    writtenAt.current = Date.now();
  }, [children]);

  const fit = (event: LayoutChangeEvent) => {
    const { layout } = event.nativeEvent;
    const isWritten = Date.now() - writtenAt.current < SETTLING_MS;
    if (layout.width < width.current && !isWritten) setTurn(turn + 1);
    width.current = layout.width;
    onLayout?.(event);
  };

  return <Text key={turn} {...textProps} onLayout={fit} />;
}

/** Within this time, a new text has told the room that it takes. */
const SETTLING_MS = 500;
