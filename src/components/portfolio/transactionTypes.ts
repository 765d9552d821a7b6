import type { TRACKER_TRANSACTION_TYPES, TRANSACTION_TYPES } from '@/core/enums';
import type { ImageName } from '@/theme';

type TransactionDisplayType = TRACKER_TRANSACTION_TYPES | TRANSACTION_TYPES | 'SWAP' | 'TRANSFER';

/** What a transaction is to its owner: part of a swap, a move between own wallets, or simply its direction. */
export function getTransactionType<Type extends TransactionDisplayType>(
  type: Type,
  isSwap = false,
  transferRowSpan?: number,
): Type | 'SWAP' | 'TRANSFER' {
  if (isSwap) return 'SWAP';
  return transferRowSpan ? 'TRANSFER' : type;
}

const icons: Partial<Record<TransactionDisplayType, ImageName>> = {
  RECEIVED: 'transaction_type_receive',
  SENT: 'transaction_type_send',
  SWAP: 'transaction_type_swap',
  BUY: 'transaction_type_receive',
  SELL: 'transaction_type_send',
  TRANSFER_IN: 'transaction_type_receive',
  TRANSFER_OUT: 'transaction_type_send',
};

export const getTransactionIconByType = (type: TransactionDisplayType): ImageName =>
  icons[type] ?? 'transaction_type_transfer';
