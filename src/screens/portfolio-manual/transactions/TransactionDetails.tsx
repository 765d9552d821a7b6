import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { useWriteAmount } from '@/components/coins/useWriteAmount';
import { Button } from '@/components/controls/Button';
import { Touchable } from '@/components/controls/Touchable';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Icon } from '@/components/pictures/Icon';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { getTransactionIconByType } from '@/components/portfolio/transactionTypes';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { formatPrice, renderHiddenPrice } from '@/core/format';
import type { TPortfolioManualTransaction } from '@/core/records';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { PORTFOLIO_MANUAL_TRANSACTION_FEE_CURRENCY_READABLE as feeSigns } from '../currencies';
import { writeDayAndTime } from '../dates';
import { isIncoming, type TransactionRow } from './listTransactions';

interface TransactionDetailsProps {
  forwardRef: RefObject<SheetHandle | null>;
  /** The one that was pressed last. */
  row?: TransactionRow;
  isHiddenPrice: boolean;
  onEdit: (transaction: TPortfolioManualTransaction) => void;
  onDelete: (transaction: TPortfolioManualTransaction) => void;
}

/** Everything about one transaction. */
export function TransactionDetails({
  forwardRef,
  row,
  isHiddenPrice,
  onEdit,
  onDelete,
}: TransactionDetailsProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const kind = row && t(`BOTTOM_SHEET.TRANSACTION_DETAILS.transaction_type.${row.transaction.type}`);

  return (
    <BottomSheetModalCustom
      forwardRef={forwardRef}
      title=""
      renderTitle={() =>
        row && (
          <View style={styles.title}>
            <Typography type={TypographyTypes.SEMIBOLD16} tone="main" accessibilityRole="header">
              {kind}
            </Typography>
            {row.transaction.quoteCurrencyKey !== null && (
              <Icon name={getTransactionIconByType(row.transaction.type)} size={20} />
            )}
          </View>
        )
      }
      renderContent={() =>
        row && (
          <View style={styles.content}>
            <CoinCard {...row} isHiddenPrice={isHiddenPrice} onPress={() => forwardRef.current?.dismiss()} />
            <Facts transaction={row.transaction} />
            <View style={styles.buttons}>
              <Button
                type="blue"
                text={t('BOTTOM_SHEET.TRANSACTION_DETAILS.btn.edit')}
                onPress={() => onEdit(row.transaction)}
                wrapperStyle={styles.button}
              />
              <Button
                type="red"
                text={t('BOTTOM_SHEET.TRANSACTION_DETAILS.btn.remove')}
                onPress={() => onDelete(row.transaction)}
                wrapperStyle={styles.button}
              />
            </View>
            <BottomSafeArea />
          </View>
        )
      }
    />
  );
}

interface CoinCardProps extends TransactionRow {
  isHiddenPrice: boolean;
  onPress: () => void;
}

/** What moved, as the way to its coin. */
function CoinCard({ transaction, coin, isHiddenPrice, onPress }: CoinCardProps) {
  const openCoin = useOpenCoin();
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const writeAmount = useWriteAmount();
  const { type, baseQuantity, cost } = transaction;
  const quantity = formatPrice(baseQuantity, { preSymbol: isIncoming(type) ? '+' : '-' });

  const leave = () => {
    onPress();
    openCoin(coin);
  };

  return (
    <Touchable onPress={leave} style={styles.card}>
      <View style={styles.kind}>
        <Typography type={TypographyTypes.REGULAR12} tone="quiet">
          {t(`BOTTOM_SHEET.TRANSACTION_DETAILS.transaction_type.${type}`)}
        </Typography>
        <Icon name={getTransactionIconByType(type)} size={16} />
      </View>
      <View style={styles.coin}>
        <RoundPicture uri={coin.image?.x60} size={32} />
        <View style={styles.amounts}>
          {baseQuantity !== 0 && (
            <Typography
              type={TypographyTypes.SEMIBOLD16}
              tone={isIncoming(type) ? 'positive' : 'negative'}
              numberOfLines={1}
              adjustsFontSizeToFit
            >
              {`${renderHiddenPrice(quantity, isHiddenPrice)} ${coin.symbol || coin.name}`}
            </Typography>
          )}
          {cost !== 0 && (
            <Typography type={TypographyTypes.REGULAR14} tone="quiet">
              {writeAmount(cost, { isHidden: isHiddenPrice })}
            </Typography>
          )}
        </View>
      </View>
    </Touchable>
  );
}

function Facts({ transaction }: { transaction: TPortfolioManualTransaction }) {
  const { t } = useLocale();
  const writeAmount = useWriteAmount();
  const { priceForOne, date, relatedTransaction, feeValue, feeType, note } = transaction;

  return (
    <View>
      <Row label={t('BOTTOM_SHEET.TRANSACTION_DETAILS.price')}>
        {priceForOne ? writeAmount(priceForOne) : ''}
      </Row>
      <Row label={t('BOTTOM_SHEET.TRANSACTION_DETAILS.date')}>{writeDayAndTime(date)}</Row>
      {relatedTransaction === null && (
        <Row
          label={t('BOTTOM_SHEET.TRANSACTION_DETAILS.fee')}
        >{`${formatPrice(feeValue)} ${feeSigns[feeType]}`}</Row>
      )}
      <Row label={t('BOTTOM_SHEET.TRANSACTION_DETAILS.notes')}>{note || '-'}</Row>
    </View>
  );
}

function Row({ label, children }: { label: string; children: ReactNode }) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={styles.fact}>
      <Typography type={TypographyTypes.REGULAR14} tone="quiet">
        {label}
      </Typography>
      <Typography type={TypographyTypes.REGULAR14} style={styles.value}>
        {children}
      </Typography>
    </View>
  );
}

const createStyles = ({ text, border }: Colors) =>
  StyleSheet.create({
    title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    content: { paddingTop: 16, gap: 16 },
    card: { padding: 16, gap: 12, borderWidth: 1, borderRadius: 10, borderColor: border },
    kind: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    coin: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    amounts: { flex: 1, gap: 4 },
    fact: { flexDirection: 'row', justifyContent: 'space-between', gap: 24, paddingVertical: 10 },
    value: { flexShrink: 1, textAlign: 'right', color: text },
    // One below the other, where large text needs the room.
    buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
    button: { flexGrow: 1 },
  });
