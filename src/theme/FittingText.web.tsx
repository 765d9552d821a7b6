import { useLayoutEffect, useRef } from 'react';
import { Text, type TextProps } from 'react-native';

/** A text of one line that becomes smaller until it fits. */
export function FittingText({ adjustsFontSizeToFit: _, ...textProps }: TextProps) {
  const text = useRef<Text>(null);
  const sizes = useRef({ given: '', fitting: '' });

  // Any drawing may have changed the text or its size, and a neighbour its room.
  useLayoutEffect(() => {
    const element: unknown = text.current;
    if (!(element instanceof HTMLElement)) return;
    const { style } = element;
    let seenWidth = -1;

    const fit = () => {
      if (element.clientWidth === seenWidth) return;
      if (style.fontSize === sizes.current.fitting) style.fontSize = sizes.current.given;
      const { clientWidth, scrollWidth } = element;
      if (scrollWidth > clientWidth) {
        const given = style.fontSize;
        const size = parseFloat(getComputedStyle(element).fontSize);
        style.fontSize = `${Math.floor((size * clientWidth) / scrollWidth)}px`;
        sizes.current = { given, fitting: style.fontSize };
      }
      seenWidth = element.clientWidth;
    };
    fit();
    const observer = new ResizeObserver(fit);
    observer.observe(element);
    return () => observer.disconnect();
  });

  return <Text ref={text} {...textProps} />;
}
