import type { FlashListRef } from '@shopify/flash-list';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { EmptyResultComponent } from '@/components/layout/EmptyResultComponent';
import { EndlessList } from '@/components/lists/EndlessList';
import type { UtcDay } from '@/core/format';
import { useLocale } from '@/i18n';

import type { TUnlockEvent } from '../unlockEvents';
import { useVesting } from '../useVesting';
import { CoinDetainVestingEventItem } from './CoinDetainVestingEventItem';

export type EventListHandle = { showStart: () => void };

interface EventListProps {
  ref: Ref<EventListHandle>;
  events: TUnlockEvent[];
}

/** Unlocks one below the other, from the one before the next on. */
export function EventList({ ref, events }: EventListProps) {
  const { t } = useLocale();
  const vesting = useVesting();
  const list = useRef<FlashListRef<TUnlockEvent>>(null);
  const [opened, setOpened] = useState<readonly UtcDay[]>([]);
  const start = Math.max(0, events.findIndex(({ isNearest }) => isNearest) - 1);

  useImperativeHandle(ref, () => ({
    showStart: () => void list.current?.scrollToIndex({ index: start, animated: true }),
  }));
  const toggle = (day: UtcDay) =>
    setOpened((days) => (days.includes(day) ? days.filter((other) => other !== day) : [...days, day]));

  return (
    <EndlessList
      ref={list}
      of={{ ...vesting, data: events }}
      keyOf={({ day }) => String(day)}
      start={start}
      renderItem={(event) => (
        <View style={styles.item}>
          <CoinDetainVestingEventItem
            event={event}
            isOpen={opened.includes(event.day)}
            onToggle={() => toggle(event.day)}
          />
        </View>
      )}
      nothing={<EmptyResultComponent text="" fullText={t('not_found')} />}
    />
  );
}

const styles = StyleSheet.create({ item: { paddingVertical: 6, paddingHorizontal: 16 } });
