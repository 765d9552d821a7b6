import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import type { RouteParams } from '@/core/routeParams';
import { useLocale } from '@/i18n';

import { useInSight } from '../useInSight';
import { WithVesting } from '../VestingContext';

import { ScheduleSight } from './ScheduleFrame';
import { ScheduleSwitch, ScheduleViews, type ScheduleType } from './ScheduleViews';
import { TurnedSheet } from './TurnedSheet';

/** A coin's schedule along the long side of the phone, for who turns it to the right. */
export default function CoinDetailVestingScheduleFullScreen() {
  const { params } = useRoute<RouteProp<RouteParams, 'COIN_DETAIL__VESTING_SCHEDULE_FULL_SCREEN'>>();
  const { t } = useLocale();
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const [type, setType] = useState<ScheduleType>(params?.scheduleType ?? 'timeline');
  const { sight, onScroll } = useInSight('y', SIGHT_STEP);

  const box = { width: Math.max(width, height) - top, height: Math.min(width, height) };

  return (
    <ScreenContainer>
      <View style={styles.layer}>
        <View style={[styles.box, box, { marginTop: top }]}>
          <WithVesting>
            <TurnedSheet>
              <Header
                left={{ goBack: true, title: t('header') }}
                right={{ render: () => <ScheduleSwitch type={type} onChange={setType} /> }}
              />
              <ScrollView showsVerticalScrollIndicator={false} onScroll={onScroll} scrollEventThrottle={16}>
                <ScheduleSight value={sight}>
                  <ScheduleViews type={type} isFullScreen />
                </ScheduleSight>
                <BottomSafeArea />
              </ScrollView>
            </TurnedSheet>
          </WithVesting>
        </View>
      </View>
    </ScreenContainer>
  );
}

const SIGHT_STEP = 100;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  box: { flexShrink: 0, paddingTop: 6, overflow: 'hidden', transform: [{ rotate: '-90deg' }] },
});
