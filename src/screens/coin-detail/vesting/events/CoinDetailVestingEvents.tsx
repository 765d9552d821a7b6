import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { SwitcherAnimated } from '@/components/controls/SwitcherAnimated';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { useLocale } from '@/i18n';
import { StyleGuide } from '@/theme';

import { EventMods, getBatchesData } from '../unlockEvents';
import { useVestingModel, WithVesting } from '../VestingContext';
import { AllocationFilter, type ChosenNames } from './AllocationFilter';
import { EventList, type EventListHandle } from './EventList';

/** Every unlock of a coin, one below the other. */
export default function CoinDetailVestingEvents() {
  const { t } = useLocale();

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title: t('header') }} />
        <WithVesting>
          <Events />
        </WithVesting>
      </SafeAreaView>
    </ScreenContainer>
  );
}

function Events() {
  const { t } = useLocale();
  const list = useRef<EventListHandle>(null);
  const [mode, setMode] = useState<EventMods>(EventMods.UPCOMING);
  const [names, setNames] = useState<ChosenNames>();
  const events = getBatchesData(useVestingModel(), mode, names);

  return (
    <>
      <View style={styles.controls}>
        <AllocationFilter chosen={names} onChange={setNames} />
        <SwitcherAnimated
          data={[
            { id: EventMods.PAST, label: t('switch_past') },
            { id: EventMods.ALL, label: t('switch_all') },
            { id: EventMods.UPCOMING, label: t('switch_upcoming') },
          ]}
          selectedItem={mode}
          onSelect={(next) => (next === mode ? list.current?.showStart() : setMode(next))}
        />
      </View>
      <EventList key={mode} ref={list} events={events} />
    </>
  );
}

const styles = StyleSheet.create({
  controls: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    paddingBottom: 10,
  },
});
