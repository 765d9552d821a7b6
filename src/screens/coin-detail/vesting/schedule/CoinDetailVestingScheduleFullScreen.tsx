import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { LongPage } from '@/components/layout/LongPage';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import type { RouteParams } from '@/core/routeParams';
import { useRoom } from '@/hooks/useRoom';
import { useLocale } from '@/i18n';

import { WithVesting } from '../VestingContext';
import { ScheduleSwitch, ScheduleViews, type ScheduleType } from './ScheduleViews';
import { TurnedSheet } from './TurnedSheet';

/** A coin's schedule along the long side of the phone, for whoever turns the phone. */
export default function CoinDetailVestingScheduleFullScreen() {
  const { params } = useRoute<RouteProp<RouteParams, 'COIN_DETAIL__VESTING_SCHEDULE_FULL_SCREEN'>>();
  const { t } = useLocale();
  const { width, height, onLayout } = useRoom();
  const { top } = useSafeAreaInsets();
  const [type, setType] = useState<ScheduleType>(params?.scheduleType ?? 'timeline');

  const box = { width: Math.max(width, height) - top, height: Math.min(width, height) };

  return (
    <ScreenContainer>
      <View style={styles.layer} onLayout={onLayout}>
        <View style={[styles.box, box, { marginTop: top }]}>
          <WithVesting>
            <TurnedSheet>
              <Header
                left={{ goBack: true, title: t('header') }}
                right={{ render: () => <ScheduleSwitch type={type} onChange={setType} /> }}
              />
              <LongPage height={box.height} showsVerticalScrollIndicator={false}>
                <ScheduleViews type={type} isFullScreen />
                <BottomSafeArea />
              </LongPage>
            </TurnedSheet>
          </WithVesting>
        </View>
      </View>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  box: { flexShrink: 0, paddingTop: 6, overflow: 'hidden', transform: [{ rotate: '-90deg' }] },
});
