import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { useLocaleGlobal } from '@/i18n';
import { Typography, TypographyTypes, useColors } from '@/theme';

export function NoTransactions() {
  // The screen of a holding has no such text.
  const { t } = useLocaleGlobal({ screen: 'PORTFOLIO_MANUAL.TAB_TRANSACTIONS' });
  const { isDark, quietText } = useColors();

  return (
    <View style={styles.column}>
      <Icon name={isDark ? 'alerts_empty_dark' : 'alerts_empty_light'} size={60} />
      <Typography type={TypographyTypes.REGULAR16} color={quietText} textAlign="center">
        {t('you_dont_have_transactions')}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 16, paddingVertical: 80 } });
