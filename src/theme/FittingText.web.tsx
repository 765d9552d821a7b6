import { useLayoutEffect, useRef } from 'react';
import { Text, type TextProps } from 'react-native';

/** A text of one line that becomes smaller until it fits, or as small as it may. */
export function FittingText({ adjustsFontSizeToFit: _, minimumFontScale = 0, ...textProps }: TextProps) {
  const text = useRef<Text>(null);
  const sizes = useRef({ given: '', fitting: '' });

  // Any rendering may have changed the text, its size or the room that its neighbours leave.
  useLayoutEffect(() => {
    const element: unknown = text.current;
    if (!(element instanceof HTMLElement)) return;
    const { style } = element;
    // A text that is too wide by less than a pixel needs no ellipsis, which would take whole letters away.
    style.textOverflow = 'clip';
    let seenWidth = -1;

    const fit = () => {
      if (element.clientWidth === seenWidth) return;
      if (style.fontSize === sizes.current.fitting) style.fontSize = sizes.current.given;
      const { clientWidth, scrollWidth } = element;
      if (scrollWidth > clientWidth) {
        const given = style.fontSize;
        const size = sizeOf(element);
        // What is bold or coloured within the text becomes smaller with it.
        for (const part of element.querySelectorAll<HTMLElement>('*'))
          part.style.fontSize = `${sizeOf(part) / sizeOf(part.parentElement ?? element)}em`;
        const smallest = Math.ceil(size * minimumFontScale);
        const fitting = Math.floor((size * clientWidth) / scrollWidth);
        style.fontSize = `${Math.max(fitting, smallest)}px`;
        // Letters don't shrink evenly.
        if (fitting > smallest && element.scrollWidth > element.clientWidth)
          style.fontSize = `${fitting - 1}px`;
        style.textOverflow = fitting < smallest ? 'ellipsis' : 'clip';
        sizes.current = { given, fitting: style.fontSize };
      }
      seenWidth = element.clientWidth;
    };
    fitSoon(fit);
    const observer = new ResizeObserver(fit);
    observer.observe(element);
    // Until its font is loaded, the text is drawn and measured in another one.
    const refit = () => {
      seenWidth = -1;
      fit();
    };
    document.fonts.addEventListener('loadingdone', refit);
    return () => {
      waiting.delete(fit);
      observer.disconnect();
      document.fonts.removeEventListener('loadingdone', refit);
    };
  });

  return <Text ref={text} {...textProps} />;
}

const sizeOf = (element: Element) => parseFloat(getComputedStyle(element).fontSize);

// All are measured in one go. Between the drawing of two texts, each measurement would lay the whole page out anew.
const waiting = new Set<() => void>();

function fitSoon(fit: () => void) {
  if (!waiting.size) {
    queueMicrotask(() => {
      for (const fitText of waiting) fitText();
      waiting.clear();
    });
  }
  waiting.add(fit);
}
