import { findPercentChange } from '@/components/coins/findPercentChange';
import { useWriteAmount } from '@/components/coins/useWriteAmount';
import { ListComponent } from '@/components/lists/ListComponent';
import type { EnumPeriod } from '@/core/enums';
import { formatPrice, getPrice, renderHiddenPrice } from '@/core/format';
import type { Pressed } from '@/core/routeParams';
import { useColors } from '@/theme';

import { valueOf } from '../valueOf';
import { CoinWallets } from './CoinWallets';
import type { TPortfolioTrackerMergedHolding } from './mergeHoldings';

interface PortfolioTrackerCoinItemProps {
  data: TPortfolioTrackerMergedHolding;
  isOpen: boolean;
  isVisibleBalance: boolean;
  period: EnumPeriod;
  /** The only wallet that is looked at. */
  selectedWallet?: string;
  onSelectCoinKey: (coinKey: string) => void;
  onNavigateToCoin: (coin: Pressed) => void;
  onNavigateToTransaction: (walletAddress: string, data: TPortfolioTrackerMergedHolding) => void;
}

/** A coin that is held. A press tells which wallets hold it, and where. */
export function PortfolioTrackerCoinItem({
  data,
  isOpen,
  isVisibleBalance,
  period,
  selectedWallet,
  onSelectCoinKey,
  onNavigateToCoin,
  onNavigateToTransaction,
}: PortfolioTrackerCoinItemProps) {
  const { coin, quantity } = data;
  const writeAmount = useWriteAmount();
  const { positive, negative, quietText } = useColors();
  const change = findPercentChange({ coin, period });
  const isHidden = !isVisibleBalance;

  return (
    <>
      <ListComponent
        first={{
          icon: coin.image?.x60,
          text1: coin.symbol,
          text2: coin.name,
          onPress: () => onNavigateToCoin(coin),
        }}
        second={{
          text1: writeAmount(getPrice(coin) ?? 0),
          text2: typeof change === 'number' ? `${change < 0 ? '' : '+'}${change}%` : change,
          color2: typeof change !== 'number' ? quietText : change < 0 ? negative : positive,
        }}
        third={{
          text1: writeAmount(valueOf(data), { isHidden, limitValueForLetters: 10_000_000 }),
          text2: renderHiddenPrice(formatPrice(quantity, { withLetters: true }), isHidden),
        }}
        onPress={() => onSelectCoinKey(coin.key)}
      />
      {isOpen && (
        <CoinWallets
          data={data}
          selectedWallet={selectedWallet}
          isVisibleBalance={isVisibleBalance}
          onNavigateToTransaction={onNavigateToTransaction}
        />
      )}
    </>
  );
}
