import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Rect } from 'react-native-svg';

import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';

/** Stands for an activity's page that is on its way, below the head if that is known already. */
export const DetailPlaceholder = ({ head }: { head?: ReactNode }) => (
  <View style={styles.page}>
    {head ?? (
      <ContentLoaderContainer height={53}>
        <Circle cx={24} cy={26} r={24} />
        <Rect x={60} y={4} width={150} height={18} rx={4} />
        <Rect x={60} y={28} width={70} height={20} rx={10} />
      </ContentLoaderContainer>
    )}
    <ContentLoaderContainer height={572}>
      <Rect width="100%" height={66} rx={10} />
      <Rect y={82} width="100%" height={180} rx={10} />
      <Rect x="35%" y={284} width="30%" height={24} rx={6} />
      <Rect y={330} width={250} height={18} rx={4} />
      <Rect y={362} width="100%" height={100} rx={10} />
      <Rect y={474} width="100%" height={98} rx={10} />
    </ContentLoaderContainer>
  </View>
);

const styles = StyleSheet.create({ page: { gap: 16, paddingHorizontal: 16, paddingTop: 12 } });
