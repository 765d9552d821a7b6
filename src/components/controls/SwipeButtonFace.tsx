import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

import type { SwipeAction } from './SwipeableItem';

type SwipeButtonFaceProps = Omit<SwipeAction, 'onPress'> & { isLast: boolean };

/** What is seen of a button beside a row. */
export const SwipeButtonFace = ({ icon, text, viewStyle, isLast }: SwipeButtonFaceProps) => (
  <View style={[styles.face, isLast && styles.lastFace, viewStyle]}>
    <Icon name={icon} style={styles.icon} />
    <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
      {text}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  face: { flex: 1, paddingHorizontal: 4, alignItems: 'center', justifyContent: 'center' },
  lastFace: { borderTopRightRadius: 10 },
  icon: { width: 20, height: 20, marginBottom: 8, tintColor: StyleGuide.palette.white },
  text: { color: StyleGuide.palette.white, textAlign: 'center' },
});
