import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { formatUtcMonth } from '@/core/format';
import { useDrawn, useInSight, type Sight } from '@/hooks/useInSight';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { getCurrentDayPlace, getTimelinePieces, getTimestamps, type TimelineColumn } from '../timeline';
import { useVestingModel } from '../VestingContext';
import type { VestingAllocation } from '../vestingModel';
import { MONTHS_LEFT, ScheduleFrame } from './ScheduleFrame';
import { ScheduleTimelineCurrentDate } from './ScheduleTimelineCurrentDate';
import { ScheduleTimelineItem, WidestItem } from './ScheduleTimelineItem';

/** The schedule along its months: when the release of each allocation begins, and in which steps it goes on. */
export default function VestingScheduleTimeline({ isFullScreen }: { isFullScreen: boolean }) {
  const styles = useThemeStyles(createStyles);
  const { allocationsWithBatches, vesting, today, nextUnlockData } = useVestingModel();
  const { width: windowWidth, height: windowHeight } = useWindowDimensions();
  const [unit, setUnit] = useState(SMALLEST_UNIT);
  const { sight, onScroll } = useInSight(
    'x',
    unit,
    isFullScreen ? Math.max(windowWidth, windowHeight) : windowWidth,
  );
  const drawn = useDrawn(sight, unit);

  const columns = getTimestamps(allocationsWithBatches, vesting.total_start_date, today);
  const last = columns.at(-1);
  const width = last ? (last.slot + last.slots) * unit : 0;
  const marker = nextUnlockData && getCurrentDayPlace(columns, today);
  const months = { from: (drawn.from - MONTHS_LEFT) / unit, to: (drawn.to - MONTHS_LEFT) / unit };

  return (
    <ScheduleFrame
      isFullScreen={isFullScreen}
      onScroll={onScroll}
      header={
        <View style={[styles.header, { width }]}>
          {columns
            .filter(({ slot, slots }) => isInSight(slot, slot + slots, months))
            .map(({ month, slot, slots }, index, { length }) => (
              <Typography
                key={month}
                type={TypographyTypes.REGULAR12}
                style={[
                  styles.month,
                  { left: slot * unit, width: slots * unit },
                  index < length - 1 && styles.line,
                ]}
              >
                {formatUtcMonth(month)}
              </Typography>
            ))}
        </View>
      }
      renderRow={(allocation) => (
        <View style={[styles.row, { width }]}>
          <ScheduleTimelineBodyCells allocation={allocation} columns={columns} months={months} unit={unit} />
        </View>
      )}
      renderOver={() => (
        <>
          {marker !== undefined && <ScheduleTimelineCurrentDate left={Math.round(marker * unit)} />}
          <WidestItem onMeasure={(measured) => setUnit(Math.max(SMALLEST_UNIT, measured))} />
        </>
      )}
    />
  );
}

interface ScheduleTimelineBodyCellsProps {
  allocation: VestingAllocation;
  columns: TimelineColumn[];
  /** The slots that are drawn. */
  months: Sight;
  unit: number;
}

function ScheduleTimelineBodyCells({ allocation, columns, months, unit }: ScheduleTimelineBodyCellsProps) {
  const { vesting, today } = useVestingModel();
  const pieces = getTimelinePieces(allocation, vesting.total_start_date, columns, today);

  return pieces
    .filter(({ from, to }) => isInSight(from, to, months))
    .map((piece) => (
      <ScheduleTimelineItem
        key={`${piece.kind}${piece.from}`}
        piece={piece}
        color={allocation.color}
        unit={unit}
      />
    ));
}

const isInSight = (from: number, to: number, sight: Sight) => to > sight.from && from < sight.to;

const SMALLEST_UNIT = 90;

const createStyles = ({ quietText, border }: Colors) =>
  StyleSheet.create({
    header: { height: 18 },
    month: { position: 'absolute', top: 0, bottom: 0, textAlign: 'center', color: quietText },
    line: { borderRightWidth: 1, borderColor: border },
    row: { alignSelf: 'stretch' },
  });
