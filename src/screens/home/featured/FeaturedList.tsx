import { CommonActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { Icon } from '@/components/pictures/Icon';
import { Picture } from '@/components/pictures/Picture';
import { analyticsLogEvent } from '@/core/analytics';
import { useFirstFew } from '@/hooks/useFirstFew';
import { useLocaleGlobal } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useTextScale, useThemeStyles } from '@/theme';

import { featuredRows, type TFeaturedItem } from './featuredRows';
import { MovingBackground } from './MovingBackground';

/** The cards grow with their words. */
function useCardSize() {
  const scale = useTextScale();
  return { width: 157 * scale, height: 155 * scale };
}

const GAP = 16;
/** How many cards are in sight on a wide phone. */
const IN_SIGHT = 3;

/** The ways into the research lists, as cards that snap to the edge. */
export function FeaturedList() {
  const { width } = useCardSize();
  return (
    <ScrolledRow
      pagingEnabled
      snapToInterval={width + GAP}
      disableIntervalMomentum
      decelerationRate="fast"
      contentContainerStyle={row.content}
    >
      {useFirstFew(featuredRows, IN_SIGHT).map((item, index) => (
        <View key={item.icon} style={row.place}>
          <FeaturedItem data={item} index={index} />
        </View>
      ))}
    </ScrolledRow>
  );
}

// The gap before a card is a part of it, so that a card snaps with a gap at the edge.
const row = StyleSheet.create({ content: { paddingRight: GAP }, place: { paddingLeft: GAP } });

function FeaturedItem({ data, index }: { data: TFeaturedItem; index: number }) {
  const navigation = useNavigation();
  const styles = useThemeStyles(createStyles);
  const size = useCardSize();
  const { t } = useLocaleGlobal({ screen: 'HOME' });
  const [presses, setPresses] = useState(0);
  const isFirst = index === 0;
  const { icon, title, text, background, event, opens } = data;

  const open = () => {
    analyticsLogEvent(event);
    navigation.dispatch(CommonActions.navigate(opens.stack, opens.screen && { screen: opens.screen }));
  };

  return (
    <TouchableScaleAnimated
      onPress={open}
      onPressIn={() => setPresses(presses + 1)}
      style={[styles.card, size, isFirst && styles.first]}
    >
      <MovingBackground index={index} presses={presses}>
        <Picture
          name={background[styles.isDark ? 0 : 1]}
          style={StyleSheet.absoluteFill}
          contentFit="cover"
        />
      </MovingBackground>
      <Icon name={icon} size={28} style={isFirst ? styles.firstIcon : styles.icon} />
      <View style={styles.words}>
        <Typography
          type={TypographyTypes.SEMIBOLD16}
          numberOfLines={1}
          adjustsFontSizeToFit
          tone={isFirst ? 'onAccent' : 'main'}
        >
          {t(title)}
        </Typography>
        <Typography type={TypographyTypes.REGULAR12} numberOfLines={2} tone={isFirst ? 'onAccent' : 'quiet'}>
          {t(text)}
        </Typography>
      </View>
    </TouchableScaleAnimated>
  );
}

const createStyles = ({ isDark, border, card, accent, onAccent }: Colors) => ({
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
    first: { borderColor: accent, backgroundColor: accent },
    words: { gap: 4 },
    icon: { tintColor: accent },
    firstIcon: { tintColor: onAccent },
  }),
});
