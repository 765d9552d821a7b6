import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Pressable, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { Touchable } from '@/components/controls/Touchable';
import { AppWindow } from '@/components/navigation/AppWindow';
import { Icon } from '@/components/pictures/Icon';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { EnumStoryActionType } from '@/core/enums';
import { quietly } from '@/core/quietly';
import type { TStoryGroup } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useIsScreenShown } from '@/hooks/useIsScreenShown';
import { openUrl } from '@/platform/links';
import { isReadAloud } from '@/platform/screenReader';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

import { StoryContent } from './StoryContent';
import { nextPlace, placeBefore, readTarget, type StoryPlace } from './storyPlace';

const SLIDE_MS = 5000;
/** A shorter press is a tap that turns the slide; a longer one only held it. */
const TAP_MS = 250;
/** How far down a finger pulls the story to close it. */
const CLOSE_PULL = 120;
/** The viewer has closed by then. */
const ACTION_AFTER_MS = 300;

interface StoriesViewerProps {
  groups: readonly TStoryGroup[];
  start: StoryPlace;
  onSeen: (slideId: number) => void;
  onClose: (place: StoryPlace) => void;
}

/** Plays the slides: a tap goes on or back, a finger that stays holds them, a pull down closes them. */
export default function StoriesViewer({ groups, start, onSeen, onClose }: StoriesViewerProps) {
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const labelOf = useIconLabel();
  const [place, setPlace] = useState(start);
  const group = groups[place.group];
  const slide = group?.slides[place.slide];
  const pull = useSharedValue(0);

  const close = () => onClose(place);
  const go = (next: StoryPlace | undefined) => (next ? setPlace(next) : close());
  const { progress, rewind, play, hold, resume } = useProgress(() => go(nextPlace(groups, place)));

  // At once: the picture may be on the phone already, and starts the slide's time.
  const rewindSlide = useEffectEvent(rewind);
  useLayoutEffect(() => rewindSlide(), [place]);
  const tell = useEffectEvent(() => {
    if (!group || !slide) return;
    analyticsLogEvent(EnumAnalyticsEventType.STORIES_VIEW_SLIDE, [group.name, place.slide + 1]);
    onSeen(slide.slide_id);
  });
  useEffect(() => tell(), [place]);

  // A slide's time would go on while somebody answers a call.
  const isShown = useIsScreenShown();
  const rest = useEffectEvent(() => (isShown ? resume() : hold()));
  useEffect(() => rest(), [isShown]);
  const begin = () => {
    play();
    // The picture may come meanwhile.
    if (!isShown) hold();
  };

  const drag = Gesture.Pan()
    .activeOffsetY(12)
    .failOffsetX([-20, 20])
    .onUpdate(({ translationY }) => pull.set(Math.max(0, translationY)))
    .onEnd(({ translationY }) => {
      if (translationY > CLOSE_PULL) scheduleOnRN(close);
      else pull.set(withTiming(0));
    });
  const pulled = useAnimatedStyle(() => ({
    transform: [{ translateY: pull.get() }, { scale: 1 - pull.get() / 2000 }],
  }));

  if (!group || !slide) return null;
  const { actionText, actionType, actionLink, app } = slide;
  const act = () => {
    close();
    setTimeout(() => {
      if (actionType === EnumStoryActionType.web && actionLink) quietly(() => openUrl(actionLink));
      const target = actionType === EnumStoryActionType.app ? readTarget(app, RouteNames) : undefined;
      if (target) navigation.dispatch(CommonActions.navigate(target.route, target.params));
    }, ACTION_AFTER_MS);
  };
  return (
    <AppWindow onClose={close}>
      <StatusBar barStyle="light-content" />
      <GestureDetector gesture={drag}>
        <Animated.View style={[styles.screen, pulled]}>
          <Pressable
            style={StyleSheet.absoluteFill}
            aria-label={slide.text}
            // VoiceOver reads the story as one thing, without the button in it. Without a list,
            // be it an empty one, Android would keep that of the story before.
            accessibilityActions={actionText ? [{ name: 'open', label: actionText }] : []}
            onAccessibilityAction={act}
            onPressIn={hold}
            onPressOut={resume}
            // Only a press that has not become a long one counts as a tap, however slow the phone.
            onLongPress={() => {}}
            delayLongPress={TAP_MS}
            onPress={({ nativeEvent }) =>
              go(nativeEvent.pageX < width / 3 ? placeBefore(groups, place) : nextPlace(groups, place))
            }
          >
            <StoryContent key={`${group.id} ${slide.slide_id}`} slide={slide} onReady={begin} onAct={act} />
          </Pressable>
          <View style={[styles.head, { top: top + 8 }]}>
            <View style={styles.bars}>
              {group.slides.map(({ slide_id: id }, index) => (
                <Bar key={id} progress={progress} turn={Math.sign(index - place.slide)} />
              ))}
            </View>
            <View style={styles.name}>
              <RoundPicture uri={group.logo} size={32} name={group.name} />
              <Typography
                type={TypographyTypes.SEMIBOLD14}
                tone="onAccent"
                numberOfLines={1}
                style={styles.text}
              >
                {group.name}
              </Typography>
              <Touchable onPress={close} touchMargin={12} aria-label={labelOf('close')}>
                <Icon name="close" size={24} color={StyleGuide.palette.white} />
              </Touchable>
            </View>
          </View>
        </Animated.View>
      </GestureDetector>
    </AppWindow>
  );
}

/** How much of a slide's time has passed, from 0 to 1. It runs from `play` on, and stands while a finger holds it. */
function useProgress(onEnd: () => void) {
  const progress = useSharedValue(0);
  const playback = useRef({ end: onEnd, isPlaying: false });
  useEffect(() => {
    playback.current.end = onEnd;
  });
  const end = async () => {
    // Whoever listens goes on with a press.
    if (!(await isReadAloud())) playback.current.end();
  };

  const run = () =>
    progress.set(
      withTiming(1, { duration: SLIDE_MS * (1 - progress.get()), easing: Easing.linear }, (isFinished) => {
        if (isFinished) scheduleOnRN(end);
      }),
    );
  return {
    progress,
    play: () => {
      playback.current.isPlaying = true;
      run();
    },
    rewind: () => {
      playback.current.isPlaying = false;
      progress.set(0);
    },
    hold: () => cancelAnimation(progress),
    resume: () => {
      if (playback.current.isPlaying) run();
    },
  };
}

/** `turn` is below 0 for a slide that has been, 0 for the one in sight and above 0 for those to come. */
function Bar({ progress, turn }: { progress: SharedValue<number>; turn: number }) {
  const style = useAnimatedStyle(() => ({
    width: `${turn < 0 ? 100 : turn > 0 ? 0 : progress.get() * 100}%`,
  }));
  return (
    <View style={styles.bar}>
      <Animated.View style={[styles.passed, style]} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  head: { position: 'absolute', left: 12, right: 12, gap: 12 },
  bars: { flexDirection: 'row', gap: 4 },
  bar: {
    flex: 1,
    height: 3,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: StyleGuide.palette.customWhite40,
  },
  passed: { height: '100%', backgroundColor: StyleGuide.palette.white },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
