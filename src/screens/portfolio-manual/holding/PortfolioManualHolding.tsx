import { StackActions, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import type { RouteParams } from '@/core/routeParams';
import { useGetRPortfolioManualCoins, useGetRPortfolioManualSelected } from '@/core/store';
import { useBoolState } from '@/hooks/useBoolState';
import { useLocale } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { useLoadPortfolio } from '../portfolioRefresh';
import { PortfolioManualTransactions } from '../transactions/PortfolioManualTransactions';
import { BalanceCard } from './BalanceCard';

/** One holding of the selected portfolio with its transactions. */
export default function PortfolioManualHolding() {
  const { holdingKey } = useRoute<RouteProp<RouteParams, 'PORTFOLIO_MANUAL__HOLDING'>>().params;
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const portfolio = useGetRPortfolioManualSelected();
  const coins = useGetRPortfolioManualCoins() ?? [];
  const loading = useLoadPortfolio();
  const hidden = useBoolState();
  // When that portfolio is deleted meanwhile, another one is selected, which may hold the same coin.
  const [openedFor] = useState(portfolio?.id);
  const holding = portfolio?.id === openedFor ? portfolio?.holdings?.[holdingKey] : undefined;
  const coin = coins.find(({ key }) => key === holdingKey);
  useLeaveWhen(!holding);

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header
          left={{
            goBack: true,
            render: () => (
              <View style={styles.title}>
                <RoundPicture uri={coin?.image?.x60} size={24} />
                <Typography
                  type={TypographyTypes.SEMIBOLD17}
                  style={styles.name}
                  numberOfLines={1}
                  accessibilityRole="header"
                >
                  {t('header.title_$name', { name: coin?.name })}
                </Typography>
              </View>
            ),
          }}
        />
        {portfolio && holding && (
          <PortfolioManualTransactions
            transactions={portfolio.transactions.filter(
              ({ baseCurrencyKey }) => baseCurrencyKey === holdingKey,
            )}
            coins={coins}
            isHiddenPrice={hidden.state}
            of={loading}
            header={
              <>
                <BalanceCard
                  holding={holding}
                  coin={coin}
                  isHidden={hidden.state}
                  onToggleHidden={hidden.toggle}
                />
                <Typography
                  type={TypographyTypes.SEMIBOLD16}
                  style={styles.heading}
                  accessibilityRole="header"
                >
                  {t('$name_transactions', { name: coin?.name })}
                </Typography>
              </>
            }
            footer={<BottomSafeArea />}
          />
        )}
      </SafeAreaView>
    </ScreenContainer>
  );
}

/** Takes this screen alone out of the stack, also when another one lies above it. */
function useLeaveWhen(isGone: boolean) {
  const navigation = useNavigation();
  useEffect(() => {
    if (isGone) navigation.dispatch(({ key }) => ({ ...StackActions.pop(), target: key }));
  }, [isGone, navigation]);
}

const createStyles = ({ text }: Colors) =>
  StyleSheet.create({
    title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    name: { flexShrink: 1, color: text },
    heading: { marginHorizontal: 16, marginTop: 4, color: text },
  });
