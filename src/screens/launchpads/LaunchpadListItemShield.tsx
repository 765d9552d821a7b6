import { StyleSheet, type StyleProp, type ViewStyle, View } from 'react-native';

import { IdoPlatformsShield } from '@/core/enums';
import type { TLaunchpad } from '@/core/records';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

interface LaunchpadListItemShieldProps {
  shield: TLaunchpad['shield'];
  /** Places it elsewhere than on the upper edge of a card. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A word that makes a launchpad stand out, such as "hot". */
export function LaunchpadListItemShield({ shield, containerStyle }: LaunchpadListItemShieldProps) {
  const styles = useThemeStyles(createStyles);
  if (!shield) return null;

  const isHot = shield === IdoPlatformsShield.HOT;
  const isNew = shield === IdoPlatformsShield.NEW;
  return (
    <View style={[styles.pill, isHot && styles.hot, isNew && styles.new, containerStyle]}>
      <Typography type={TypographyTypes.UI_Elements_10_M_CAPS} tone={isHot || isNew ? 'onAccent' : 'main'}>
        {shield}
      </Typography>
    </View>
  );
}

const createStyles = ({ background, accent, negative }: Colors) =>
  StyleSheet.create({
    pill: {
      position: 'absolute',
      zIndex: 1,
      top: -8,
      left: 16,
      minHeight: 16,
      justifyContent: 'center',
      paddingHorizontal: 4,
      borderRadius: 100,
      // Covers the edge of the card, which would run through the word.
      backgroundColor: background,
    },
    hot: { backgroundColor: negative },
    new: { backgroundColor: accent },
  });
