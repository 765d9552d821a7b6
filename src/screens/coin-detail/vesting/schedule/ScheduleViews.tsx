import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SwitcherAnimated } from '@/components/controls/SwitcherAnimated';
import { useLocale } from '@/i18n';

import VestingSchedule from './VestingSchedule';
import VestingScheduleChart from './VestingScheduleChart';
import VestingScheduleTimeline from './VestingScheduleTimeline';

export type ScheduleType = keyof typeof views;

const views = { table: VestingSchedule, timeline: VestingScheduleTimeline, chart: VestingScheduleChart };

interface ScheduleSwitchProps {
  type: ScheduleType;
  onChange: (type: ScheduleType) => void;
}

export function ScheduleSwitch({ type, onChange }: ScheduleSwitchProps) {
  const { t } = useLocale();
  return (
    <SwitcherAnimated
      data={[
        { id: 'table', label: t('VESTING_SCHEDULE.switch_table') },
        { id: 'timeline', label: t('VESTING_SCHEDULE.switch_timeline') },
        { id: 'chart', label: t('VESTING_SCHEDULE.switch_chart') },
      ]}
      selectedItem={type}
      onSelect={onChange}
    />
  );
}

/** The chosen view. Those seen before stay as they were left, out of sight and out of reach. */
export function ScheduleViews({
  type,
  isFullScreen = false,
}: {
  type: ScheduleType;
  isFullScreen?: boolean;
}) {
  const [seen, setSeen] = useState([type]);
  if (!seen.includes(type)) setSeen([...seen, type]);

  return seen.map((one) => {
    const Schedule = views[one];
    return (
      <View key={one} style={one !== type && styles.left}>
        <Schedule isFullScreen={isFullScreen} />
      </View>
    );
  });
}

const styles = StyleSheet.create({ left: { display: 'none' } });
