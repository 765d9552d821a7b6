import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import type { PlatformsType } from '@/core/enums';
import { formatPrice, NOT_AVAILABLE, writeMultiple } from '@/core/format';
import type { TNumeric } from '@/core/records';
import { useLoaded } from '@/hooks/useLoaded';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { useWidgetBox, WidgetFaces } from './WidgetFaces';

/** What the sales of the last 30 days come to. */
export function LaunchpadListWidgetTokenSale({ type }: { type: PlatformsType }) {
  const { t } = useLocale();
  const box = useWidgetBox();
  const controller = useController(MainController);
  const overview = useLoaded(['ido-platforms/widgets/tokensales', type], () =>
    controller.fetchIdoPlatformsTokensales({ type }),
  );

  return (
    <WidgetFaces of={overview}>
      {({ avgCurrentRoi, avgAthRoi, projectCount, totalFundsRaised }) => (
        <Card style={[box, styles.card]}>
          <View style={styles.line}>
            <Typography type={TypographyTypes.UI_Elements_12_R} tone="main">
              {t('WIDGET.OVERVIEW.overview')}
            </Typography>
            <Typography type={TypographyTypes.UI_Elements_12_R} tone="faint">
              30 D
            </Typography>
          </View>
          <Line label={t('WIDGET.OVERVIEW.current_roi')} value={writeRoi(avgCurrentRoi)} />
          <Line label={t('WIDGET.OVERVIEW.ath_roi')} value={writeRoi(avgAthRoi)} />
          <Line label={t('WIDGET.OVERVIEW.total_types', { type })} value={projectCount} />
          <Line
            label={t('WIDGET.OVERVIEW.total_raise')}
            value={formatPrice(totalFundsRaised, { withLetters: true })}
          />
        </Card>
      )}
    </WidgetFaces>
  );
}

/** An unknown return must not be shown as 0, which would be a total loss. */
export function writeRoi(roi: TNumeric | undefined) {
  const value = parseFloat(String(roi));
  return Number.isNaN(value) ? NOT_AVAILABLE : writeMultiple(value);
}

const Line = ({ label, value }: { label: string; value: string | number }) => (
  <View style={styles.line}>
    <Typography type={TypographyTypes.UI_Elements_12_R} tone="quiet" style={styles.label}>
      {label}
    </Typography>
    <Typography type={TypographyTypes.SEMIBOLD12} tone="main">
      {value}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  card: { justifyContent: 'space-between', gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 6 },
  label: { flexShrink: 1 },
});
