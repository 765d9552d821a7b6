import { StyleSheet, View } from 'react-native';
import { Circle, Rect } from 'react-native-svg';

import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';

/** Stands for an activity that is on its way. */
export const ActivityPlaceholder = () => (
  <View style={styles.card}>
    <ContentLoaderContainer height={178}>
      <Rect x={12} y={12} width={120} height={16} rx={4} />
      <Circle cx={28} cy={64} r={16} />
      <Rect x={52} y={50} width={110} height={12} rx={4} />
      <Rect x={52} y={68} width={48} height={10} rx={4} />
      <Rect x="70%" y={50} width="26%" height={12} rx={4} />
      <Rect x={12} y={100} width={210} height={66} rx={8} />
      <Rect x={234} y={100} width={210} height={66} rx={8} />
    </ContentLoaderContainer>
  </View>
);

const styles = StyleSheet.create({ card: { marginHorizontal: 16, marginVertical: 6, overflow: 'hidden' } });
