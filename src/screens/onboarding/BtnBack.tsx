import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { useGoBack } from '@/hooks/useGoBack';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { createStyles } from './createStyles';

/** The arrow and the word are one button. */
export function BtnBack() {
  const goBack = useGoBack();
  const { t } = useLocale();
  const { textPrimary } = useThemeStyles(createStyles);

  return (
    <Touchable style={styles.button} touchMargin={2} onPress={goBack}>
      <Icon name="arrow" color={textPrimary.color} />
      <Typography type={TypographyTypes.REGULAR16} style={textPrimary}>
        {t('back')}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', height: 40, flexDirection: 'row', alignItems: 'center', gap: 4 },
});
