import { StyleSheet } from 'react-native';

import { ScrolledRow } from '@/components/layout/ScrolledRow';

import type { OpenActivity } from '../OpenActivity';
import { DropHuntingListWidgetCurrentActivity } from './DropHuntingListWidgetCurrentActivity';
import { DropHuntingListWidgetHotEvents } from './DropHuntingListWidgetHotEvents';
import { DropHuntingListWidgetNextRewards } from './DropHuntingListWidgetNextRewards';

interface DropHuntingListWidgetsProps {
  onNavigateToDetail: OpenActivity;
}

/** What goes on: how many activities there are of each kind, the next rewards and what most people look at. */
export const DropHuntingListWidgets = ({ onNavigateToDetail }: DropHuntingListWidgetsProps) => (
  <ScrolledRow contentContainerStyle={styles.strip}>
    <DropHuntingListWidgetCurrentActivity />
    <DropHuntingListWidgetNextRewards onNavigateToDetail={onNavigateToDetail} />
    <DropHuntingListWidgetHotEvents onNavigateToDetail={onNavigateToDetail} />
  </ScrolledRow>
);

const styles = StyleSheet.create({ strip: { gap: 12, paddingHorizontal: 16 } });
