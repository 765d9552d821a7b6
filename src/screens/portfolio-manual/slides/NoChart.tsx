import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

/** In place of a chart that would show nothing. */
export function NoChart() {
  const { t } = useLocale();
  return (
    <View style={styles.column}>
      <Icon name="chart_empty_placeholder" size={48} />
      <Typography type={TypographyTypes.REGULAR14} tone="quiet">
        {t('CAROUSEL.no_chart_data_available')}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
});
