import { StyleSheet, useWindowDimensions } from 'react-native';
import { Rect } from 'react-native-svg';

import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { StyleGuide, useThemeStyles, type Colors } from '@/theme';

import { CARD_HEIGHT, CARD_PADDING, PICTURE_SIZE } from './cardSizes';

/** Stands in the place of a reward until it comes. */
export function RewardItemSkeleton() {
  const styles = useThemeStyles(createStyles);
  const { width } = useWindowDimensions();
  const column = { x: PICTURE_SIZE + 12, width: width - 188, rx: 4 };

  return (
    <ContentLoaderContainer containerStyle={styles.card} height={PICTURE_SIZE}>
      <Rect x={0} y={0} width={PICTURE_SIZE} height={PICTURE_SIZE} rx={4} />
      <Rect {...column} y={0} height={30} />
      <Rect {...column} y={50} height={40} />
      <Rect {...column} y={100} width={50} height={20} />
      <Rect x={width - 114} y={100} width={60} height={20} rx={4} />
    </ContentLoaderContainer>
  );
}

const createStyles = ({ isDark, card }: Colors) =>
  StyleSheet.create({
    card: {
      height: CARD_HEIGHT,
      marginTop: 16,
      marginHorizontal: 15,
      padding: CARD_PADDING,
      borderRadius: 10,
      backgroundColor: card,
      ...StyleGuide.shadow(isDark),
    },
  });
