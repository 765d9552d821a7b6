import { StyleSheet, View } from 'react-native';

import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { usePictureColor } from '@/components/pictures/usePictureColor';
import type { PlatformsType } from '@/core/enums';
import { formatCount, formatPrice } from '@/core/format';
import type { TLaunchpadTrendingItem } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useColors } from '@/theme';

import { writeRoi } from './LaunchpadListWidgetTokenSale';
import { useWidgetBox } from './WidgetFaces';

interface LaunchpadListWidgetTrendingItemProps {
  data: TLaunchpadTrendingItem;
  type: PlatformsType;
  onPress: (launchpad: Pressed) => void;
}

/** A launchpad that many people look at, on a background in the colour of its logo. */
export function LaunchpadListWidgetTrendingItem({
  data,
  type,
  onPress,
}: LaunchpadListWidgetTrendingItemProps) {
  const { t } = useLocale();
  const { isDark } = useColors();
  const { name, image, showAd, viewCount, avgAthRoi, projectCount, totalFundsRaised } = data;
  const ground = { backgroundColor: usePictureColor(image) };
  const ad = { backgroundColor: palette[`${isDark ? 'DM' : 'LM'}_Background/Opacity/Line_Primary 35%`] };
  const views = formatCount(viewCount);

  return (
    <TouchableScaleAnimated onPress={() => onPress(data)} style={[useWidgetBox(), styles.card, ground]}>
      <Typography type={TypographyTypes.UI_Elements_12_R} color={palette['White_70%']}>
        {t('WIDGET.TRENDING.trending_launchpads')}
      </Typography>
      <View style={styles.launchpad}>
        <RoundPicture uri={image} size={28} name={name} />
        <View style={styles.names}>
          <Typography type={TypographyTypes.Label_14_SB} numberOfLines={1} tone="onAccent">
            {name}
          </Typography>
          {viewCount > 500 && (
            <Typography type={TypographyTypes.UI_Elements_12_R} numberOfLines={1} tone="onAccent">
              {`${views} ${t('WIDGET.TRENDING.views')}`}
            </Typography>
          )}
        </View>
      </View>
      <View style={styles.lines}>
        {Number(avgAthRoi) ? <Line label={t('WIDGET.TRENDING.ath_roi')} value={writeRoi(avgAthRoi)} /> : null}
        <Line label={t('WIDGET.TRENDING.total_types', { type })} value={projectCount} />
        <Line
          label={t('WIDGET.TRENDING.total_raise')}
          value={formatPrice(totalFundsRaised, { withLetters: true })}
        />
      </View>
      {showAd && (
        <View style={[styles.ad, ad]}>
          <Typography type={TypographyTypes.UI_Elements_10_M_CAPS} tone="onAccent">
            AD
          </Typography>
        </View>
      )}
    </TouchableScaleAnimated>
  );
}

const Line = ({ label, value }: { label: string; value: string | number }) => (
  <View style={styles.line}>
    <Typography type={TypographyTypes.UI_Elements_12_R} tone="onAccent" style={styles.label}>
      {label}
    </Typography>
    <Typography type={TypographyTypes.SEMIBOLD12} tone="onAccent">
      {value}
    </Typography>
  </View>
);

const { palette } = StyleGuide;

const styles = StyleSheet.create({
  card: { borderRadius: 10, justifyContent: 'space-between' },
  launchpad: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  names: { flex: 1 },
  lines: { gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 6 },
  label: { flexShrink: 1 },
  ad: {
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 22,
    minHeight: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 100,
  },
});
