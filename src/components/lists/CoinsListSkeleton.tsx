import { Dimensions, StyleSheet, View } from 'react-native';
import { Path } from 'react-native-svg';

import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';

import { drawRowSkeleton, rowSkeletonHeight } from './drawRowSkeleton';

/** The place of one or several `CoinsListItem`s while their page loads. */
export function CoinsListSkeleton({ rows = 1 }: { rows?: number }) {
  const { width } = Dimensions.get('window');

  return (
    <View style={styles.container}>
      <ContentLoaderContainer containerStyle={{ height: rowSkeletonHeight(rows) }}>
        <Path d={drawRowSkeleton(width, rows)} />
      </ContentLoaderContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { marginTop: 21, top: 5 },
});
