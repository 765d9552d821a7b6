import { StyleSheet } from 'react-native';

import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { Icon } from '@/components/pictures/Icon';
import { Touchable } from '@/components/controls/Touchable';
import { type Colors, type ImageName, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface FilterRowProps {
  label: string;
  value?: string;
  isHighlighted?: boolean;
  icon?: ImageName;
  isLoading?: boolean;
  onPress: () => void;
}

/** One filter of a form: its name, what it is set to, and the way to change it. */
export function FilterRow({ label, value, isHighlighted, icon, isLoading = false, onPress }: FilterRowProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <Touchable
      onPress={onPress}
      disabled={isLoading}
      aria-busy={isLoading}
      aria-label={value ? `${label}, ${value}` : label}
      style={styles.row}
    >
      {icon && <Icon name={icon} />}
      <Typography type={TypographyTypes.SEMIBOLD16} style={[styles.label, isHighlighted && styles.active]}>
        {label}
      </Typography>
      {isLoading && <ActivityIndicatorComponent />}
      {value ? (
        <Typography type={TypographyTypes.REGULAR14} style={[styles.value, styles.active]}>
          {value}
        </Typography>
      ) : null}
      <Icon name="arrow" style={styles.arrow} />
    </Touchable>
  );
}

const createStyles = ({ text, faintText, fieldBorder, accent }: Colors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      minHeight: 48,
      paddingLeft: 16,
      paddingRight: 12,
      paddingVertical: 8,
      borderWidth: 1,
      borderRadius: 10,
      borderColor: fieldBorder,
    },
    label: { flex: 1, color: text },
    value: { maxWidth: '40%', textAlign: 'right' },
    active: { color: accent },
    arrow: {
      width: 20,
      height: 20,
      transform: [{ rotate: '180deg' }],
      tintColor: faintText,
    },
  });
