import { useContext, useState, type ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type ViewProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { PageSight } from '@/components/layout/LongPage';
import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { measured } from '@/hooks/measured';
import { itemsInSight, useDrawn } from '@/hooks/useInSight';

import { getTgePercent } from '../unlockValues';
import { useVestingModel } from '../VestingContext';
import type { VestingAllocation } from '../vestingModel';
import { AllocationSummary } from './AllocationSummary';
import { NAME_WIDTH, ScheduleNameCell } from './ScheduleNameCell';
import { useOpenSheet } from './ScheduleSheet';
import { ScheduleTGE } from './ScheduleTGE';
import { ScheduleTgeUnlockCell, TGE_WIDTH } from './ScheduleTgeUnlockCell';
import { ScheduleUntrackedRow } from './ScheduleUntrackedRow';

interface ScheduleFrameProps {
  isFullScreen: boolean;
  /** Stands at the top, to the right of the titles of the names and their shares at the TGE. */
  header?: ReactNode;
  renderRow?: (allocation: VestingAllocation, onLayout: ViewProps['onLayout']) => ReactNode;
  /** Over all rows, where `renderRow` draws. */
  renderOver?: () => ReactNode;
  isFit?: boolean;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

/** What the views of a schedule have in common: a row for every allocation, and one for all that aren't tracked. */
export function ScheduleFrame({
  isFullScreen,
  header,
  renderRow,
  renderOver,
  isFit = false,
  onScroll,
}: ScheduleFrameProps) {
  const { allocationsWithBatches: rows } = useVestingModel();
  const drawn = useDrawn(useContext(PageSight), ROWS_AHEAD);
  const [rowHeight, setRowHeight] = useState(ROW_HEIGHT);
  const { first, last } = itemsInSight(drawn, rowHeight, rows.length);

  // Enlarged texts need higher rows.
  const measure = measured(({ height }) =>
    setRowHeight((known) => Math.max(known, Math.ceil(height) + ROW_GAP)),
  );

  return (
    <ScrolledRow
      scrollEnabled={!isFit}
      onScroll={onScroll}
      scrollEventThrottle={16}
      contentContainerStyle={[styles.content, isFit && styles.fit]}
    >
      <View style={isFit && styles.whole}>
        <View style={styles.header}>
          <ScheduleTGE isFullScreen={isFullScreen} />
          {header}
        </View>
        <View style={{ height: rows.length * rowHeight, paddingTop: first * rowHeight }}>
          {rows.slice(first, last).map((allocation, index) => (
            <Row
              key={first + index}
              allocation={allocation}
              height={rowHeight}
              onLayout={measure}
              renderRow={renderRow}
            />
          ))}
          {renderOver && <View style={styles.over}>{renderOver()}</View>}
        </View>
        <ScheduleUntrackedRow />
      </View>
    </ScrolledRow>
  );
}

interface RowProps extends Pick<ScheduleFrameProps, 'renderRow'> {
  allocation: VestingAllocation;
  height: number;
  onLayout?: ViewProps['onLayout'];
}

function Row({ allocation, height, onLayout, renderRow }: RowProps) {
  const openSheet = useOpenSheet();
  const { name, color, tokens, tokens_percent } = allocation;
  const open = () => openSheet({ title: name, body: <AllocationSummary allocation={allocation} /> });

  return (
    <View style={[styles.row, { height }]}>
      <ScheduleNameCell
        name={name}
        color={color}
        tokens={tokens}
        tokensPercent={tokens_percent}
        onPress={open}
        onLayout={onLayout}
      />
      <ScheduleTgeUnlockCell percent={getTgePercent(allocation)} />
      {renderRow?.(allocation, onLayout)}
    </View>
  );
}

/** Where the months begin, from the edge of what scrolls. */
export const MONTHS_LEFT = 16 + NAME_WIDTH + TGE_WIDTH;

const ROW_HEIGHT = 50;
const ROW_GAP = 8;
const ROWS_AHEAD = 200;

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  fit: { width: '100%' },
  whole: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'flex-end', minHeight: 28, paddingBottom: 10 },
  row: { flexDirection: 'row', alignItems: 'center' },
  over: {
    position: 'absolute',
    left: NAME_WIDTH + TGE_WIDTH,
    right: 0,
    top: 0,
    bottom: 0,
    pointerEvents: 'box-none',
  },
});
