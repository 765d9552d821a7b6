import { useState } from 'react';

import { useMarketSeries } from '@/components/market-widgets/useMarketSeries';
import { WidgetList } from '@/components/market-widgets/WidgetList';
import { EnumWidgetsPeriod } from '@/core/enums';
import { useLocale } from '@/i18n';

/** What the coins of a launchpad are worth together, and how much of them is traded. */
export function LaunchpadDetailListWidgets({ idoPlatformId }: { idoPlatformId: number }) {
  const { t } = useLocale();
  const [period, setPeriod] = useState<EnumWidgetsPeriod>(EnumWidgetsPeriod['30D']);

  return (
    <WidgetList
      marketCapAndVolumeData={useMarketSeries({ idoPlatformId }, period)}
      period={period}
      setPeriod={setPeriod}
      widgetMarketCapOrVolumeLabel1={t('WIDGETS.total_market_cap')}
      widgetMarketCapOrVolumeLabel2={t('WIDGETS.total_volume')}
    />
  );
}
