import { Touchable } from '@/components/controls/Touchable';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { createStyles } from './createStyles';

export function BtnSkip({ onPress }: { onPress: () => void }) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);

  return (
    <Touchable style={styles.pill} touchMargin={3} onPress={onPress}>
      <Typography type={TypographyTypes.UI_Elements_12_M} tone="main">
        {t('skip')}
      </Typography>
    </Touchable>
  );
}
