import { StyleSheet } from 'react-native';
import Animated, { FadeInUp } from 'react-native-reanimated';

import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { sumValues, type TPortfolioTrackerMergedHolding } from './mergeHoldings';
import { PortfolioDetailCoinWallet } from './PortfolioDetailCoinWallet';

interface CoinWalletsProps {
  data: TPortfolioTrackerMergedHolding;
  selectedWallet?: string;
  isVisibleBalance: boolean;
  onNavigateToTransaction: (walletAddress: string, data: TPortfolioTrackerMergedHolding) => void;
}

/** Which wallets hold a coin, the one that holds most of it first. */
export function CoinWallets({
  data,
  selectedWallet,
  isVisibleBalance,
  onNavigateToTransaction,
}: CoinWalletsProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const wallets = selectedWallet
    ? [selectedWallet]
    : Object.entries(data.wallets)
        .sort(([, a], [, b]) => sumValues(b) - sumValues(a))
        .map(([address]) => address);

  return (
    <Animated.View entering={FadeInUp.duration(200)} style={styles.margins}>
      <Animated.View style={styles.box}>
        <Typography type={TypographyTypes.SEMIBOLD12} style={styles.label}>
          {t('coin_preview_details.label')}
        </Typography>
        {wallets.map((wallet, index) => (
          <PortfolioDetailCoinWallet
            key={wallet}
            data={data}
            wallet={wallet}
            isBorder={index > 0}
            isVisibleBalance={isVisibleBalance}
            onNavigateToTransaction={onNavigateToTransaction}
          />
        ))}
      </Animated.View>
    </Animated.View>
  );
}

const createStyles = ({ quietText, strongBorder }: Colors) =>
  StyleSheet.create({
    margins: { paddingBottom: 10 },
    box: { paddingHorizontal: 12, borderWidth: 1, borderRadius: 10, borderColor: strongBorder },
    label: { paddingTop: 10, color: quietText },
  });
