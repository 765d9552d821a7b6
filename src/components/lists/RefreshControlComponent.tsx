import { RefreshControl, type RefreshControlProps } from 'react-native';

import { useGetRAppSchemaIsDark } from '@/core/store';
import { useIsScreenShown } from '@/hooks/useIsScreenShown';
import { announceRetry } from '@/hooks/useOnRetry';
import { StyleGuide } from '@/theme';

/**
 * Pull to refresh. Every list gives it as its `refreshControl`, on phones and in a browser alike:
 * `<FlashList refreshControl={<RefreshControlComponent refreshing={false} onRefresh={refresh} />} />`.
 */
export function RefreshControlComponent({ refreshing, onRefresh, ...props }: RefreshControlProps) {
  const { palette } = StyleGuide;
  const isDark = useGetRAppSchemaIsDark();
  const isShown = useIsScreenShown();

  // The list hands its own scroll view down through the properties, so all of them go on.
  return (
    <RefreshControl
      colors={[palette.grey]}
      tintColor={isDark ? palette.blackWhite : palette.grey}
      {...props}
      // An iPhone's spinner that is ended out of sight stands still there for good.
      refreshing={refreshing && isShown}
      onRefresh={() => {
        onRefresh?.();
        // A page gathers more than what it refreshes itself.
        announceRetry();
      }}
    />
  );
}
