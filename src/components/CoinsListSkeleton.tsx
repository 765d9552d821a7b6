/*
 * Draws grey shapes where a row's icon and its three pairs of lines will stand.
 */
import { Dimensions, StyleSheet, View } from 'react-native';
import { Circle, Rect } from 'react-native-svg';

import { ContentLoaderContainer } from './ContentLoaderContainer';

/** The place of one `CoinsListItem` while its page loads. */
export function CoinsListSkeleton() {
  const { width } = Dimensions.get('window');

  // The right-hand columns are counted from the window's right edge, so both lines of a column end
  // together: at a width of 390 the middle ones end at 239 and the last ones at 358.
  return (
    <View style={styles.container}>
      <ContentLoaderContainer containerStyle={styles.content}>
        <Circle cx={16} cy={16} r={16} />
        <Rect x={40} y={0} width={50} height={10} rx={4} />
        <Rect x={40} y={27} width={60} height={8} rx={4} />
        <Rect x={width - 211} y={0} width={60} height={10} rx={4} />
        <Rect x={width - 191} y={27} width={40} height={8} rx={4} />
        <Rect x={width - 82} y={0} width={50} height={10} rx={4} />
        <Rect x={width - 92} y={27} width={60} height={8} rx={4} />
      </ContentLoaderContainer>
    </View>
  );
}

/**
 * `top` shifts the drawing by 5 without adding to the height that the row takes up.
 */
const styles = StyleSheet.create({
  container: { marginTop: 21, top: 5 },
  content: { height: 38 },
});
