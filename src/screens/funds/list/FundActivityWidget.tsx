import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { Icon } from '@/components/pictures/Icon';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, useColors, type TypographyTypes } from '@/theme';

import { drawArc, nameActivity, placeMarker } from './activityGauge';

interface FundActivityWidgetProps {
  /** In percent above or below the usual; none while it loads. */
  activity: number | undefined;
  width: number;
  height: number;
  title: { type: TypographyTypes };
  percent: { type: TypographyTypes };
}

/** How busy investors are, on a scale from red to green. */
export function FundActivityWidget({ activity, width, height, title, percent }: FundActivityWidgetProps) {
  const { t } = useLocale();
  const { positive, negative } = useColors();
  if (activity === undefined) return <ActivityIndicatorComponent wrapper={{ style: styles.spinner }} />;

  const marker = placeMarker(activity);
  const color = activity >= 0 ? positive : negative;

  return (
    <View style={[styles.gauge, { width, height }]}>
      <Svg width={width} height={height} viewBox="12 25 230 110">
        <Defs>
          {stretches.map(({ id, from, to, stops }) => (
            <LinearGradient
              key={id}
              id={id}
              gradientUnits="userSpaceOnUse"
              x1={from[0]}
              y1={from[1]}
              x2={to[0]}
              y2={to[1]}
            >
              {stops.map(([offset, stopColor]) => (
                <Stop key={offset} offset={offset} stopColor={stopColor} />
              ))}
            </LinearGradient>
          ))}
        </Defs>
        {stretches.map(({ id, angles, isEnd }) => (
          <Path
            key={id}
            d={drawArc(...angles)}
            stroke={`url(#${id})`}
            strokeWidth={16.4}
            strokeLinecap={isEnd ? 'round' : 'butt'}
            fill="none"
          />
        ))}
        <Circle cx={marker.x} cy={marker.y} r={10} stroke="#fff" strokeWidth={6} fill="none" />
      </Svg>
      <View style={styles.word}>
        <Typography type={title.type} tone="main" numberOfLines={1} adjustsFontSizeToFit>
          {t(`WIDGET_INVESTMENT_ACTIVITY.status.range_${nameActivity(activity)}`)}
        </Typography>
      </View>
      <View style={styles.percent}>
        <Icon
          name="arrow_up"
          size={0.9 * (StyleGuide.typography[percent.type].fontSize ?? 0)}
          color={color}
          style={activity >= 0 ? styles.rising : styles.falling}
        />
        <Typography type={percent.type} color={color}>
          {`${activity}%`}
        </Typography>
      </View>
    </View>
  );
}

type Stretch = {
  id: string;
  angles: [from: number, to: number];
  /** The ends of the ring are round. They are drawn first, below the stretches between them. */
  isEnd?: boolean;
  from: readonly [x: number, y: number];
  to: readonly [x: number, y: number];
  stops: readonly (readonly [offset: number, color: string])[];
};

const stretches: Stretch[] = [
  {
    id: 'lowest',
    angles: [150, 206.9],
    isEnd: true,
    from: [46.4496, 186.039],
    to: [15.4161, 90.4935],
    stops: [
      [0, '#EE444E'],
      [1, '#F2C965'],
    ],
  },
  {
    id: 'highest',
    angles: [333.7, 390],
    isEnd: true,
    from: [206.545, 77.6518],
    to: [177.521, 167.815],
    stops: [
      [0, '#AAE998'],
      [1, '#16C784'],
    ],
  },
  {
    id: 'low',
    // Between two that only touch, the ground would shine through: this one reaches below the next.
    angles: [206.9, 270],
    from: [126.16, 16],
    to: [34.1062, 75.9899],
    stops: [
      [0, '#F1E368'],
      [0.510417, '#F1C864'],
    ],
  },
  {
    id: 'high',
    angles: [269.5, 333.7],
    from: [126.16, 19.6201],
    to: [224.936, 83.2301],
    stops: [
      [0, '#F1E168'],
      [0.499311, '#B3E581'],
      [1, '#A8E99B'],
    ],
  },
];

const styles = StyleSheet.create({
  gauge: { alignSelf: 'center' },
  spinner: { marginTop: 50 },
  word: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: '20%',
    marginTop: '10%',
  },
  percent: {
    position: 'absolute',
    bottom: '8%',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
  },
  rising: { transform: [{ rotate: '45deg' }] },
  falling: { transform: [{ rotate: '135deg' }] },
});
