import { StyleSheet, View } from 'react-native';

import { SwitchStyled } from '@/components/controls/SwitchStyled';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface EarlyStageOnlyProps {
  isEnabled: boolean;
  onChange: (isEnabled: boolean) => void;
}

/** Takes the place of a choice of stages. */
export function EarlyStageOnly({ isEnabled, onChange }: EarlyStageOnlyProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  return (
    <View style={styles.row}>
      <Typography type={TypographyTypes.SEMIBOLD16} tone="main">
        {t('early_stage_only')}
      </Typography>
      <SwitchStyled
        value={isEnabled}
        onChange={() => onChange(!isEnabled)}
        accessibilityLabel={t('early_stage_only')}
      />
    </View>
  );
}

const createStyles = ({ fieldBorder }: Colors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: 48,
      paddingHorizontal: 16,
      borderWidth: 1,
      borderRadius: 10,
      borderColor: fieldBorder,
    },
  });
