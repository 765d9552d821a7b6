import { useRef, useState } from 'react';
import { Text, type LayoutChangeEvent, type TextProps } from 'react-native';

/**
 * Android shrinks a text to its line when it writes the text, but not always when only its room changes: of an amount
 * beside a growing neighbour, the currency's sign alone would stay. So a text that has become narrower is written again.
 */
export function FittingText({ onLayout, style, ...textProps }: TextProps) {
  const [isOther, setOther] = useState(false);
  const width = useRef(0);

  const fit = (event: LayoutChangeEvent) => {
    const { layout } = event.nativeEvent;
    if (layout.width < width.current) setOther(!isOther);
    width.current = layout.width;
    onLayout?.(event);
  };

  return <Text {...textProps} onLayout={fit} style={[style, isOther && SAME_LOOK]} />;
}

/** Nobody sees it, but to Android it makes another text. */
const SAME_LOOK = { textShadowRadius: 0 };
