import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';

import { Touchable } from '@/components/controls/Touchable';
import { Card } from '@/components/layout/Card';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { Faces } from '@/components/loaded/Faces';
import { Icon } from '@/components/pictures/Icon';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { readMonths } from './months';
import { TrackChart } from './TrackChart';
import { trackPeriods } from './trackPeriods';
import { useInvestmentTrack } from './useInvestmentTrack';
import { useTrackPeriod } from './useTrackPeriod';

/** How often a fund invested, month by month. */
export function FundDetailInvestmentTrack({ slug }: { slug: string }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const [chosen, choose] = useTrackPeriod();
  const track = useInvestmentTrack(slug, chosen);

  return (
    <View style={styles.block}>
      <View style={styles.periods} accessibilityRole="tablist">
        {trackPeriods.map((period) => (
          <Touchable
            key={period}
            onPress={() => choose(period)}
            accessibilityRole="tab"
            aria-selected={period === chosen}
            touchMargin={8}
            style={[styles.period, period === chosen && styles.chosen]}
          >
            <Typography type={TypographyTypes.SEMIBOLD12} tone="main" numberOfLines={1}>
              {t(`INVESTMENT_TRACK.header_btn.${period}`)}
            </Typography>
          </Touchable>
        ))}
      </View>
      <Card style={styles.box}>
        <Faces
          // The choice is read from the device first.
          of={chosen ? track : { ...track, isLoading: true }}
          skeleton={skeleton}
          nothing={<NoData />}
          isEmpty={(points) => readMonths(points).length === 0}
          isPart
        >
          {(points) => <TrackChart key={chosen} months={readMonths(points)} />}
        </Faces>
      </Card>
    </View>
  );
}

function NoData() {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  return (
    <View style={styles.nothing}>
      <Icon name="no_chart_data" />
      <Typography type={TypographyTypes.REGULAR12} tone="main">
        {t('INVESTMENT_TRACK.no_data')}
      </Typography>
    </View>
  );
}

const skeleton = (
  <ContentLoaderContainer height={234}>
    {[90, 60, 120, 75, 150, 40, 105, 130].map((height, index) => (
      <Rect key={index} x={`${8 + index * 11.5}%`} y={180 - height} width={20} height={height} rx={4} />
    ))}
  </ContentLoaderContainer>
);

const createStyles = ({ field }: Colors) =>
  StyleSheet.create({
    block: { gap: 20 },
    periods: { flexDirection: 'row' },
    period: { flex: 1, height: 28, alignItems: 'center', justifyContent: 'center', borderRadius: 14 },
    chosen: { backgroundColor: field },
    box: { paddingHorizontal: 0, overflow: 'hidden' },
    nothing: { height: 205, alignItems: 'center', justifyContent: 'center', gap: 8 },
  });
