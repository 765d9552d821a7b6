import { useRef } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { PortfolioHeader } from '@/components/portfolio/PortfolioHeader';
import { useRenewedPortfolios } from '@/components/portfolio/useRenewedPortfolios';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { useGetRPortfolioTrackerSelected } from '@/core/store';
import { StyleGuide } from '@/theme';

import { BSRefreshFailedWallets } from './balance/BSRefreshFailedWallets';
import { useTrackerBalance } from './balance/useTrackerBalance';
import { PortfolioTrackerContext } from './PortfolioTrackerContext';
import { TrackerTabs } from './TrackerTabs';
import { useNotificationsButton } from './useNotificationsButton';
import { usePreparedTabs } from './usePreparedTabs';
import { useTrackerMenu } from './useTrackerMenu';

/** The selected portfolio, when it follows wallets. */
export default function PortfolioTracker() {
  const portfolio = useGetRPortfolioTrackerSelected();
  const menu = useTrackerMenu(portfolio);
  const notificationsButton = useNotificationsButton();
  const { isRetrying, isOutdated, retry, ...balance } = useTrackerBalance(portfolio);
  const failedSheet = useRef<SheetHandle>(null);
  usePreparedTabs(portfolio, !balance.balanceLoading);
  useRenewedPortfolios();

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <PortfolioHeader name={portfolio?.name} btns={[notificationsButton]} menu={menu} />
        <PortfolioTrackerContext
          value={{ ...balance, onShowFailed: isRetrying ? undefined : () => failedSheet.current?.present() }}
        >
          <TrackerTabs />
        </PortfolioTrackerContext>
      </SafeAreaView>
      <BSRefreshFailedWallets
        forwardRef={failedSheet}
        failedWalletRequests={isRetrying ? undefined : balance.failedWalletRequests}
        isQuiet={isOutdated}
        onRefresh={retry}
      />
    </ScreenContainer>
  );
}
