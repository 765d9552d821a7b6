import { CommonActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { Carousel } from '@/components/layout/Carousel';
import { Icon } from '@/components/pictures/Icon';
import { Picture } from '@/components/pictures/Picture';
import { analyticsLogEvent } from '@/core/analytics';
import { useLocaleGlobal } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useTextScale, useThemeStyles } from '@/theme';

import { featuredRows, type TFeaturedItem } from './featuredRows';

/** The cards grow with their words. */
function useCardSize() {
  const scale = useTextScale();
  return { width: 157 * scale, height: 155 * scale };
}

/** The ways into the research lists, as cards that rest with a whole one at the edge. */
export function FeaturedList() {
  const { t } = useLocaleGlobal({ screen: 'HOME' });
  const [index, setIndex] = useState(0);
  const { width, height } = useCardSize();
  return (
    <Carousel
      label={t('FEATURED.title')}
      index={index}
      onIndexChange={setIndex}
      cardWidth={width}
      gap={16}
      isLong
      style={{ height }}
    >
      {featuredRows.map((row, place) => (
        <FeaturedItem key={row.icon} data={row} index={place} />
      ))}
    </Carousel>
  );
}

function FeaturedItem({ data, index }: { data: TFeaturedItem; index: number }) {
  const navigation = useNavigation();
  const styles = useThemeStyles(createStyles);
  const size = useCardSize();
  const { t } = useLocaleGlobal({ screen: 'HOME' });
  const { start, style } = useAnimations(index);
  const isFirst = index === 0;
  const { icon, title, text, background, event, opens } = data;

  const open = () => {
    analyticsLogEvent(event);
    navigation.dispatch(CommonActions.navigate(opens.stack, opens.screen && { screen: opens.screen }));
  };

  return (
    <TouchableScaleAnimated
      onPress={open}
      onPressIn={start}
      aria-label={t(title)}
      style={[styles.card, size, isFirst && styles.first]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, style]}>
        <Picture
          name={background[styles.isDark ? 0 : 1]}
          style={StyleSheet.absoluteFill}
          contentFit="cover"
        />
      </Animated.View>
      <Icon name={icon} size={28} color={isFirst ? styles.firstText.color : styles.icon.color} />
      <View style={styles.words}>
        <Typography
          type={TypographyTypes.SEMIBOLD16}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={isFirst ? styles.firstText : styles.title}
        >
          {t(title)}
        </Typography>
        <Typography
          type={TypographyTypes.REGULAR12}
          numberOfLines={2}
          style={isFirst ? styles.firstText : styles.text}
        >
          {t(text)}
        </Typography>
      </View>
    </TouchableScaleAnimated>
  );
}

const LEG = { duration: 500, easing: Easing.linear };

/** The picture behind the first cards moves a little under the finger, and back. */
function useAnimations(index: number) {
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const [right, up] = index === 0 ? [0, 40] : index < 5 ? [5, 15] : [0, 0];

  const start = () => {
    if (!up) return;
    x.set(withSequence(withTiming(right, LEG), withTiming(0, LEG)));
    y.set(withSequence(withTiming(-up, LEG), withTiming(0, LEG)));
  };
  // The first one is drawn out at the top; the others are shifted whole.
  const style = useAnimatedStyle(() =>
    index === 0 ? { top: y.get() } : { transform: [{ translateX: x.get() }, { translateY: y.get() }] },
  );
  return { start, style };
}

const createStyles = ({ isDark, text, quietText, border, card, accent, onAccent }: Colors) => ({
  isDark,
  ...StyleSheet.create({
    card: {
      padding: 12,
      justifyContent: 'space-between',
      overflow: 'hidden',
      borderRadius: 12,
      borderWidth: isDark ? 0 : 1,
      borderColor: border,
      backgroundColor: card,
    },
    first: { borderWidth: 0, backgroundColor: accent },
    words: { gap: 4 },
    title: { color: text },
    text: { color: quietText },
    firstText: { color: onAccent },
    icon: { color: accent },
  }),
});
