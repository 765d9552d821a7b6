import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { drawSlices } from '@/components/pie/drawSlices';
import type { Translate } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

import { bands, markerColor, moodOf, placeMarker } from './dial';
import { MarketWidgetItemContainer } from './MarketWidgetItemContainer';

const DIAL = 115;
/** The lowest part of the dial, where the ring has its gap, is cut off. */
const SHOWN_HEIGHT = 100;
const MARKER = 22;

/** The mood of the market today, on a dial from fear to greed. */
export function FearGreed({ value, t }: { value: number; t: Translate }) {
  return (
    <MarketWidgetItemContainer title={t('MARKET_WIDGETS.FEAR_GREED.title')} style={styles.card}>
      <FearGreedChart value={value} width={DIAL} t={t} />
    </MarketWidgetItemContainer>
  );
}

const styles = StyleSheet.create({ card: { flexGrow: 0, width: DIAL + 26 } });

// The first slice is the gap at the bottom.
const slices = drawSlices([40, ...bands.map(({ share }) => share)], -1, {
  innerRadius: 46,
  outerRadius: 57.5,
  padAngle: 0.02,
});

function FearGreedChart({ value, width, t }: { value: number; width: number; t: Translate }) {
  const marker = placeMarker(value, width);

  return (
    <View style={[dial.frame, { width }]}>
      <View style={{ width, height: width, transform: [{ rotate: '128deg' }] }}>
        <Svg width={width} height={width} viewBox={`${-width / 2} ${-width / 2} ${width} ${width}`}>
          {bands.map(({ color }, index) => (
            <Path key={color} d={slices[index + 1]} fill={color} />
          ))}
        </Svg>
      </View>
      <View
        style={[
          dial.marker,
          { left: marker.x - MARKER / 2, top: marker.y - MARKER / 2, backgroundColor: markerColor(value) },
        ]}
      />
      <View style={[dial.center, { height: width }]}>
        <Typography type={TypographyTypes.SEMIBOLD24} tone="main">
          {value}
        </Typography>
        <Typography
          type={TypographyTypes.REGULAR10}
          tone="quiet"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={dial.mood}
        >
          {t(`MARKET_WIDGETS.FEAR_GREED.status.${moodOf(value)}`)}
        </Typography>
      </View>
    </View>
  );
}

const dial = StyleSheet.create({
  frame: { height: SHOWN_HEIGHT, overflow: 'hidden' },
  marker: {
    position: 'absolute',
    width: MARKER,
    height: MARKER,
    borderRadius: MARKER / 2,
    borderWidth: 4,
    borderColor: StyleGuide.palette.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
  },
  center: { position: 'absolute', left: 0, right: 0, alignItems: 'center', justifyContent: 'center' },
  mood: { maxWidth: 70, textAlign: 'center' },
});
