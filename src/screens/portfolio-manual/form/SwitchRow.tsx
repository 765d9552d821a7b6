import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SwitchStyled } from '@/components/controls/SwitchStyled';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface SwitchRowProps {
  label: string;
  value: boolean;
  onChange: (value: boolean) => void;
  /** Stands beside the label. */
  children?: ReactNode;
}

export function SwitchRow({ label, value, onChange, children }: SwitchRowProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={styles.row}>
      <View style={styles.start}>
        <Typography type={TypographyTypes.REGULAR14} style={styles.label}>
          {label}
        </Typography>
        {children}
      </View>
      <SwitchStyled aria-label={label} value={value} onValueChange={onChange} />
    </View>
  );
}

const createStyles = ({ text }: Colors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
    start: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
    label: { flexShrink: 1, color: text },
  });
