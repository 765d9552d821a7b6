import { StyleSheet, View } from 'react-native';

import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { SwitchStyled } from './SwitchStyled';

interface SettingsSwitchProps {
  /** What the switch turns on and off. */
  label: string;
  value: boolean;
  onChange: () => void;
}

/** The end of a setting's row that is either on or off. */
export function SettingsSwitch({ label, value, onChange }: SettingsSwitchProps) {
  const { t } = useLocale();

  return (
    <View style={styles.row}>
      {/* The switch says it by itself. */}
      <Typography type={TypographyTypes.REGULAR15} tone="quiet" aria-hidden>
        {t(value ? 'on' : 'off')}
      </Typography>
      <SwitchStyled aria-label={label} value={value} onChange={onChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15 },
});
