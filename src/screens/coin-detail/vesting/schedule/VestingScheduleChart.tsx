import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { utcMonthOf } from '@/core/format';
import { measured } from '@/hooks/measured';

import { drawLayers, getChartSeries, getTimestamps } from '../scheduleChart';
import { useVestingModel } from '../VestingContext';
import { ScheduleFrame } from './ScheduleFrame';
import { ScheduleTimelineCurrentDate } from './ScheduleTimelineCurrentDate';
import { VestingScheduleChartTooltip } from './VestingScheduleChartTooltip';

/** The schedule as layers that grow month by month, the smallest allocation at the bottom. */
export default function VestingScheduleChart({ isFullScreen }: { isFullScreen: boolean }) {
  const { width: windowWidth } = useWindowDimensions();
  const { allocationsWithBatches, vesting, today, nextUnlockData } = useVestingModel();
  const [area, setArea] = useState({ width: 0, height: 0 });

  const months = getTimestamps(allocationsWithBatches, vesting.total_start_date, today);
  const series = getChartSeries(allocationsWithBatches, months);
  const { width, height } = area;
  const layers = width > 1 && height > 1 ? drawLayers(series, width, Math.max(1, height - ABOVE)) : [];

  const place = months.indexOf(utcMonthOf(today));
  const chart = (
    <>
      <Svg width={width} height={Math.max(1, height - ABOVE)} style={styles.layers} aria-hidden>
        {layers.map((outline, index) => (
          <Path key={index} d={outline} fill={series[index]?.color} />
        ))}
      </Svg>
      {nextUnlockData && place > 0 && <ScheduleTimelineCurrentDate left={(width * place) / months.length} />}
    </>
  );

  return (
    <ScheduleFrame
      isFullScreen={isFullScreen}
      isFit={isFullScreen}
      // On the tab it is as wide as the screen, and scrolls along with the names.
      header={!isFullScreen && <View style={{ width: windowWidth }} />}
      renderOver={() => (
        <View style={styles.area} onLayout={measured(setArea)}>
          {isFullScreen ? (
            <VestingScheduleChartTooltip months={months} series={series} width={width} height={height}>
              {chart}
            </VestingScheduleChartTooltip>
          ) : (
            chart
          )}
        </View>
      )}
    />
  );
}

const ABOVE = 13;

const styles = StyleSheet.create({ area: { flex: 1 }, layers: { position: 'absolute', left: 0, bottom: 0 } });
