import { useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { useLocale } from '@/i18n';

import { CardRow } from '../CardRow';
import { EventMods, getBatchesData, type TUnlockEvent } from '../unlockEvents';
import { useVestingModel, VestingContext } from '../VestingContext';
import { CoinDetainVestingEventItem, statusOf } from './CoinDetainVestingEventItem';

/** All unlocks side by side, opened on the next one; a press tells who gets how much. */
export function UnlockEventCarousel() {
  const { t } = useLocale();
  const model = useVestingModel();
  const { width, height } = useWindowDimensions();
  const sheet = useRef<SheetHandle>(null);
  const [opened, setOpened] = useState<TUnlockEvent>();

  const events = getBatchesData(model, EventMods.ALL);
  const nearest = events.findIndex(({ isNearest }) => isNearest);
  const open = (event: TUnlockEvent) => {
    setOpened(event);
    sheet.current?.present();
  };

  return (
    <>
      <CardRow
        items={events}
        keyOf={({ day }) => String(day)}
        renderCard={(event) => (
          <TouchableScaleAnimated onPress={() => open(event)}>
            <CoinDetainVestingEventItem event={event} />
          </TouchableScaleAnimated>
        )}
        cardWidth={(Math.min(width, height) - 44) * 0.95}
        first={nearest < 0 ? events.length - 1 : nearest}
      />
      <BottomSheetModalCustom
        forwardRef={sheet}
        title={opened ? t(`UNLOCK_EVENTS.CARD.${statusOf(opened)}`) : ''}
        onDismiss={() => setOpened(undefined)}
        renderContent={() =>
          opened && (
            <VestingContext value={model}>
              <CoinDetainVestingEventItem event={opened} isInSheet />
              <BottomSafeArea />
            </VestingContext>
          )
        }
      />
    </>
  );
}
