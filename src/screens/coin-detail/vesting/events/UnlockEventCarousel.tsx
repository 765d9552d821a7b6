import { useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { useLocale } from '@/i18n';

import { EventMods, getBatchesData, type TUnlockEvent } from '../unlockEvents';
import { useStretch } from '../useStretch';
import { useVestingModel, VestingContext } from '../VestingContext';

import { CoinDetailVestingEventItem, statusOf } from './CoinDetailVestingEventItem';

/** All unlocks side by side, opened on the next one; a press tells who gets how much. */
export function UnlockEventCarousel() {
  const { t } = useLocale();
  const model = useVestingModel();
  const { width, height } = useWindowDimensions();
  const row = useRef<ScrollView>(null);
  const sheet = useRef<SheetHandle>(null);
  const [opened, setOpened] = useState<TUnlockEvent>();

  const events = getBatchesData(model.allocations, EventMods.ALL);
  const cardWidth = (Math.min(width, height) - 44) * 0.95;
  const itemWidth = cardWidth + 2 * MARGIN;
  const nearest = events.findIndex(({ isNearest }) => isNearest);
  const first = nearest < 0 ? events.length - 1 : nearest;
  // The card stands in the middle, but for the first one.
  const [start] = useState(() => Math.max(0, first * itemWidth + MARGIN - (width - itemWidth) / 2));
  const stretch = useStretch(itemWidth, start);

  useLayoutEffect(() => row.current?.scrollTo({ x: start, animated: false }), [start]);

  const open = (event: TUnlockEvent) => {
    setOpened(event);
    sheet.current?.present();
  };

  return (
    <>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentOffset={{ x: start, y: 0 }}
        onScroll={stretch.onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={{ width: events.length * itemWidth + 2 * MARGIN, paddingLeft: MARGIN }}
      >
        <View style={{ width: Math.min(stretch.first, events.length) * itemWidth }} />
        {events.slice(stretch.first, stretch.last).map((event) => (
          <View key={event.day} style={[styles.item, { width: itemWidth }]}>
            <TouchableScaleAnimated onPress={() => open(event)}>
              <CoinDetailVestingEventItem event={event} form="preview" />
            </TouchableScaleAnimated>
          </View>
        ))}
      </ScrollView>
      <BottomSheetModalCustom
        forwardRef={sheet}
        title={opened ? t(`UNLOCK_EVENTS.CARD.${statusOf(opened)}`) : ''}
        onDismiss={() => setOpened(undefined)}
        renderContent={() =>
          opened && (
            <VestingContext value={model}>
              <CoinDetailVestingEventItem event={opened} form="sheet" />
              <BottomSafeArea />
            </VestingContext>
          )
        }
      />
    </>
  );
}

const MARGIN = 6;

const styles = StyleSheet.create({ item: { paddingHorizontal: MARGIN } });
