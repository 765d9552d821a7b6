import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { css, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Button } from '@/components/controls/Button';
import { PlaceKeys } from '@/components/controls/PlaceKeys';
import { PagerFrame } from '@/components/layout/PagerFrame';
import { Spinner } from '@/components/layout/Spinner';
import { Icon } from '@/components/pictures/Icon';
import { Photo } from '@/components/pictures/Photo';
import { useLocale, useWords } from '@/i18n';
import { StyleGuide, useColors, useThemeStyles, type Colors } from '@/theme';

import { ACTIVE_CAPTCHA_ZONE_WIDTH, answerOf } from './bonusRules';

interface CustomSliderCaptchaProps {
  /** The picture that shows the place to drag to. */
  dailyChallenge?: string;
  isLoadingChallenge: boolean;
  isLoadingSendDailyBonus: boolean;
  /** Completes once the answer has been taken or refused. */
  onSendDailyBonus: (answer: number) => Promise<void>;
  /** The picture can't be shown: there is no connection, or it was answered on another device. */
  onPictureLost: () => void;
  /** Asks for the picture again. */
  onRetry: () => void;
}

/** A thumb that has to be dragged to the place that a picture shows. */
export function CustomSliderCaptcha({
  dailyChallenge,
  isLoadingChallenge,
  isLoadingSendDailyBonus,
  onSendDailyBonus,
  onPictureLost,
  onRetry,
}: CustomSliderCaptchaProps) {
  const styles = useThemeStyles(createStyles);
  const { accent, onAccent } = useColors();
  const { t } = useLocale();
  const { tryAgain } = useWords();
  const { width } = useWindowDimensions();
  const distance = useSharedValue(0);
  const grabbedAt = useSharedValue(0);
  const isMoved = useSharedValue(false);
  /** Where the thumb is for a screen reader, in steps. */
  const [heard, setHeard] = useState({ of: dailyChallenge, place: 0 });
  const place = heard.of === dailyChallenge ? heard.place : 0;

  // Another picture is another question.
  useEffect(() => distance.set(withTiming(0)), [dailyChallenge, distance]);

  const isBusy = isLoadingSendDailyBonus || isLoadingChallenge;
  const canDrag = !isBusy && dailyChallenge !== undefined;
  const send = async (dragged: number) => {
    setHeard({ of: dailyChallenge, place: Math.round(dragged / STEP) });
    await onSendDailyBonus(answerOf(INSET + dragged, width));
    // The same picture may be asked again, and the thumb would hide the place to drag to.
    setHeard({ of: dailyChallenge, place: 0 });
    distance.set(withTiming(0));
  };
  const longest = width - 80 - INSET;
  const drag = Gesture.Pan()
    .enabled(canDrag)
    .minDistance(0)
    .onBegin(({ absoluteX }) => {
      grabbedAt.set(absoluteX - distance.get());
      isMoved.set(false);
    })
    .onUpdate(({ absoluteX }) => {
      const dragged = Math.min(longest, Math.max(0, absoluteX - grabbedAt.get()));
      if (Math.abs(dragged - distance.get()) > TREMOR) isMoved.set(true);
      if (isMoved.get()) distance.set(dragged);
    })
    .onEnd((_event, isLifted) => {
      // Who only touches the thumb hasn't answered.
      if (isLifted && isMoved.get()) scheduleOnRN(send, distance.get());
    });
  const moveTo = (next: number) => {
    if (!canDrag) return;
    setHeard({ of: dailyChallenge, place: next });
    distance.set(Math.min(longest, next * STEP));
  };
  const thumbStyle = useAnimatedStyle(() => ({ transform: [{ translateX: distance.get() }] }));

  return (
    // Otherwise a drag of the thumb would also turn the tabs around it.
    <PagerFrame isOfCards>
      <View style={styles.bar}>
        <View style={styles.arrows} aria-hidden>
          {pulses.map((pulse, place) => (
            <Animated.View key={place} style={pulse}>
              <Icon name="arrow" size={20} color={onAccent} style={styles.arrow} />
            </Animated.View>
          ))}
        </View>
        <View style={styles.picture}>
          {dailyChallenge !== undefined ? (
            <Photo
              source={dailyChallenge}
              // Another question may come from the same address.
              cachePolicy="none"
              onError={onPictureLost}
              style={StyleSheet.absoluteFill}
            />
          ) : (
            !isBusy && <Button type="grey" size="small" text={tryAgain} onPress={onRetry} />
          )}
        </View>
        <GestureDetector gesture={drag} touchAction="none" userSelect="none">
          <Animated.View style={[styles.thumb, thumbStyle]}>
            <PlaceKeys
              label={t('drag_to_marked_place')}
              place={place}
              count={Math.ceil(longest / STEP) + 1}
              onMove={moveTo}
              onDrop={() => canDrag && send(distance.get())}
              isBusy={isBusy}
            />
            {isBusy ? (
              <Spinner color={accent} />
            ) : (
              <Icon name="arrow" size={20} color={accent} style={styles.arrow} />
            )}
          </Animated.View>
        </GestureDetector>
      </View>
    </PagerFrame>
  );
}

/** Each arrow glows in its own time, so that they drift apart. */
const pulse = (from: number, to: number, duration: number) => ({
  animationName: { from: { opacity: from }, to: { opacity: to } },
  animationDuration: duration,
  animationDirection: 'alternate' as const,
  animationIterationCount: 'infinite' as const,
  animationTimingFunction: 'ease-in-out' as const,
});
const { first, second, third } = css.create({
  first: pulse(0.3, 0.7, 900),
  second: pulse(0.5, 0.9, 1000),
  third: pulse(0.7, 1, 1100),
});
const pulses = [first, second, third];

/** A finger at rest moves this far. */
const TREMOR = 2;
/** For those who move the thumb without dragging it. */
const STEP = 8;

const HEIGHT = 48;
const THUMB = 40;
/** Along its edges a phone takes a drag for the way back, so the thumb rests further in. */
const INSET = 16;

const createStyles = ({ accent, field }: Colors) =>
  StyleSheet.create({
    bar: { height: HEIGHT, borderRadius: HEIGHT / 2, overflow: 'hidden', backgroundColor: accent },
    arrows: {
      position: 'absolute',
      left: 70,
      right: ACTIVE_CAPTCHA_ZONE_WIDTH,
      height: HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      overflow: 'hidden',
    },
    // The picture of the arrow points back.
    arrow: { transform: [{ rotate: '180deg' }] },
    picture: {
      position: 'absolute',
      right: 0,
      width: ACTIVE_CAPTCHA_ZONE_WIDTH,
      height: HEIGHT,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: field,
    },
    thumb: {
      position: 'absolute',
      top: (HEIGHT - THUMB) / 2,
      left: 4 + INSET,
      width: THUMB,
      height: THUMB,
      borderRadius: THUMB / 2,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: StyleGuide.palette.white,
      boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
    },
  });
