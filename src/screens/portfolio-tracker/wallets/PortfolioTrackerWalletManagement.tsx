import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { ImageButton } from '@/components/controls/ImageButton';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Carousel } from '@/components/layout/Carousel';
import { Header } from '@/components/layout/Header';
import { PaginationDots } from '@/components/layout/PaginationDots';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { useLeaveWhenEmpty } from '@/components/portfolio/useLeaveWhenEmpty';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { DEFAULT_CHOOSE_COLORS } from '@/core/constants';
import { RouteNames } from '@/core/routes';
import {
  useGetRPortfolioTrackerListWithDefaultArray,
  useGetRPortfolioTrackerSelected,
  useGetRPortfolioTrackerWallets,
} from '@/core/store';
import { useLocale } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { PortfolioTrackerWalletManagementItem } from './PortfolioTrackerWalletManagementItem';
import { holdsWallet, useWalletChanges } from './useWalletChanges';

/** Which wallets belong to which portfolio: the card in sight is the one whose boxes are ticked. */
export default function PortfolioTrackerWalletManagement() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const portfolios = useGetRPortfolioTrackerListWithDefaultArray();
  const selected = useGetRPortfolioTrackerSelected();
  const wallets = useGetRPortfolioTrackerWallets();
  const { isBusy, toggle, removeEverywhere } = useWalletChanges();
  const [chosenId, setChosenId] = useState(selected?.id);
  // Portfolios may come and go meanwhile: the first one takes the place of one that has gone.
  const index = Math.max(
    0,
    portfolios.findIndex(({ id }) => id === chosenId),
  );
  const position = useSharedValue(index);
  const shown = portfolios[index];
  useLeaveWhenEmpty(wallets.length === 0);

  const addWallet = () => {
    analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_TRACKER_OPEN_SCREEN_ADD_WALLET, ['wallets_list']);
    navigation.navigate(RouteNames.PORTFOLIO_TRACKER__ADD_WALLET, {
      previousScreen: RouteNames.PORTFOLIO_TRACKER__WALLET_MANAGEMENT,
    });
  };

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title: t('header.title') }} />
        <View style={StyleGuide.commonStyles.fl1}>
          <ScrollView>
            <Carousel
              index={index}
              onIndexChange={(place) => setChosenId(portfolios[place]?.id)}
              label={shown?.name ?? ''}
              position={position}
              isLong
              style={styles.cards}
            >
              {portfolios.map((portfolio) => (
                <View
                  key={portfolio.id}
                  style={[styles.card, { borderColor: portfolio.color || DEFAULT_CHOOSE_COLORS[0] }]}
                >
                  <Typography
                    type={TypographyTypes.SEMIBOLD16}
                    tone="main"
                    style={styles.name}
                    numberOfLines={1}
                  >
                    {portfolio.name}
                  </Typography>
                  <ImageButton
                    image="pencil"
                    tintColor={styles.pencil.color}
                    onPress={() => navigation.navigate(RouteNames.PORTFOLIO__RENAME, { portfolio })}
                  />
                </View>
              ))}
            </Carousel>
            <PaginationDots data={portfolios} animValue={position} styleContainer={styles.dots} />
            <View style={styles.wallets}>
              <Typography type={TypographyTypes.SEMIBOLD16} tone="main" accessibilityRole="header">
                {t('wallets')}
              </Typography>
              {wallets.map((wallet) => (
                <PortfolioTrackerWalletManagementItem
                  key={wallet.id}
                  data={wallet}
                  isSelected={shown !== undefined && holdsWallet(shown, wallet)}
                  onPress={() => shown && toggle(wallet, shown)}
                  onDelete={() => removeEverywhere(wallet)}
                />
              ))}
            </View>
          </ScrollView>
          <View style={styles.foot}>
            <Button type="blue" text={t('btn.add_wallet')} onPress={addWallet} />
            <BottomSafeArea />
          </View>
          <ActivityIndicatorComponent isVisible={isBusy} wrapper={{ type: 'absolute' }} />
        </View>
      </SafeAreaView>
    </ScreenContainer>
  );
}

const createStyles = ({ card, text }: Colors) =>
  StyleSheet.create({
    cards: { height: 60, marginTop: 16 },
    card: {
      height: 60,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 16,
      paddingHorizontal: 16,
      borderWidth: 2,
      borderRadius: 10,
      backgroundColor: card,
    },
    name: { flexShrink: 1 },
    pencil: { color: text },
    dots: { height: 30 },
    wallets: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
    foot: { paddingHorizontal: 16, paddingTop: 12 },
  });
