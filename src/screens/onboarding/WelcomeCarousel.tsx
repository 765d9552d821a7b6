import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { FadeIn, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { Picture } from '@/components/pictures/Picture';
import { useGetRAppSchemaIsDark } from '@/core/store';
import { useLocale } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { createStyles } from './createStyles';
import { slideOffset } from './slideOffset';
import { useSlideShow } from './useSlideShow';

const slides = [1, 2, 3] as const;

/** Pictures that pass by themselves, with the words of the one that stands still. */
export function WelcomeCarousel() {
  const { t } = useLocale();
  const { text14 } = useThemeStyles(createStyles);
  const styles = useThemeStyles(createCarouselStyles);
  const { slide, progress } = useSlideShow();
  const shown = slides[slide % slides.length] ?? 1;
  const sentences = slides.flatMap((number) => [
    t(`carousel.slide${number}.title`),
    t(`carousel.slide${number}.text`),
  ]);
  const words = [...new Set(sentences)].join('. ');

  return (
    <>
      <View style={styles.slides}>
        {slides.map((number, index) => (
          <Slide key={number} number={number} index={index} progress={progress} />
        ))}
      </View>
      <View style={styles.dots} aria-hidden>
        {slides.map((number, index) => (
          <Dot key={number} index={index} progress={progress} />
        ))}
      </View>
      {/* Read at once: the words of one slide would go while they are being read. */}
      <View accessible role="group" aria-label={words}>
        <Animated.View
          key={shown}
          entering={slide > 0 ? FadeIn.duration(250) : undefined}
          style={styles.texts}
        >
          <Typography
            type={TypographyTypes.SEMIBOLD18}
            tone="main"
            textAlign="center"
            accessibilityRole="header"
          >
            {t(`carousel.slide${shown}.title`)}
          </Typography>
          <Typography type={TypographyTypes.REGULAR14} tone="main" style={text14} textAlign="center">
            {t(`carousel.slide${shown}.text`)}
          </Typography>
        </Animated.View>
      </View>
    </>
  );
}

interface PlaceInCarousel {
  index: number;
  progress: SharedValue<number>;
}

function Slide({ number, index, progress }: PlaceInCarousel & { number: 1 | 2 | 3 }) {
  const styles = useThemeStyles(createCarouselStyles);
  const scheme = useGetRAppSchemaIsDark() ? 'dm' : 'lm';
  const { width } = useWindowDimensions();
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: slideOffset(progress.get(), index, slides.length) * width }],
  }));

  return (
    <Animated.View style={[StyleSheet.absoluteFill, place]}>
      <Picture name={`onboarding_welcome_${number}_${scheme}`} style={styles.picture} contentFit="cover" />
    </Animated.View>
  );
}

function Dot({ index, progress }: PlaceInCarousel) {
  const styles = useThemeStyles(createCarouselStyles);
  const glow = useAnimatedStyle(() => ({
    opacity: Math.max(0, 1 - Math.abs(slideOffset(progress.get(), index, slides.length))),
  }));

  return (
    <View style={styles.dot}>
      <Animated.View style={[styles.currentDot, glow]} />
    </View>
  );
}

const createCarouselStyles = ({ isDark, text }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    // On a small phone the pictures give way to the buttons below them.
    slides: { flexGrow: 1, minHeight: 170, maxHeight: 330, overflow: 'hidden' },
    picture: { flex: 1, borderRadius: 20 },
    dots: {
      alignSelf: 'center',
      flexDirection: 'row',
      gap: 8,
      marginVertical: 12,
      paddingHorizontal: 12,
      paddingVertical: 8,
      borderRadius: 12,
      backgroundColor: isDark
        ? palette['DM_Color/Background/Secondary']
        : palette['LM_Color/Background/Secondary'],
    },
    dot: {
      width: 8,
      height: 8,
      borderRadius: 4,
      backgroundColor: isDark ? 'rgba(255, 255, 255, 0.3)' : 'rgba(0, 0, 0, 0.3)',
    },
    currentDot: {
      flex: 1,
      borderRadius: 4,
      backgroundColor: text,
    },
    texts: { minHeight: 80, gap: 8, paddingHorizontal: 16 },
  });
};
