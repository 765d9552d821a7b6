import { StyleSheet } from 'react-native';

import { CheckBox } from '@/components/controls/CheckBox';
import { Touchable } from '@/components/controls/Touchable';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface PriceAlertCheckBoxProps {
  text: string;
  value: boolean;
  onChange: () => void;
}

/** A way of delivery. */
export function PriceAlertCheckBox({ text, value, onChange }: PriceAlertCheckBoxProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <Touchable
      onPress={onChange}
      accessibilityRole="checkbox"
      aria-checked={value}
      aria-label={text}
      style={styles.chip}
    >
      <Typography type={TypographyTypes.REGULAR14} tone="main" style={styles.text}>
        {text}
      </Typography>
      <CheckBox isSelected={value} />
    </Touchable>
  );
}

const createStyles = ({ fieldBorder }: Colors) =>
  StyleSheet.create({
    chip: {
      flexGrow: 1,
      minHeight: 44,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 8,
      paddingHorizontal: 12,
      paddingVertical: 8,
      borderWidth: 1,
      borderRadius: 10,
      borderColor: fieldBorder,
    },
    text: { flexShrink: 1 },
  });
