import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';

/** Counts each banner once for a coin: the one at the top when it is there, the lower one once it is scrolled past. */
export function useBannerImpressions({ hasHeader }: { hasHeader: boolean }) {
  const isHeaderCounted = useRef(false);
  const isButtonCounted = useRef(false);
  const buttonBottom = useRef(0);

  useEffect(() => {
    if (!hasHeader || isHeaderCounted.current) return;
    isHeaderCounted.current = true;
    analyticsLogEvent(EnumAnalyticsEventType.COIN_DETAIL_OVERVIEW_AD_HEADER_SHOW);
  }, [hasHeader]);

  const onLayoutButton = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.y) buttonBottom.current = layout.y + layout.height;
  };

  const onMove = (top: number) => {
    if (isButtonCounted.current || !buttonBottom.current || top <= buttonBottom.current) return;
    isButtonCounted.current = true;
    analyticsLogEvent(EnumAnalyticsEventType.COIN_DETAIL_OVERVIEW_AD_BUTTON_SHOW);
  };

  return { onLayoutButton, onMove };
}
