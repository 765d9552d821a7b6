import { PixelRatio, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { Touchable } from '@/components/controls/Touchable';
import { AppWindow } from '@/components/navigation/AppWindow';
import { StyleGuide } from '@/theme';

import { Icon } from './Icon';
import { Photo } from './Photo';
import { useIconLabel } from './useIconLabel';

interface ImageZoomModalProps {
  isOpen: boolean;
  /** Asks the owner to close it. */
  onToggleModal: () => void;
  uri: string;
}

/** A picture over the whole screen, to look at closely with two fingers. */
export function ImageZoomModal({ isOpen, onToggleModal, uri }: ImageZoomModalProps) {
  const { top } = useSafeAreaInsets();
  const labelOf = useIconLabel();

  // It is also called while the picture fades out.
  const close = () => {
    if (isOpen) onToggleModal();
  };

  return (
    <AppWindow isOpen={isOpen} onClose={close}>
      <View style={[styles.closeIconView, { top: top || 20 }]}>
        <Touchable onPress={close} touchMargin={40} aria-label={labelOf('close')}>
          <Icon name="close" style={styles.closeIcon} />
        </Touchable>
      </View>
      <ZoomableImage uri={uri} onPress={close} />
    </AppWindow>
  );
}

const MAX_SCALE = 5;
const BOX_HEIGHT = 225;
const SIDE_MARGINS = 32;

/**
 * Phones keep no more of a picture than its place has room for. So this place is 4000 pixels wide, enough for small
 * print, and is drawn smaller. Android ends an app that draws a picture of more than 100 MB; here it has at most 36.
 */
const PLACE_WIDTH = 4000 / PixelRatio.get();

function ZoomableImage({ uri, onPress }: { uri: string; onPress: () => void }) {
  const window = useWindowDimensions();
  const box = { width: window.width - SIDE_MARGINS, height: BOX_HEIGHT };
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  /** The picture moves no further than to its own edge. */
  const move = (toX: number, toY: number) => {
    'worklet';
    const furthestX = Math.max(0, (box.width * scale.get() - window.width) / 2);
    const furthestY = Math.max(0, (box.height * scale.get() - window.height) / 2);
    x.set(Math.min(furthestX, Math.max(-furthestX, toX)));
    y.set(Math.min(furthestY, Math.max(-furthestY, toY)));
  };

  const pinch = Gesture.Pinch().onChange(({ scaleChange }) => {
    scale.set(Math.min(MAX_SCALE, Math.max(1, scale.get() * scaleChange)));
    move(x.get(), y.get());
  });
  const pan = Gesture.Pan().onChange(({ changeX, changeY }) => move(x.get() + changeX, y.get() + changeY));
  const tap = Gesture.Tap().onEnd(() => scheduleOnRN(onPress));

  const zoom = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));

  return (
    <GestureDetector gesture={Gesture.Race(Gesture.Simultaneous(pinch, pan), tap)}>
      <View style={styles.imageZoomView}>
        <Animated.View style={[styles.imageWrapper, box, zoom]}>
          {/* Not the picture itself: an iPhone would take its drawn size for its place. */}
          <View style={{ transform: [{ scale: box.width / PLACE_WIDTH }] }}>
            <Photo source={uri} contentFit="contain" style={styles.image} />
          </View>
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const { palette } = StyleGuide;
const styles = StyleSheet.create({
  closeIconView: {
    position: 'absolute',
    right: 16,
    zIndex: 1,
    padding: 6,
    borderRadius: 16,
    backgroundColor: palette.Lightmood_Content_Secondary,
  },
  closeIcon: { width: 16, height: 16, tintColor: palette.white },
  imageZoomView: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.IMAGE_ZOOM_OVERLAY_BACKGROUND_COLOR,
  },
  imageWrapper: { alignItems: 'center', justifyContent: 'center' },
  image: { width: PLACE_WIDTH, aspectRatio: 16 / 9 },
});
