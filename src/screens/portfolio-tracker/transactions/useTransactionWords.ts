import { useWriteAmount } from '@/components/coins/useWriteAmount';
import { getTransactionIconByType, getTransactionType } from '@/components/portfolio/transactionTypes';
import { Networks } from '@/core/constants';
import { formatClockTime, formatPrice, renderHiddenPrice } from '@/core/format';
import type { TPortfolioTrackerTransaction } from '@/core/records';
import { useGetRPortfolioIsTrackerHideBalance } from '@/core/store';
import { useLocale } from '@/i18n';

export type TransactionWords = ReturnType<ReturnType<typeof useTransactionWords>>;

/** Writes what the rows say of their transactions. */
export function useTransactionWords() {
  const { t } = useLocale();
  const writeAmount = useWriteAmount();
  const isHidden = useGetRPortfolioIsTrackerHideBalance();
  const kinds = {
    received: t('TRANSACTION_ITEM.transaction_type.received'),
    sent: t('TRANSACTION_ITEM.transaction_type.sent'),
  };

  return ({
    type = 'SENT',
    network,
    timestamp,
    coin,
    price,
    value,
    swapId,
    transferRowSpan,
  }: TPortfolioTrackerTransaction) => {
    const isReceived = type === 'RECEIVED';
    const amount = renderHiddenPrice(formatPrice(value, { preSymbol: isReceived ? '+ ' : '- ' }), isHidden);

    return {
      isReceived,
      kind: isReceived ? kinds.received : kinds.sent,
      kindIcon: getTransactionIconByType(getTransactionType(type, Boolean(swapId), transferRowSpan)),
      networkIcon: Networks[network]?.icon ?? 'portfolio_network_all',
      time: formatClockTime(timestamp),
      amount: `${amount} ${coin?.symbol ?? ''}`,
      worth: writeAmount(price * value, { isHidden }),
    };
  };
}
