import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Icon } from '@/components/pictures/Icon';
import { formatPrice, NOT_AVAILABLE } from '@/core/format';
import type { TLaunchpad } from '@/core/records';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useColors, type ImageName } from '@/theme';

import { ColoredGreenATH } from '../ColoredGreenATH';

/** What the sales of a launchpad come to, in four figures. */
export function OverviewTiles({ launchpad }: { launchpad: TLaunchpad }) {
  const { t } = useLocale();
  const { accent } = useColors();
  const { type, avgRoi, projectsCount, totalFundsRaised } = launchpad;
  const raised = totalFundsRaised && formatPrice(totalFundsRaised, { withLetters: true, preSymbol: '$' });

  const tiles: { icon: ImageName; label: string; roi?: number | null; text?: string | number }[] = [
    { icon: 'widget_current_roi', label: t('OVERVIEW.current_roi'), roi: avgRoi.current ?? null },
    { icon: 'widget_list', label: t('OVERVIEW.total_types', { type }), text: projectsCount },
    { icon: 'widget_ath_roi', label: t('OVERVIEW.ath_roi'), roi: avgRoi.ath ?? null },
    // In dollars, whatever currency the rest is shown in.
    { icon: 'widget_total_raise', label: t('OVERVIEW.total_raise'), text: raised },
  ];

  return (
    <View style={styles.tiles}>
      {tiles.map(({ icon, label, roi, text }) => (
        <Card key={icon} style={styles.tile}>
          <View style={styles.texts}>
            <Typography type={TypographyTypes.Label_12_R} tone="quiet">
              {label}
            </Typography>
            {roi === undefined ? (
              <Typography type={TypographyTypes.Subline_16_SB} tone={text ? 'main' : 'quiet'}>
                {text || NOT_AVAILABLE}
              </Typography>
            ) : (
              <ColoredGreenATH type={TypographyTypes.Subline_16_SB} value={roi} />
            )}
          </View>
          <Icon name={icon} size={20} color={accent} />
        </Card>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tile: { flexBasis: '45%', flexGrow: 1, flexDirection: 'row', gap: 8, padding: 12 },
  texts: { flex: 1, gap: 8 },
});
