import { StyleSheet, View } from 'react-native';

import { useWriteAmount } from '@/components/coins/useWriteAmount';
import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { transactionsSupportedNetworks } from '@/controllers/PortfolioTrackerController';
import { Networks } from '@/core/constants';
import { displayWalletName, formatPrice, renderHiddenPrice } from '@/core/format';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { sumValues, type TPortfolioTrackerMergedHolding } from './mergeHoldings';

interface PortfolioDetailCoinWalletProps {
  data: TPortfolioTrackerMergedHolding;
  /** Its address. */
  wallet: string;
  isBorder: boolean;
  isVisibleBalance: boolean;
  onNavigateToTransaction: (walletAddress: string, data: TPortfolioTrackerMergedHolding) => void;
}

/** What a wallet holds of a coin. It leads to the transactions, where there are any to see. */
export function PortfolioDetailCoinWallet({
  data,
  wallet,
  isBorder,
  isVisibleBalance,
  onNavigateToTransaction,
}: PortfolioDetailCoinWalletProps) {
  const styles = useThemeStyles(createStyles);
  const writeAmount = useWriteAmount();
  const holdings = data.wallets[wallet] ?? [];
  const quantity = holdings.reduce((sum, holding) => sum + holding.quantity, 0);
  const hasTransactions = holdings.some(({ network }) => transactionsSupportedNetworks.includes(network));
  const isHidden = !isVisibleBalance;

  return (
    <Touchable
      style={[styles.row, isBorder && styles.line]}
      disabled={!hasTransactions}
      onPress={() => onNavigateToTransaction(wallet, data)}
    >
      <View style={styles.columns}>
        <View style={styles.columnLine}>
          <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
            {displayWalletName(wallet)}
          </Typography>
          <Typography type={TypographyTypes.SEMIBOLD14} tone="main" numberOfLines={1}>
            {writeAmount(sumValues(holdings), { isHidden })}
          </Typography>
        </View>
        <View style={styles.columnLine}>
          <View style={styles.networks}>
            {holdings.map(({ network }, index) => (
              <Icon key={index} name={Networks[network]?.icon ?? 'portfolio_network_all'} size={20} />
            ))}
          </View>
          <Typography type={TypographyTypes.REGULAR12} tone="quiet" numberOfLines={1}>
            {`${renderHiddenPrice(formatPrice(quantity, { withLetters: true }), isHidden)} ${data.coin.symbol ?? ''}`}
          </Typography>
        </View>
      </View>
      {hasTransactions && <Icon name="arrow" style={styles.arrow} />}
    </Touchable>
  );
}

const createStyles = ({ quietText, border }: Colors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 10 },
    line: { borderTopWidth: 1, borderColor: border },
    columns: { flex: 1, gap: 6 },
    columnLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
    networks: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
    arrow: { width: 16, height: 16, tintColor: quietText, transform: [{ rotate: '180deg' }] },
  });
