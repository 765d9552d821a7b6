import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';

import { InputSelect } from '@/components/controls/InputSelect';
import { PortfolioTrackerController } from '@/controllers/PortfolioTrackerController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { EnumPortfolioType } from '@/core/enums';
import type { RouteParams } from '@/core/routeParams';
import { RouteNames, type RouteName } from '@/core/routes';
import { useGetRPortfolioTrackerSelected } from '@/core/store';
import { useLocale } from '@/i18n';

import { AddWalletForm } from './AddWalletForm';

/** Where people come from, as the events call it. */
const places: Partial<Record<RouteName, string>> = {
  PORTFOLIO_TRACKER__WALLET_MANAGEMENT: 'wallets_list',
  PORTFOLIO__MAIN: 'portfolio_settings',
};

/** Adds a wallet to the selected portfolio, or to another one, which is selected with that. */
export default function PortfolioTrackerAddWallet() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const controller = useController(PortfolioTrackerController);
  const { params } = useRoute<RouteProp<RouteParams, 'PORTFOLIO_TRACKER__ADD_WALLET'>>();
  const portfolio = useGetRPortfolioTrackerSelected();
  const place = params?.previousScreen && places[params.previousScreen];

  const add = async (address: string, form: string) => {
    if (!portfolio) return;
    await controller.addPortfolioWallet(address, portfolio.id, form);
    if (place) analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_TRACKER_ADD_WALLET_SUCCESS, [place]);
  };

  return (
    <AddWalletForm onAdd={add} isDisabled={!portfolio}>
      <InputSelect
        label={t('input.sync_wallet.label')}
        text={portfolio?.name}
        onPress={() =>
          navigation.navigate(RouteNames.PORTFOLIO__LIST, { portfolioType: EnumPortfolioType.tracker })
        }
      />
    </AddWalletForm>
  );
}
