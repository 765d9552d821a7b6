import { StyleSheet, View } from 'react-native';

import { SwitchStyled } from '@/components/controls/SwitchStyled';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface SwitchFilterRowProps {
  label: string;
  /** What the switch does, in a quiet line. */
  info?: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

/** The row of a filter that is either on or off. */
export function SwitchFilterRow({ label, info, isOn, onChange }: SwitchFilterRowProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={styles.row}>
      <View style={StyleGuide.commonStyles.fl1}>
        <Typography type={TypographyTypes.SEMIBOLD16} tone="main">
          {label}
        </Typography>
        {info && (
          <Typography type={TypographyTypes.REGULAR12} tone="quiet">
            {info}
          </Typography>
        )}
      </View>
      <SwitchStyled value={isOn} onChange={() => onChange(!isOn)} accessibilityLabel={label} />
    </View>
  );
}

const createStyles = ({ fieldBorder }: Colors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      minHeight: 48,
      paddingHorizontal: 16,
      paddingVertical: 8,
      borderWidth: 1,
      borderRadius: 10,
      borderColor: fieldBorder,
    },
  });
