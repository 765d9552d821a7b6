import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { EnumWatchListDisplayMethods } from '@/core/enums';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

interface NoDataAvailableProps {
  chartHeight: number;
  displayMethod: EnumWatchListDisplayMethods;
}

/** In place of a chart for which there are no prices. */
export function NoDataAvailable({ chartHeight, displayMethod }: NoDataAvailableProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const isBig = displayMethod === EnumWatchListDisplayMethods.chartStandard;

  return (
    <View style={[styles.column, { height: chartHeight }]}>
      <Icon name="chart_empty_placeholder" size={isBig ? 18 : 15} color={styles.text.color} />
      <Typography type={isBig ? TypographyTypes.REGULAR14 : TypographyTypes.REGULAR13} style={styles.text}>
        {t('no_data_available')}
      </Typography>
    </View>
  );
}

const createStyles = ({ mutedText }: Colors) =>
  StyleSheet.create({
    column: { alignItems: 'center', justifyContent: 'center', gap: 4 },
    text: { color: mutedText },
  });
