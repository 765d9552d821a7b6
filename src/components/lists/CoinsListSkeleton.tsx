import { Dimensions, StyleSheet, View } from 'react-native';
import { Path } from 'react-native-svg';

import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { drawRowSkeleton } from './drawRowSkeleton';

/** The place of one `CoinsListItem` while its page loads. */
export function CoinsListSkeleton() {
  const { width } = Dimensions.get('window');

  return (
    <View style={styles.container}>
      <ContentLoaderContainer containerStyle={styles.content}>
        <Path d={drawRowSkeleton(width)} />
      </ContentLoaderContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { marginTop: 21, top: 5 },
  content: { height: 38 },
});
