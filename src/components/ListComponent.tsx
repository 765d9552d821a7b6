/*
 * Lays out one table row from three columns of up to two lines each. The names and the figures are
 * put together first and then placed in one of two frames: two buttons side by side when the first
 * column has its own `onPress`, otherwise a single row that is a button only if the row has an
 * `onPress`.
 */
import { isValidElement, type ReactElement } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { createStyles } from './listStyles';
import { RoundPicture } from './RoundPicture';
import { Touchable } from './Touchable';

/** A plain text in the column's own style, or a ready element. */
type Line = string | number | null | ReactElement;

interface Column {
  text1?: Line;
  text2?: Line;
}

interface ListComponentProps {
  first: Column & {
    icon?: string | null;
    /** Makes the icon and the names a button of their own. */
    onPress?: () => void;
  };
  second: Column;
  third: Column;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A row of a coin table. Long lists fly through thousands of them: it has no state and as few elements as it can. */
export function ListComponent({ first, second, third, onPress, containerStyle }: ListComponentProps) {
  const styles = useThemeStyles(createStyles);

  // The first column doesn't go through `drawLine`: its upper line appears only if it is a string,
  // and its lower one gets a text element even when empty.
  const names = (
    <>
      <RoundPicture uri={first.icon} size={32} />
      <View style={styles.names}>
        {typeof first.text1 === 'string' && (
          <Typography type={TypographyTypes.SEMIBOLD14} style={styles.text} numberOfLines={1}>
            {first.text1}
          </Typography>
        )}
        <Typography type={TypographyTypes.REGULAR14} style={styles.greyText} numberOfLines={1}>
          {first.text2}
        </Typography>
      </View>
    </>
  );
  const figures = (
    <>
      <View style={styles.secondWrapper}>
        {drawLine(second.text1, TypographyTypes.SEMIBOLD14, styles.text)}
        {drawLine(second.text2, TypographyTypes.SEMIBOLD12, styles.text)}
      </View>
      <View style={styles.thirdWrapper}>
        {drawLine(third.text1, TypographyTypes.SEMIBOLD14, styles.text)}
        {drawLine(third.text2, TypographyTypes.SEMIBOLD12, styles.greyText)}
      </View>
    </>
  );

  // The two buttons are siblings, not nested, so a press on the names never runs the row's
  // `onPress` as well. Without that one the figures stay in place but are disabled.
  if (first.onPress) {
    return (
      <View style={[styles.container, containerStyle]}>
        <Touchable style={styles.firstWrapper} onPress={first.onPress}>
          {names}
        </Touchable>
        <Touchable style={styles.contentView} onPress={onPress} disabled={!onPress}>
          {figures}
        </Touchable>
      </View>
    );
  }

  const content = (
    <>
      <View style={styles.firstWrapper}>{names}</View>
      {figures}
    </>
  );
  return onPress ? (
    <Touchable style={[styles.container, containerStyle]} onPress={onPress}>
      {content}
    </Touchable>
  ) : (
    <View style={[styles.container, containerStyle]}>{content}</View>
  );
}

/**
 * A ready element keeps its own font and colour; `type` and `style` reach plain text only. Just
 * undefined, null and the empty string draw nothing, so the number 0 still appears as "0".
 */
function drawLine(line: Line | undefined, type: TypographyTypes, style: TextStyle) {
  if (isValidElement(line)) return line;
  if (line === undefined || line === null || line === '') return null;
  return (
    <Typography type={type} style={style}>
      {line}
    </Typography>
  );
}
