import { useState } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';

import { useGetRAppSchemaIsDark } from '@/core/store';
import { useIsScreenShown } from '@/hooks/useIsScreenShown';
import { announceRetry } from '@/hooks/useOnRetry';
import { isIphone } from '@/platform/device';
import { StyleGuide } from '@/theme';

/**
 * Pull to refresh. Every list gives it as its `refreshControl`, on phones and in a browser alike:
 * `<FlashList refreshControl={<RefreshControlComponent refreshing={false} onRefresh={refresh} />} />`.
 */
export function RefreshControlComponent({ refreshing, onRefresh, ...props }: RefreshControlProps) {
  const { palette } = StyleGuide;
  const isDark = useGetRAppSchemaIsDark();
  const isShown = useIsScreenShown();
  // An iPhone's spinner that ends out of sight stands still there for good, and one that begins anew moves the list. So
  // whoever leaves during a refresh has seen the last of its spinner. Android's lies over the list, and goes on.
  const [isLeft, setIsLeft] = useState(false);
  if (isIphone && refreshing && !isShown && !isLeft) setIsLeft(true);
  if (!refreshing && isLeft) setIsLeft(false);

  // The list hands its own scroll view down through the properties, so all of them go on.
  return (
    <RefreshControl
      colors={[palette.grey]}
      tintColor={isDark ? palette.blackWhite : palette.grey}
      {...props}
      refreshing={refreshing && !isLeft}
      onRefresh={() => {
        setIsLeft(false);
        onRefresh?.();
        // A page gathers more than what it refreshes itself.
        announceRetry();
      }}
    />
  );
}
