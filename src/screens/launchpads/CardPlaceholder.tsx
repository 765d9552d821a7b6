import { StyleSheet, View } from 'react-native';
import { Circle, Rect } from 'react-native-svg';

import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';

/** Stands for the card of a launchpad or a sale that is on its way. */
export const CardPlaceholder = () => (
  <View style={styles.card}>
    <ContentLoaderContainer height={140}>
      <Rect x={0} y={0} width="40%" height={16} rx={4} />
      <Rect x="70%" y={0} width="30%" height={16} rx={4} />
      <Circle cx={16} cy={54} r={16} />
      <Rect x={40} y={46} width={140} height={16} rx={4} />
      <Rect x={0} y={92} width="35%" height={14} rx={4} />
      <Rect x={0} y={118} width="35%" height={14} rx={4} />
      <Rect x="65%" y={92} width="35%" height={14} rx={4} />
    </ContentLoaderContainer>
  </View>
);

const styles = StyleSheet.create({ card: { marginHorizontal: 16, marginBottom: 12, padding: 12 } });
