import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { EnumWatchListDisplayMethods } from '@/core/enums';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useColors } from '@/theme';

interface NoDataAvailableProps {
  chartHeight: number;
  displayMethod: EnumWatchListDisplayMethods;
}

/** In place of a chart for which there are no prices. */
export function NoDataAvailable({ chartHeight, displayMethod }: NoDataAvailableProps) {
  const { mutedText } = useColors();
  const { t } = useLocale();
  const isBig = displayMethod === EnumWatchListDisplayMethods.chartStandard;

  return (
    <View style={[styles.column, { height: chartHeight }]}>
      <Icon name="chart_empty_placeholder" size={isBig ? 18 : 15} color={mutedText} />
      <Typography type={isBig ? TypographyTypes.REGULAR14 : TypographyTypes.REGULAR13} tone="muted">
        {t('no_data_available')}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center', gap: 4 },
});
