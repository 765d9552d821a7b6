import { StyleSheet, View } from 'react-native';

import type { ChartPlot } from '@/components/chart/placePoints';
import type { EnumPeriod } from '@/core/enums';
import { useTextScale } from '@/theme';

import { ChartBottomLabel } from './ChartBottomLabel';
import type { ChartLabels, DateLabel } from './chartLabels';

interface ChartDatesProps {
  plot: ChartPlot;
  period: EnumPeriod;
  labels: ChartLabels;
  /** Marks on the line the points that the dates belong to. */
  dotColor?: string;
  /** Where the line begins. */
  from?: number;
}

const LABEL_WIDTH = 50;
/** What a long date takes with a little room around it. */
const DATE_WIDTH = 46;

/** Hangs the dates under their points. */
export function ChartDates({ plot, period, labels, dotColor, from = 0 }: ChartDatesProps) {
  const { start, step, heights, height, width } = plot;
  const [first, second] = labels.date;
  const scale = useTextScale();
  const labelWidth = LABEL_WIDTH * scale;
  const dateWidth = DATE_WIDTH * scale;
  const distance = ((second?.index ?? 0) - (first?.index ?? 0)) * step;
  // Where they stand close, every second one has room, or every third.
  const nth = Math.max(Math.ceil(dateWidth / distance), 1);
  const spread = labels.date.filter((_, place) => (labels.date.length - 1 - place) % nth === 0);

  // A date at the very edge moves in rather than being cut off, unless it would run into the next one.
  const leftOf = ({ index }: DateLabel) =>
    Math.min(Math.max(start + index * step - labelWidth / 2, 0), width - labelWidth);
  const [leftmost, next] = spread;
  const isInWay = leftmost && next && leftOf(next) - leftOf(leftmost) < dateWidth;

  return (
    <View style={styles.layer}>
      {spread.slice(isInWay ? 1 : 0).map((date) => {
        const { index, timestamp } = date;
        if (timestamp === undefined) return null;
        const x = start + index * step;
        return (
          <View key={timestamp}>
            {dotColor && index >= from && (
              <View
                style={[
                  styles.dot,
                  { left: x - 2, top: (heights[index] ?? 0) - 2, backgroundColor: dotColor },
                ]}
              />
            )}
            <View style={[styles.date, { left: leftOf(date), top: height, width: labelWidth }]}>
              <ChartBottomLabel date={date} period={period} />
            </View>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  // Without a width it would lie on iPhones where the view it is made of lay before.
  layer: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  dot: { position: 'absolute', width: 4, height: 4, borderRadius: 2 },
  date: { position: 'absolute' },
});
