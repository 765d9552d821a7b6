import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Photo } from '@/components/pictures/Photo';
import { Picture } from '@/components/pictures/Picture';
import type { TStorySlide } from '@/core/records';
import { StyleGuide, Typography, TypographyTypes, useTextScale, type ImageName } from '@/theme';

const backgrounds: ImageName[] = ['story_bg_1', 'story_bg_2', 'story_bg_3', 'story_bg_4', 'story_bg_5'];

export const getRandomBackground = () =>
  backgrounds[Math.floor(Math.random() * backgrounds.length)] ?? 'story_bg_1';

interface StoryContentProps {
  slide: TStorySlide;
  /** The picture has come, or never will: the slide's time begins. */
  onReady: () => void;
  onAct: () => void;
}

/** One slide: its title, its picture, and a button that leads on. */
export function StoryContent({ slide, onReady, onAct }: StoryContentProps) {
  const { top } = useSafeAreaInsets();
  const isLarge = useTextScale() > 1;
  const [background] = useState(getRandomBackground);
  const [isLoading, setIsLoading] = useState(true);
  const { text, img, actionText } = slide;

  const begin = () => {
    setIsLoading(false);
    onReady();
  };

  return (
    <View style={styles.slide}>
      <Picture name={background} style={StyleSheet.absoluteFill} contentFit="cover" />
      <Typography
        type={TypographyTypes.SEMIBOLD24}
        tone="onAccent"
        numberOfLines={isLarge ? 4 : 2}
        style={[styles.title, { marginTop: top + 76 }]}
      >
        {text}
      </Typography>
      <View style={StyleGuide.commonStyles.fl1}>
        <Photo source={img} contentFit="cover" style={styles.picture} onLoad={begin} onError={begin} />
        <ActivityIndicatorComponent isVisible={isLoading} wrapper={{ type: 'absolute' }} />
      </View>
      {actionText ? (
        <View style={styles.footer}>
          <Button type="blue" text={actionText} onPress={onAct} />
          {/* Android lays a window out before it tells of the bar at its lower edge: the button would jump. */}
          <BottomSafeArea height={initialWindowMetrics?.insets.bottom} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // The page beneath would shine through until the picture is there.
  slide: { flex: 1, backgroundColor: StyleGuide.palette.black },
  title: { textAlign: 'center', paddingHorizontal: 24, marginBottom: 16 },
  picture: { width: '100%', height: '100%' },
  footer: { position: 'absolute', left: 16, right: 16, bottom: 0 },
});
