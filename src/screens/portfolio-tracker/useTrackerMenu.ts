import { useNavigation } from '@react-navigation/native';

import { askBeforeDeleting } from '@/components/portfolio/askBeforeDeleting';
import type { PortfolioAction } from '@/components/portfolio/PortfolioMenu';
import { PortfolioController } from '@/controllers/PortfolioController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { EnumPortfolioType } from '@/core/enums';
import { quietly } from '@/core/quietly';
import type { TPortfolioTracker } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useLocaleGlobal } from '@/i18n';

/** What can be done with a portfolio of wallets. */
export function useTrackerMenu(portfolio: TPortfolioTracker | undefined) {
  const navigation = useNavigation();
  const controller = useController(PortfolioController);
  const { t } = useLocaleGlobal({ screen: 'PORTFOLIO.MAIN' });
  const name = portfolio?.name;

  const remove = ({ id }: TPortfolioTracker) => {
    analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_DELETE, ['Tracker', 'details']);
    quietly(() => controller.deleteUserPortfolio(id, EnumPortfolioType.tracker));
  };

  const actions: PortfolioAction[] = [
    {
      icon: 'plus',
      text: t('TRACKER.BOTTOM_SHEET_DETAILS.add_portfolio'),
      onPress: () => {
        analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_TRACKER_OPEN_SCREEN_ADD_PORTFOLIO, [
          'portfolio_settings',
        ]);
        navigation.navigate(RouteNames.PORTFOLIO__ADD_PORTFOLIO);
      },
    },
    {
      icon: 'pencil',
      text: t('TRACKER.BOTTOM_SHEET_DETAILS.edit_$name', { name }),
      onPress: () => portfolio && navigation.navigate(RouteNames.PORTFOLIO__RENAME, { portfolio }),
    },
    {
      icon: 'wallet_add',
      text: t('TRACKER.BOTTOM_SHEET_DETAILS.add_wallet'),
      onPress: () => {
        analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_TRACKER_OPEN_SCREEN_ADD_WALLET, [
          'portfolio_settings',
        ]);
        navigation.navigate(RouteNames.PORTFOLIO_TRACKER__ADD_WALLET, {
          previousScreen: RouteNames.PORTFOLIO__MAIN,
        });
      },
    },
    {
      icon: 'wallet_search',
      text: t('TRACKER.BOTTOM_SHEET_DETAILS.wallet_management'),
      onPress: () => {
        analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_TRACKER_OPEN_SCREEN_WALLET_MANAGEMENT, [
          'portfolio_settings',
        ]);
        navigation.navigate(RouteNames.PORTFOLIO_TRACKER__WALLET_MANAGEMENT);
      },
    },
    {
      icon: 'bin',
      text: t('TRACKER.BOTTOM_SHEET_DETAILS.delete_$name', { name }),
      onPress: () =>
        portfolio &&
        askBeforeDeleting(
          (word) => t(`TRACKER.alert.delete_portfolio.${word}`, { name }),
          () => remove(portfolio),
        ),
    },
  ];
  return { title: t('TRACKER.BOTTOM_SHEET_DETAILS.title'), actions };
}
