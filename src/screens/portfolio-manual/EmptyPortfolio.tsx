import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';

import { TabNavigatorHeight } from '@/components/layout/TabNavigatorHeight';
import { NothingYet } from '@/components/loaded/NothingYet';
import { useRenewedPortfolios } from '@/components/portfolio/useRenewedPortfolios';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';

/** Invites to note the first transaction. */
export function EmptyPortfolio({ portfolioId }: { portfolioId: number | undefined }) {
  const navigation = useNavigation();
  const { t } = useLocale();
  useRenewedPortfolios();

  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <NothingYet
        picture="portfolio_empty"
        title={t('MANUAL.your_portfolio_is_empty')}
        text={t('MANUAL.click_button_below_to_add_transaction')}
        button={t('MANUAL.btn.add_transaction')}
        onPress={() => navigation.navigate(RouteNames.PORTFOLIO_MANUAL__SELECT_COIN, { portfolioId })}
      />
      <TabNavigatorHeight />
    </ScrollView>
  );
}
