import { StyleSheet } from 'react-native';

import { ScrolledRow } from '@/components/layout/ScrolledRow';
import type { PlatformsType } from '@/core/enums';

import { LaunchpadListWidgetCategories } from './LaunchpadListWidgetCategories';
import { LaunchpadListWidgetTokenSale } from './LaunchpadListWidgetTokenSale';
import { LaunchpadListWidgetTrending } from './LaunchpadListWidgetTrending';

/** What happens on the launchpads of a kind, in a row of small cards. */
export const LaunchpadListWidgets = ({ type }: { type: PlatformsType }) => (
  <ScrolledRow contentContainerStyle={styles.row}>
    <LaunchpadListWidgetTokenSale type={type} />
    <LaunchpadListWidgetTrending type={type} />
    <LaunchpadListWidgetCategories type={type} />
  </ScrolledRow>
);

const styles = StyleSheet.create({ row: { gap: 12, paddingTop: 20, paddingHorizontal: 16 } });
