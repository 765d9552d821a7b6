import { StyleSheet, View } from 'react-native';

import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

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
  const styles = useThemeStyles(createStyles);

  return (
    <View style={styles.row}>
      <Typography type={TypographyTypes.REGULAR15} style={styles.text}>
        {t(value ? 'on' : 'off')}
      </Typography>
      <SwitchStyled aria-label={label} value={value} onChange={onChange} />
    </View>
  );
}

const createStyles = ({ quietText }: Colors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 15 },
    text: { color: quietText },
  });
