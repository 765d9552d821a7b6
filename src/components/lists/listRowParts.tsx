import { isValidElement, type ReactElement, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { useGetRAppIsFontScale } from '@/core/store';
import { Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { createStyles, useColumnWidths } from './listStyles';

/** A plain text in the column's own style, which is the cheapest to draw, or a ready element. */
export type Line = string | number | null | undefined | ReactElement;

export interface Names {
  icon?: string | null;
  text1?: string | null;
  text2?: Line;
}

export interface Figures {
  text1?: Line;
  text2?: Line;
  /** The colour of a plain lower line, in place of the column's. */
  color2?: string;
  /** The right column's share of the window's width, in place of the usual one. The title above needs the same. */
  share?: number;
}

export interface RowButtonProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The frame of a row that is one button. */
export function RowButton({ style, ...touchableProps }: RowButtonProps) {
  return <Touchable style={[useThemeStyles(createStyles).container, style]} {...touchableProps} />;
}

export interface PartButtonProps {
  onPress?: () => void;
  /** Takes the room that the figures leave. */
  hasNames?: boolean;
  children: ReactNode;
}

/** One of two buttons in a row. */
export function PartButton({ onPress, hasNames, children }: PartButtonProps) {
  const { namesView, figuresView } = useThemeStyles(createStyles);
  const { names } = useColumnWidths();
  return (
    <Touchable onPress={onPress} disabled={!onPress} style={hasNames ? [namesView, names] : figuresView}>
      {children}
    </Touchable>
  );
}

export interface RowLinesProps {
  text1: Line;
  text2: Line;
  /** The colour of the upper line, in place of the usual one. */
  color1?: string;
  /** Stands at the end of the row and takes the room that is left. */
  isLast?: boolean;
}

/** Two lines of a row that has no columns. */
export function RowLines({ text1, text2, color1, isLast }: RowLinesProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={isLast ? styles.lastLines : styles.lines}>
      {drawLine(text1, TypographyTypes.SEMIBOLD14, color1 ?? styles.text.color)}
      {drawLine(text2, TypographyTypes.REGULAR14, styles.greyText.color)}
    </View>
  );
}

/** The left column. */
export function NameColumn({ icon, text1, text2 }: Names) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={[styles.firstWrapper, useColumnWidths().names]}>
      <RoundPicture uri={icon} size={32} name={text1} />
      <View style={styles.names}>
        {drawLine(text1, TypographyTypes.SEMIBOLD14, styles.text.color)}
        {drawLine(text2, TypographyTypes.REGULAR14, styles.greyText.color)}
      </View>
    </View>
  );
}

/** The middle and the right column. */
export function FigureColumns({ second, third }: { second: Figures; third: Figures }) {
  const styles = useThemeStyles(createStyles);
  const { last } = useColumnWidths(third.share);
  const sureFit = useGetRAppIsFontScale() ? 0 : Math.floor(last.width / CHARACTER_WIDTH);
  return (
    <>
      <View style={styles.secondWrapper}>
        {drawLine(second.text1, TypographyTypes.SEMIBOLD14, styles.text.color, sureFit)}
        {drawLine(second.text2, TypographyTypes.SEMIBOLD12, second.color2 ?? styles.text.color, sureFit)}
      </View>
      <View style={[styles.thirdWrapper, last]}>
        {drawLine(third.text1, TypographyTypes.SEMIBOLD14, styles.text.color, sureFit)}
        {drawLine(third.text2, TypographyTypes.SEMIBOLD12, third.color2 ?? styles.greyText.color, sureFit)}
      </View>
    </>
  );
}

/** Of a figure in the normal text size: its points and commas make up for wider digits. */
const CHARACTER_WIDTH = 8.7;

/**
 * No figure is ever cut, since the rest would look like another figure: its text shrinks until it fits. Only one that
 * may be too long is allowed to, since many Android phones make such a text smaller even if it fits.
 */
function drawLine(line: Line, type: TypographyTypes, color: string, sureFit = Infinity) {
  if (isValidElement(line)) return line;
  if (line === undefined || line === null || line === '') return null;
  return (
    <Typography type={type} color={color} numberOfLines={1} adjustsFontSizeToFit={`${line}`.length > sureFit}>
      {line}
    </Typography>
  );
}
