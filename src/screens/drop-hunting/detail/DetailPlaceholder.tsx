import { StyleSheet } from 'react-native';
import { Circle, Rect } from 'react-native-svg';

import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';

/** Stands for an activity's page that is on its way. */
export const DetailPlaceholder = () => (
  <ContentLoaderContainer height={640} containerStyle={styles.page}>
    <Circle cx={24} cy={24} r={24} />
    <Rect x={60} y={4} width={150} height={18} rx={4} />
    <Rect x={60} y={30} width={70} height={16} rx={8} />
    <Rect y={68} width="100%" height={66} rx={10} />
    <Rect y={150} width="100%" height={180} rx={10} />
    <Rect x="35%" y={352} width="30%" height={24} rx={6} />
    <Rect y={398} width={250} height={18} rx={4} />
    <Rect y={430} width="100%" height={100} rx={10} />
    <Rect y={542} width="100%" height={98} rx={10} />
  </ContentLoaderContainer>
);

const styles = StyleSheet.create({ page: { paddingHorizontal: 16, paddingTop: 12 } });
