import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { chooseThumb, moveThumb, stopAt } from './slider';
import { THUMB_SIZE } from './sliderStyles';
import { SliderThumb } from './SliderThumb';

interface StopSliderProps {
  /** What each stop stands for. */
  stopLabels: readonly string[];
  /** One thumb, or the two ends of a range. */
  thumbs: readonly { label: string; stop: number }[];
  /** Called with the stops of all thumbs, only when the person moves one. */
  onMove: (stops: number[]) => void;
}

/**
 * A rail with labelled stops; a tap on a label chooses its stop, too. The part before the thumb, or between the thumbs,
 * is blue.
 */
export function StopSlider({ stopLabels, thumbs, onMove }: StopSliderProps) {
  const styles = useThemeStyles(createStyles);
  const [width, setWidth] = useState(0);
  const grabbedAt = useSharedValue(0);
  const held = useSharedValue(0);

  const lastStop = stopLabels.length - 1;
  const railWidth = width - THUMB_SIZE;
  const stops = thumbs.map(({ stop }) => stop);
  const placeOf = (stop: number) => (stop / lastStop) * railWidth;

  const move = (thumb: number, stop: number) => {
    const moved = moveThumb(stops, thumb, stop);
    if (moved[thumb] !== stops[thumb]) onMove(moved);
  };
  const moveTo = (thumb: number, x: number) => move(thumb, stopAt(x - THUMB_SIZE / 2, railWidth, lastStop));
  const thumbAt = (x: number, isRightward: boolean) => {
    'worklet';
    return chooseThumb(stops, ((x - THUMB_SIZE / 2) / railWidth) * lastStop, isRightward);
  };
  const choose = (x: number) => moveTo(thumbAt(x, x - THUMB_SIZE / 2 > placeOf(stops[0] ?? 0)), x);

  // Phones draw on a thread of their own, and only there can the thumb be read as soon as it is set.
  const drag = Gesture.Pan()
    // A drag up or down scrolls the screen.
    .activeOffsetX([-4, 4])
    .failOffsetY([-10, 10])
    .onBegin(({ x }) => grabbedAt.set(x))
    .onStart(({ x }) => held.set(thumbAt(grabbedAt.get(), x > grabbedAt.get())))
    .onUpdate(({ x }) => scheduleOnRN(moveTo, held.get(), x));
  const tap = Gesture.Tap().onEnd(({ x }) => scheduleOnRN(choose, x));

  const [start, end] = stops.length > 1 ? [Math.min(...stops), Math.max(...stops)] : [0, stops[0] ?? 0];

  return (
    <GestureDetector gesture={Gesture.Race(drag, tap)} touchAction="pan-y" userSelect="none">
      <View style={layout.slider} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <View style={styles.area}>
          <View style={styles.rail} />
          {width > 0 && (
            <>
              <Place left={placeOf(start) + THUMB_SIZE / 2} width={placeOf(end) - placeOf(start)}>
                <View style={styles.chosen} />
              </Place>
              {thumbs.map(({ label, stop }, thumb) => (
                <Place key={label} left={placeOf(stop)} width={THUMB_SIZE}>
                  <SliderThumb
                    label={label}
                    stop={stop}
                    lastStop={lastStop}
                    text={stopLabels[stop]}
                    onStep={(next) => move(thumb, next)}
                  />
                </Place>
              ))}
            </>
          )}
        </View>
        <RangeMarks labels={stopLabels} />
      </View>
    </GestureDetector>
  );
}

/** From the first stop to the last, each under its place. */
function RangeMarks({ labels }: { labels: readonly string[] }) {
  const styles = useThemeStyles(createStyles);
  const last = labels.length - 1;
  return (
    // The thumbs say the same to a screen reader.
    <View style={layout.labels} aria-hidden>
      {labels.map((label, index) => (
        <Typography
          key={index}
          type={TypographyTypes.REGULAR12}
          numberOfLines={1}
          adjustsFontSizeToFit
          textAlign={index === 0 ? 'left' : index === last ? 'right' : 'center'}
          style={[styles.label, { minWidth: Math.min(40, NARROWEST_ROW / labels.length - LABEL_GAP) }]}
        >
          {label}
        </Typography>
      ))}
    </View>
  );
}

/** The width that all labels have together on the smallest phones. */
const NARROWEST_ROW = 256;
const LABEL_GAP = 4;

/** A part of the slider that glides to its new place. */
function Place({ left, width, children }: { left: number; width: number; children: React.ReactNode }) {
  const place = useAnimatedStyle(() => ({
    left: withTiming(left, { duration: 120 }),
    width: withTiming(width, { duration: 120 }),
  }));
  return <Animated.View style={[layout.place, place]}>{children}</Animated.View>;
}

const AREA_HEIGHT = 44;
const RAIL_HEIGHT = 4;

const layout = StyleSheet.create({
  // Along its edges a phone takes a drag for the way back.
  slider: { marginHorizontal: 16 },
  place: { position: 'absolute', top: (AREA_HEIGHT - THUMB_SIZE) / 2, height: THUMB_SIZE },
  labels: { flexDirection: 'row', justifyContent: 'space-between', gap: LABEL_GAP },
});

const createStyles = ({ fieldBorder, accent, quietText }: Colors) => {
  const rail = { height: RAIL_HEIGHT, borderRadius: RAIL_HEIGHT };
  return StyleSheet.create({
    area: { height: AREA_HEIGHT, justifyContent: 'center' },
    rail: {
      ...rail,
      marginHorizontal: THUMB_SIZE / 2,
      backgroundColor: fieldBorder,
    },
    chosen: {
      ...rail,
      marginTop: (THUMB_SIZE - RAIL_HEIGHT) / 2,
      backgroundColor: accent,
    },
    label: { flexShrink: 1, color: quietText },
  });
};
