import { cloneElement, useContext, type ReactNode } from 'react';
import { Text, type TextProps } from 'react-native';
import createElement from 'react-native-web/dist/exports/createElement';
import IsInText from 'react-native-web/dist/exports/Text/TextAncestorContext';

import './PlainText.css';

/**
 * A text that is only read is one element of the page, and so is each part of it that looks different. Those of the
 * toolkit can also be pressed and measured: their six layers would take a good part of the time in which a screen is drawn.
 */
export function PlainText(props: TextProps) {
  const isInText = useContext(IsInText);
  const { children, style, numberOfLines, allowFontScaling: _, ...more } = props;
  const isPlain =
    (numberOfLines ?? 1) === 1 && Object.keys(more).every((name) => name === 'accessibilityRole');
  if (!isPlain) return <Text {...props} />;
  if (isInText) return createElement('span', { ...more, style, children });

  const element = createElement('div', { ...more, style, children });
  const className = `${element.props.className ?? ''} text${numberOfLines ? ' text-line' : ''}`;
  const text = cloneElement(element, { className, dir: 'auto' });
  return isWritten(children) ? text : <IsInText value={true}>{text}</IsInText>;
}

const isWritten = (children: ReactNode): boolean =>
  Array.isArray(children) ? children.every(isWritten) : typeof children !== 'object' || children === null;
