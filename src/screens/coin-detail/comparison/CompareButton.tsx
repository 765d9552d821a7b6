import { useRef } from 'react';

import { Pill } from '@/components/controls/Pill';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import type { TCoinDetail } from '@/core/records';
import type { Translate } from '@/i18n';

import { CompareCoins } from './CompareCoins';

/** Opens a sheet in which the coin stands beside another one. */
export function CompareButton({ coin, t }: { coin: TCoinDetail; t: Translate }) {
  const sheet = useRef<SheetHandle>(null);

  return (
    <>
      <Pill text={t('COIN_WAGMI_CHART.compare')} onPress={() => sheet.current?.present()} />
      <BottomSheetModalCustom
        forwardRef={sheet}
        title={t('BOTTOM_SHEET.COMPARE_COINS.title')}
        renderContent={() => <CompareCoins coin={coin} t={t} />}
      />
    </>
  );
}
