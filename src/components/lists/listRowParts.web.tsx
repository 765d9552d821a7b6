import { isValidElement, type CSSProperties } from 'react';
import { View } from 'react-native';

import { RoundPicture } from '@/components/pictures/RoundPicture';
import { useGetRAppIsFontScale } from '@/core/store';
import { StyleGuide, TypographyTypes, useThemeStyles } from '@/theme';

import type { Figures, Line, Names, RowButtonProps } from './listRowParts';
import './listRowParts.css';
import { createStyles, row } from './listStyles';

// Here a row is made of the browser's own elements. Every view and text of the toolkit is a layer to the browser,
// and so is every text that may be cut: with a dozen of them a row, sorting the layers takes half of a frame.

export function RowButton({ onPress, style, children }: RowButtonProps) {
  const { container } = useThemeStyles(createStyles);
  return (
    <button type="button" className="list-row" style={style ? undefined : boxes.row} onClick={onPress}>
      {style ? <View style={[StyleGuide.commonStyles.fl1, container, style]}>{children}</View> : children}
    </button>
  );
}

export function NameColumn({ icon, text1, text2, width }: Names) {
  const { text, greyText } = useThemeStyles(createStyles);
  const { large, regular, sureFit } = useLetters();
  return (
    <div style={width ? { ...boxes.first, width } : boxes.first}>
      <RoundPicture uri={icon} size={32} name={text1} />
      <div className="list-row-lines" style={boxes.names}>
        {drawLine(text1, large, text.color, sureFit.first)}
        {drawLine(text2, regular, greyText.color, sureFit.first)}
      </div>
    </div>
  );
}

export function FigureColumns({ second, third }: { second: Figures; third: Figures }) {
  const { text, greyText } = useThemeStyles(createStyles);
  const { large, small, sureFit } = useLetters();
  return (
    <>
      <div className="list-row-lines" style={withShare(boxes.second, second)}>
        {drawLine(second.text1, large, text.color, sureFit.second)}
        {drawLine(second.text2, small, second.color2 ?? text.color, sureFit.second)}
      </div>
      <div className="list-row-lines" style={withShare(boxes.third, third)}>
        {drawLine(third.text1, large, text.color, sureFit.third)}
        {drawLine(third.text2, small, third.color2 ?? greyText.color, sureFit.third)}
      </div>
    </>
  );
}

const withShare = (box: CSSProperties, { flex }: Figures) => (flex ? { ...box, flex } : box);

function drawLine(line: Line, font: string, color: string, sureFit: number) {
  if (isValidElement(line)) return <div style={boxes.element}>{line}</div>;
  if (line === undefined || line === null || line === '') return null;
  return (
    <div
      dir="auto"
      className={`${line}`.length > sureFit ? 'list-row-cut' : undefined}
      style={{ font, color }}
    >
      {line}
    </div>
  );
}

/** The fonts of the lines, and how many letters of them have room in each column on any phone. */
const useLetters = () => (useGetRAppIsFontScale() ? growingLetters : fixedLetters);

const fixedLetters = { ...describeFonts((size) => `${size}px`), sureFit: { first: 5, second: 12, third: 9 } };
const growingLetters = {
  ...describeFonts((size) => `${size / 16}rem`),
  sureFit: { first: 0, second: 0, third: 0 },
};

function describeFonts(writeSize: (size: number) => string) {
  const font = (type: TypographyTypes) => {
    const { fontSize = 0, fontFamily } = StyleGuide.typography[type];
    return `${writeSize(fontSize)} ${fontFamily}`;
  };
  return {
    large: font(TypographyTypes.SEMIBOLD14),
    regular: font(TypographyTypes.REGULAR14),
    small: font(TypographyTypes.SEMIBOLD12),
  };
}

const { gap } = row;
const boxes = {
  row: { paddingBlock: row.padding },
  first: { ...row.first, gap, display: 'flex', alignItems: 'center', flexShrink: 0 },
  names: { gap, flex: 1, textAlign: 'left' },
  second: { ...row.second, gap, textAlign: 'right' },
  third: { ...row.third, gap, textAlign: 'right' },
  element: { display: 'flex', justifyContent: 'flex-end' },
} satisfies Record<string, CSSProperties>;
