import { StyleSheet } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { Touchable, type TouchableProps } from '@/components/controls/Touchable';
import { type Colors, type ImageName, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface PillButtonProps extends TouchableProps {
  label: string;
  icon?: ImageName;
}

/** Stands beside the switches under the chart, and is as high as they are. */
export function PillButton({ label, icon, ...touchableProps }: PillButtonProps) {
  const styles = useThemeStyles(createStyles);
  const color = touchableProps.disabled ? styles.disabled : styles.enabled;

  return (
    <Touchable {...touchableProps} touchMargin={5} style={styles.pill}>
      {icon && <Icon name={icon} size={14} {...color} />}
      <Typography type={TypographyTypes.SEMIBOLD12} {...color}>
        {label}
      </Typography>
    </Touchable>
  );
}

const createStyles = ({ text, faintText, field }: Colors) => ({
  ...StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      height: 34,
      paddingHorizontal: 12,
      borderRadius: 20,
      backgroundColor: field,
    },
  }),
  enabled: { color: text },
  disabled: { color: faintText },
});
