import { isValidElement, type ReactElement, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { useGetRAppIsFontScale } from '@/core/store';
import { Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { createStyles, useNamesWidth } from './listStyles';

/** A plain text in the column's own style, which is the cheapest to draw, or a ready element. */
export type Line = string | number | null | undefined | ReactElement;

export interface Names {
  icon?: string | null;
  text1?: string | null;
  text2?: Line;
  /** In place of the width that suits the names of coins. The title above needs the same. */
  width?: number | `${number}%`;
}

export interface Figures {
  text1?: Line;
  text2?: Line;
  /** Of a plain lower line, in place of the column's. */
  color2?: string;
  /** The column's share of the room beside the names, in place of the usual one. The title above needs the same. */
  flex?: number;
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
  /** Takes the room that the others leave. */
  isWide?: boolean;
  children: ReactNode;
}

/** One of several buttons in a row. */
export function PartButton({ onPress, isWide, children }: PartButtonProps) {
  const { contentView } = useThemeStyles(createStyles);
  return (
    <Touchable onPress={onPress} disabled={!onPress} style={isWide && contentView}>
      {children}
    </Touchable>
  );
}

export interface RowLinesProps {
  text1: Line;
  text2: Line;
  /** Of the upper line, in place of the usual one. */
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
export function NameColumn({ icon, text1, text2, width }: Names) {
  const styles = useThemeStyles(createStyles);
  const usualWidth = useNamesWidth();
  return (
    <View style={[styles.firstWrapper, { width: width ?? usualWidth }]}>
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
  const isGrowing = useGetRAppIsFontScale();
  const growing = isGrowing && styles.growingColumn;
  return (
    <>
      <View style={[styles.secondWrapper, growing, withShare(second)]}>
        {drawLine(second.text1, TypographyTypes.SEMIBOLD14, styles.text.color, isGrowing)}
        {drawLine(second.text2, TypographyTypes.SEMIBOLD12, second.color2 ?? styles.text.color, isGrowing)}
      </View>
      <View style={[styles.thirdWrapper, growing, withShare(third)]}>
        {drawLine(third.text1, TypographyTypes.SEMIBOLD14, styles.text.color, isGrowing)}
        {drawLine(third.text2, TypographyTypes.SEMIBOLD12, third.color2 ?? styles.greyText.color, isGrowing)}
      </View>
    </>
  );
}

const withShare = ({ flex }: Figures) => (flex ? { flex } : undefined);

/** Large text cuts no figure: it grows only as far as its column has room. */
function drawLine(line: Line, type: TypographyTypes, color: string, isFitting = false) {
  if (isValidElement(line)) return line;
  if (line === undefined || line === null || line === '') return null;
  return (
    <Typography type={type} color={color} numberOfLines={1} adjustsFontSizeToFit={isFitting}>
      {line}
    </Typography>
  );
}
