import { ScrollView, StyleSheet } from 'react-native';

import type { OpenActivity } from '../OpenActivity';
import { DropHuntingListWidgetCurrentActivity } from './DropHuntingListWidgetCurrentActivity';
import { DropHuntingListWidgetHotEvents } from './DropHuntingListWidgetHotEvents';
import { DropHuntingListWidgetNextRewards } from './DropHuntingListWidgetNextRewards';

interface DropHuntingListWidgetsProps {
  onNavigateToDetail: OpenActivity;
}

/** What goes on: how many activities there are of each kind, the next rewards and what most people look at. */
export const DropHuntingListWidgets = ({ onNavigateToDetail }: DropHuntingListWidgetsProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
    <DropHuntingListWidgetCurrentActivity />
    <DropHuntingListWidgetNextRewards onNavigateToDetail={onNavigateToDetail} />
    <DropHuntingListWidgetHotEvents onNavigateToDetail={onNavigateToDetail} />
  </ScrollView>
);

const styles = StyleSheet.create({ strip: { gap: 12, paddingHorizontal: 16 } });
