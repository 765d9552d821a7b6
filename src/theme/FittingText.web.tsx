import { useLayoutEffect, useRef } from 'react';
import { Text, type TextProps } from 'react-native';

/** A text of one line that becomes smaller until it fits. */
export function FittingText({ adjustsFontSizeToFit: _, ...textProps }: TextProps) {
  const text = useRef<Text>(null);

  // Any drawing may have changed the text or its room.
  useLayoutEffect(() => {
    const element: unknown = text.current;
    if (!(element instanceof HTMLElement)) return;
    element.style.removeProperty('font-size');
    const { clientWidth, scrollWidth } = element;
    if (scrollWidth <= clientWidth) return;
    const size = parseFloat(getComputedStyle(element).fontSize);
    element.style.fontSize = `${Math.floor((size * clientWidth) / scrollWidth)}px`;
  });

  return <Text ref={text} {...textProps} />;
}
