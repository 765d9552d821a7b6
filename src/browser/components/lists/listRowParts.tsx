import { isValidElement, type CSSProperties } from 'react';
import { View } from 'react-native';

import type {
  Figures,
  Line,
  Names,
  PartButtonProps,
  RowButtonProps,
  RowLinesProps,
} from '@/components/lists/listRowParts';
import { createStyles, growingShares, row, shares } from '@/components/lists/listStyles';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { useGetRAppIsFontScale } from '@/core/store';
import { StyleGuide, TypographyTypes, useThemeStyles } from '@/theme';

import './listRowParts.css';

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

export function PartButton({ onPress, hasNames, children }: PartButtonProps) {
  const { names } = useLetters();
  return (
    <button
      type="button"
      className="list-row"
      style={hasNames ? { ...boxes.namesPart, minWidth: names } : boxes.figuresPart}
      disabled={!onPress}
      onClick={onPress}
    >
      {children}
    </button>
  );
}

export function RowLines({ text1, text2, color1, isLast }: RowLinesProps) {
  const { text, greyText } = useThemeStyles(createStyles);
  const { large, regular } = useLetters();
  return (
    <div className="list-row-lines" style={isLast ? boxes.lastLines : boxes.lines}>
      {drawLine(text1, large(0), color1 ?? text.color, 0)}
      {drawLine(text2, regular(0), greyText.color, 0)}
    </div>
  );
}

export function NameColumn({ icon, text1, text2 }: Names) {
  const { text, greyText } = useThemeStyles(createStyles);
  const { large, regular, sureFit, names } = useLetters();
  return (
    <div style={{ ...boxes.first, minWidth: names }}>
      <RoundPicture uri={icon} size={32} name={text1} />
      <div className="list-row-lines" style={boxes.names}>
        {drawLine(text1, large(0), text.color, sureFit.first)}
        {drawLine(text2, regular(0), greyText.color, sureFit.first)}
      </div>
    </div>
  );
}

export function FigureColumns({ second, third }: { second: Figures; third: Figures }) {
  const { text, greyText } = useThemeStyles(createStyles);
  const { large, small, sureFit, last } = useLetters();
  return (
    <>
      <div className="list-row-lines" style={boxes.second}>
        {drawLine(second.text1, large(lengthOf(second.text1)), text.color, sureFit.second)}
        {drawLine(second.text2, small(lengthOf(second.text2)), second.color2 ?? text.color, sureFit.second)}
      </div>
      <div
        className="list-row-lines"
        style={{ ...boxes.third, width: third.share ? inWindow(third.share) : last }}
      >
        {drawLine(third.text1, large(lengthOf(third.text1)), text.color, sureFit.third)}
        {drawLine(third.text2, small(lengthOf(third.text2)), third.color2 ?? greyText.color, sureFit.third)}
      </div>
    </>
  );
}

const lengthOf = (line: Line) => (isValidElement(line) ? 0 : `${line ?? ''}`.length);

function drawLine(line: Line, font: string, color: string, sureFit: number) {
  if (isValidElement(line)) return <div style={boxes.element}>{line}</div>;
  if (line === undefined || line === null || line === '') return null;
  return (
    <div dir="auto" className={lengthOf(line) > sureFit ? 'list-row-cut' : undefined} style={{ font, color }}>
      {line}
    </div>
  );
}

/** The fonts of the lines, how many letters of them have room in each column on any phone, and the columns' widths. */
const useLetters = () => (useGetRAppIsFontScale() ? growingLetters : fixedLetters);

/** The font of a line with so many letters. */
type WriteFont = (length: number) => string;

// A column of figures is a good quarter of the window wide, and a letter somewhat higher than wide.
const LETTERS_ROOM = 46;
const USUAL_LENGTH = 9;

/** No figure is ever cut, since it would pass for another one: long ones are smaller. */
const fitSize = (size: string, length: number) => `min(${size}, ${LETTERS_ROOM / length}vw)`;

const fixedLetters = {
  ...describeFonts(
    (size) => (length) => (length > USUAL_LENGTH ? fitSize(`${size}px`, length) : `${size}px`),
  ),
  ...describeWidths(shares),
  sureFit: { first: 5, second: 12, third: 9 },
};

/** They grow with the text size of the browser until the column is full. */
const growingLetters = {
  ...describeFonts((size) => {
    const usual = fitSize(`${size / 16}rem`, USUAL_LENGTH);
    return (length) => (length > USUAL_LENGTH ? fitSize(`${size / 16}rem`, length) : usual);
  }),
  ...describeWidths(growingShares),
  sureFit: { first: 0, second: 0, third: 0 },
};

/** As `useColumnWidths` has them. */
function describeWidths({ names, last }: typeof shares) {
  return { names: inWindow(names), last: inWindow(last) };
}

function inWindow(share: number) {
  return `${share * 100}vw`;
}

function describeFonts(sizeOf: (size: number) => WriteFont) {
  const font = (type: TypographyTypes): WriteFont => {
    const { fontSize = 0, fontFamily } = StyleGuide.typography[type];
    const writeSize = sizeOf(fontSize);
    return (length) => `${writeSize(length)} ${fontFamily}`;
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
  first: { ...row.first, gap, display: 'flex', alignItems: 'center' },
  names: { gap, flex: 1, textAlign: 'left' },
  second: { ...row.second, gap, textAlign: 'right' },
  third: { ...row.third, gap, textAlign: 'right' },
  namesPart: { flex: 1 },
  figuresPart: { width: 'auto', minWidth: 0 },
  lines: { ...row.lines, textAlign: 'left' },
  lastLines: { ...row.lastLines, textAlign: 'right' },
  element: { display: 'flex', justifyContent: 'flex-end' },
} satisfies Record<string, CSSProperties>;
