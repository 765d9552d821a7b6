import { useNavigation } from '@react-navigation/native';

import { askBeforeDeleting } from '@/components/portfolio/askBeforeDeleting';
import type { PortfolioAction } from '@/components/portfolio/PortfolioMenu';
import { PortfolioController } from '@/controllers/PortfolioController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { EnumPortfolioType } from '@/core/enums';
import { quietly } from '@/core/quietly';
import type { TPortfolioManual } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';

/** What can be done with a portfolio that is kept by hand. */
export function useManualMenu(portfolio: TPortfolioManual | undefined) {
  const navigation = useNavigation();
  const controller = useController(PortfolioController);
  const { t } = useLocale();
  const name = portfolio?.name;

  const remove = ({ id }: TPortfolioManual) => {
    analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_DELETE, ['Manual', 'details']);
    quietly(() => controller.deleteUserPortfolio(id, EnumPortfolioType.manual));
  };

  const actions: PortfolioAction[] = [
    {
      icon: 'plus',
      text: t('MANUAL.BOTTOM_SHEET.DETAILS.add_portfolio'),
      onPress: () => navigation.navigate(RouteNames.PORTFOLIO__ADD_PORTFOLIO),
    },
    {
      icon: 'pencil',
      text: t('MANUAL.BOTTOM_SHEET.DETAILS.edit_$name', { name }),
      onPress: () => portfolio && navigation.navigate(RouteNames.PORTFOLIO__RENAME, { portfolio }),
    },
    {
      icon: 'bin',
      text: t('MANUAL.BOTTOM_SHEET.DETAILS.delete_$name', { name }),
      onPress: () =>
        portfolio &&
        askBeforeDeleting(
          (word) => t(`MANUAL.alert.delete_portfolio.${word}`, { name }),
          () => remove(portfolio),
        ),
    },
  ];
  return { title: t('MANUAL.BOTTOM_SHEET.DETAILS.title'), actions };
}
