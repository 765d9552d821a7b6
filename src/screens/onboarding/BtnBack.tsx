import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { useGoBack } from '@/hooks/useGoBack';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useColors } from '@/theme';

/** The arrow and the word are one button. */
export function BtnBack() {
  const goBack = useGoBack();
  const { t } = useLocale();
  const { text } = useColors();

  return (
    <Touchable style={styles.button} touchMargin={2} onPress={goBack}>
      <Icon name="arrow" color={text} />
      <Typography type={TypographyTypes.REGULAR16} tone="main">
        {t('back')}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', height: 40, flexDirection: 'row', alignItems: 'center', gap: 4 },
});
