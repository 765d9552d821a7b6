import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckBox } from '@/components/controls/CheckBox';
import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { type Colors, type ImageName, Typography, TypographyTypes, useThemeStyles } from '@/theme';

export interface ChoiceRowProps {
  text: string;
  isChosen: boolean;
  onPress: () => void;
  /** Others can be chosen beside it. */
  isOneOfMany?: boolean;
  icon?: ImageName;
  /** The colour of the dot in front of the text. */
  color?: string;
  /** Takes the place of the tick behind the chosen one. */
  mark?: ReactNode;
}

/** One of the things that a sheet offers. */
export function ChoiceRow({ text, isChosen, onPress, isOneOfMany, icon, color, mark }: ChoiceRowProps) {
  const styles = useThemeStyles(createStyles);
  const isTold = isChosen && !isOneOfMany;
  return (
    <Touchable
      onPress={onPress}
      accessibilityRole={isOneOfMany ? 'checkbox' : 'radio'}
      aria-checked={isChosen}
      aria-label={text}
      style={styles.row}
    >
      {icon && <Icon name={icon} style={styles.icon} />}
      {color && <View style={[styles.dot, { backgroundColor: color }]} />}
      <Typography
        type={isTold ? TypographyTypes.SEMIBOLD16 : TypographyTypes.REGULAR16}
        tone="main"
        numberOfLines={2}
        style={styles.text}
      >
        {text}
      </Typography>
      {isOneOfMany && <CheckBox isSelected={isChosen} />}
      {isTold && (mark ?? <Icon name="check_selected" style={styles.icon} />)}
    </Touchable>
  );
}

const createStyles = ({ border, accent }: Colors) =>
  StyleSheet.create({
    row: {
      minHeight: 52,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingVertical: 6,
      borderBottomWidth: 1,
      borderColor: border,
    },
    icon: { width: 20, height: 20, tintColor: accent },
    dot: { width: 8, height: 8, borderRadius: 4 },
    text: { flex: 1 },
  });
