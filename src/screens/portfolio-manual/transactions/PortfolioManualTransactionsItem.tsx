import { StyleSheet, View } from 'react-native';

import { useWriteAmount } from '@/components/coins/useWriteAmount';
import { SwipeableItem } from '@/components/controls/SwipeableItem';
import { RowButton, RowLines } from '@/components/lists/listRowParts';
import { Icon } from '@/components/pictures/Icon';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { formatPrice, renderHiddenPrice } from '@/core/format';
import { useGetRAppIsFontScale } from '@/core/store';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { DOLLAR } from '../currencies';
import { isIncoming, type TransactionRow } from './listTransactions';

interface PortfolioManualTransactionsItemProps extends TransactionRow {
  /** Above the first transaction of a day. */
  day?: string;
  /** The picture of what the coin was traded for; absent until it is known. */
  quoteIcon?: string;
  isHiddenPrice: boolean;
  onPress: () => void;
  onEdit: () => void;
  onDelete: () => void;
}

/** A row, under the day when a new one begins. */
export function PortfolioManualTransactionsItem({
  transaction,
  coin,
  day,
  quoteIcon,
  isHiddenPrice,
  onPress,
  onEdit,
  onDelete,
}: PortfolioManualTransactionsItemProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const writeAmount = useWriteAmount();
  const sureFit = useGetRAppIsFontScale() ? 0 : SURE_FIT;
  const { type, baseQuantity, quoteCurrencyKey, priceForOne, cost } = transaction;
  const symbol = coin.symbol || coin.name;
  const hasQuoteIcon = Boolean(quoteIcon) || quoteCurrencyKey === DOLLAR;
  const quantity = renderHiddenPrice(formatPrice(baseQuantity), isHiddenPrice);
  const { color } = isIncoming(type) ? styles.incoming : styles.outgoing;
  const amount = `${isIncoming(type) ? '+' : '-'} ${quantity} ${symbol}`;

  return (
    <>
      {day && (
        <Typography type={TypographyTypes.SEMIBOLD14} style={styles.day} accessibilityRole="header">
          {day}
        </Typography>
      )}
      <SwipeableItem
        rightActionBtnWidth={70}
        rightActions={[
          { icon: 'pencil', text: t('LIST_ITEM.swipe_action.edit'), onPress: onEdit, viewStyle: styles.edit },
          {
            icon: 'bin',
            text: t('LIST_ITEM.swipe_action.delete'),
            onPress: onDelete,
            viewStyle: styles.delete,
          },
        ]}
      >
        <RowButton onPress={onPress} style={styles.row}>
          <View style={[styles.icons, hasQuoteIcon && styles.twoIcons]}>
            {quoteIcon ? (
              <RoundPicture uri={quoteIcon} size={30} />
            ) : (
              hasQuoteIcon && <Icon name="dollar" size={30} />
            )}
            <View style={hasQuoteIcon && styles.inFront}>
              <RoundPicture uri={coin.image?.x60} size={32} name={symbol} />
            </View>
          </View>
          <RowLines
            text1={`${t(`LIST_ITEM.transaction_type.${type}`)} ${symbol}`}
            text2={writeAmount(priceForOne)}
          />
          <RowLines
            isLast
            text1={
              // A number that is cut off would be taken for another one.
              amount.length > sureFit ? (
                <Typography
                  type={TypographyTypes.SEMIBOLD14}
                  color={color}
                  numberOfLines={1}
                  adjustsFontSizeToFit
                >
                  {amount}
                </Typography>
              ) : (
                amount
              )
            }
            color1={color}
            text2={writeAmount(cost, { isHidden: isHiddenPrice })}
          />
        </RowButton>
      </SwipeableItem>
    </>
  );
}

/** This many characters fit beside the name on any phone, in the normal text size. */
const SURE_FIT = 14;

const createStyles = ({ quietText, border, background, accent, positive, negative }: Colors) =>
  StyleSheet.create({
    day: { paddingTop: 20, paddingBottom: 8, color: quietText },
    row: {
      height: 63,
      paddingVertical: 0,
      gap: 12,
      borderBottomWidth: 1,
      borderColor: border,
      backgroundColor: background,
    },
    icons: { width: 42, height: 42, alignItems: 'center', justifyContent: 'center' },
    twoIcons: { alignItems: 'flex-end', justifyContent: 'flex-start' },
    inFront: { position: 'absolute', bottom: 0, left: 0 },
    incoming: { color: positive },
    outgoing: { color: negative },
    edit: { backgroundColor: accent },
    delete: { backgroundColor: negative },
  });
