import { StyleSheet } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { type Colors, type ImageName, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { Touchable, type TouchableProps } from './Touchable';

interface PillProps extends TouchableProps {
  text: string;
  icon?: ImageName;
  /** Something else is chosen than at the start. */
  isSelected?: boolean;
}

/** A short button in a row of controls. Mostly it shows a choice and opens the sheet that changes it. */
export function Pill({ text, icon, isSelected, style, children, ...touchableProps }: PillProps) {
  const styles = useThemeStyles(createStyles);
  const { color } = styles[touchableProps.disabled ? 'disabled' : isSelected ? 'selected' : 'idle'];

  return (
    <Touchable touchMargin={6} aria-label={text} {...touchableProps} style={[styles.pill, style]}>
      {icon && <Icon name={icon} size={14} color={color} />}
      <Typography type={TypographyTypes.SEMIBOLD12} color={color} numberOfLines={1} style={styles.text}>
        {text}
      </Typography>
      {children}
    </Touchable>
  );
}

const createStyles = ({ text, faintText, accent, field }: Colors) => ({
  ...StyleSheet.create({
    pill: {
      flexShrink: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      minHeight: 32,
      paddingHorizontal: 12,
      paddingVertical: 6,
      borderRadius: 16,
      backgroundColor: field,
    },
    text: { flexShrink: 1 },
  }),
  idle: { color: text },
  selected: { color: accent },
  disabled: { color: faintText },
});
