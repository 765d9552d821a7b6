import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Icon } from '@/components/pictures/Icon';
import { NOT_AVAILABLE, writeDollars } from '@/core/format';
import type { TLaunchpad } from '@/core/records';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useColors, type ImageName } from '@/theme';

import { ColoredGreenATH } from '../ColoredGreenATH';

/** What the sales of a launchpad come to, in four figures. */
export function OverviewTiles({ launchpad }: { launchpad: TLaunchpad }) {
  const { t } = useLocale();
  const { accent } = useColors();
  const { type, avgRoi, projectsCount, totalFundsRaised } = launchpad;
  const raised = totalFundsRaised && writeDollars(totalFundsRaised);

  const tiles: { icon: ImageName; label: string; roi?: number | null; text?: string | number }[] = [
    { icon: 'widget_current_roi', label: t('OVERVIEW.current_roi'), roi: avgRoi?.current ?? null },
    { icon: 'widget_list', label: t('OVERVIEW.total_types', { type }), text: projectsCount },
    { icon: 'widget_ath_roi', label: t('OVERVIEW.ath_roi'), roi: avgRoi?.ath ?? null },
    // In dollars, whatever currency the rest is shown in.
    { icon: 'widget_total_raise', label: t('OVERVIEW.total_raise'), text: raised },
  ];

  return (
    <View style={styles.tiles}>
      {tiles.map(({ icon, label, roi, text }) => (
        <Card key={icon} style={styles.tile}>
          <Typography type={TypographyTypes.Label_12_R} tone="quiet">
            {label}
          </Typography>
          <View style={styles.line}>
            {roi === undefined ? (
              <Typography {...figure} tone={text ? 'main' : 'quiet'}>
                {text || NOT_AVAILABLE}
              </Typography>
            ) : (
              <ColoredGreenATH {...figure} value={roi} />
            )}
            <Icon name={icon} size={20} color={accent} />
          </View>
        </Card>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tile: { flexBasis: '45%', flexGrow: 1, justifyContent: 'space-between', gap: 8, padding: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  figure: { flex: 1 },
});

const figure = {
  type: TypographyTypes.Subline_16_SB,
  numberOfLines: 1,
  adjustsFontSizeToFit: true,
  style: styles.figure,
};
