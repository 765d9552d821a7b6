import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pill } from '@/components/controls/Pill';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';

import { ScheduleSheet } from './ScheduleSheet';
import { ScheduleSwitch, ScheduleViews, type ScheduleType } from './ScheduleViews';

/** A coin's schedule with the choice of its view, and the way to a larger one. */
export function VestingScheduleWrapper() {
  const { t } = useLocale();
  const navigation = useNavigation();
  const [type, setType] = useState<ScheduleType>('timeline');

  const openFullScreen = () =>
    navigation.navigate(RouteNames.COIN_DETAIL__VESTING_SCHEDULE_FULL_SCREEN, { scheduleType: type });

  return (
    <ScheduleSheet>
      <View style={styles.controls}>
        <ScheduleSwitch type={type} onChange={setType} />
        <Pill icon="full_size" text={t('VESTING_SCHEDULE.full_screen')} onPress={openFullScreen} />
      </View>
      <ScheduleViews type={type} />
    </ScheduleSheet>
  );
}

const styles = StyleSheet.create({
  controls: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
    marginBottom: 12,
  },
});
