import { StyleSheet, View } from 'react-native';

import { SwitchStyled } from '@/components/controls/SwitchStyled';
import { useLocale } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface PriceAlertSwitchProps {
  text: string;
  value: boolean;
  onChange: (isOn: boolean) => void;
}

/** Whether the alert goes on after its first time. */
export function PriceAlertSwitch({ text, value, onChange }: PriceAlertSwitchProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);

  return (
    <View style={styles.row}>
      <View style={StyleGuide.commonStyles.fl1}>
        <Typography type={TypographyTypes.SEMIBOLD16} tone="main">
          {text}
        </Typography>
        <Typography type={TypographyTypes.REGULAR13} tone="quiet">
          {t('recurring_alert_every_time')}
        </Typography>
      </View>
      <SwitchStyled value={value} onValueChange={onChange} aria-label={text} />
    </View>
  );
}

const createStyles = ({ border }: Colors) =>
  StyleSheet.create({
    row: {
      minHeight: 60,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      borderBottomWidth: 1,
      borderColor: border,
    },
  });
