import { ScrollView, StyleSheet } from 'react-native';

import type { PlatformsType } from '@/core/enums';

import { LaunchpadListWidgetCategories } from './LaunchpadListWidgetCategories';
import { LaunchpadListWidgetTokenSale } from './LaunchpadListWidgetTokenSale';
import { LaunchpadListWidgetTrending } from './LaunchpadListWidgetTrending';

/** What happens on the launchpads of a kind, in a row of small cards. */
export const LaunchpadListWidgets = ({ type }: { type: PlatformsType }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
    <LaunchpadListWidgetTokenSale type={type} />
    <LaunchpadListWidgetTrending type={type} />
    <LaunchpadListWidgetCategories type={type} />
  </ScrollView>
);

const styles = StyleSheet.create({ row: { gap: 12, paddingTop: 20, paddingHorizontal: 16 } });
