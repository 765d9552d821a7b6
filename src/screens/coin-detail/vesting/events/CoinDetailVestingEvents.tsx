import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useLayoutEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { SwitcherAnimated } from '@/components/controls/SwitcherAnimated';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { EmptyResultComponent } from '@/components/layout/EmptyResultComponent';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { useLocale } from '@/i18n';
import { StyleGuide } from '@/theme';

import { EventMods, getBatchesData, type TUnlockEvent } from '../unlockEvents';
import { useVestingModel, WithVesting } from '../VestingContext';

import { AllocationFilter, type ChosenNames } from './AllocationFilter';
import { CoinDetailVestingEventItem } from './CoinDetailVestingEventItem';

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
  const list = useRef<FlashListRef<TUnlockEvent>>(null);
  const [mode, setMode] = useState<EventMods>(EventMods.UPCOMING);
  const [names, setNames] = useState<ChosenNames>();
  const events = useEvents(mode, names);

  /** All events open on the next one, the others at their top. */
  const showStart = (animated: boolean) => {
    const nearest = mode === EventMods.ALL ? events.findIndex(({ isNearest }) => isNearest) : 0;
    if (nearest > 0) list.current?.scrollToIndex({ index: nearest, animated, viewPosition: 0.25 });
    else list.current?.scrollToOffset({ offset: 0, animated });
  };
  const begin = useEffectEvent(() => showStart(false));
  useLayoutEffect(() => begin(), [mode]);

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
          onSelect={(next) => (next === mode ? showStart(true) : setMode(next))}
        />
      </View>
      <FlashList
        ref={list}
        data={events}
        // Another choice of events begins at its own start.
        maintainVisibleContentPosition={{ disabled: true }}
        keyExtractor={({ day }) => String(day)}
        renderItem={({ item }) => (
          <View style={styles.item}>
            <CoinDetailVestingEventItem event={item} />
          </View>
        )}
        ListEmptyComponent={<EmptyResultComponent text="" fullText={t('not_found')} />}
        ListFooterComponent={BottomSafeArea}
      />
    </>
  );
}

/** Worked out only when the choice changes, however often the list is drawn. */
function useEvents(mode: EventMods, names: ChosenNames) {
  return getBatchesData(useVestingModel(), mode, names);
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
  item: { paddingVertical: 6, paddingHorizontal: 16 },
});
