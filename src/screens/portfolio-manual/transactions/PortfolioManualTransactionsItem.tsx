import { StyleSheet, View } from 'react-native';

import { useWriteDollars } from '@/components/coins/useWriteDollars';
import { SwipeableItem } from '@/components/controls/SwipeableItem';
import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { formatPrice, renderHiddenPrice } from '@/core/format';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { DOLLAR } from '../currencies';
import { isIncoming, type TransactionRow } from './listTransactions';

interface PortfolioManualTransactionsItemProps extends TransactionRow {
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
  const writeDollars = useWriteDollars();
  const { type, baseQuantity, quoteCurrencyKey, priceForOne, cost } = transaction;
  const symbol = coin.symbol || coin.name;
  const hasQuoteIcon = Boolean(quoteIcon) || quoteCurrencyKey === DOLLAR;
  const quantity = renderHiddenPrice(formatPrice(baseQuantity), isHiddenPrice);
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
        <Touchable onPress={onPress} style={styles.row}>
          <View style={[styles.icons, hasQuoteIcon && styles.twoIcons]}>
            {hasQuoteIcon && (
              <View style={styles.quoteIcon}>
                {quoteIcon ? <RoundPicture uri={quoteIcon} size={30} /> : <Icon name="dollar" size={30} />}
              </View>
            )}
            <View>
              <RoundPicture uri={coin.image?.x60} size={32} name={symbol} />
            </View>
          </View>
          <View style={styles.names}>
            <Typography type={TypographyTypes.SEMIBOLD14} style={styles.text} numberOfLines={1}>
              {`${t(`LIST_ITEM.transaction_type.${type}`)} ${symbol}`}
            </Typography>
            <Typography type={TypographyTypes.REGULAR14} style={styles.quietText} numberOfLines={1}>
              {writeDollars(priceForOne)}
            </Typography>
          </View>
          <View style={styles.figures}>
            <Typography
              type={TypographyTypes.SEMIBOLD14}
              style={isIncoming(type) ? styles.incoming : styles.outgoing}
              numberOfLines={1}
              // A number that is cut off would pass for another one.
              adjustsFontSizeToFit={amount.length > SURE_FIT}
            >
              {amount}
            </Typography>
            <Typography type={TypographyTypes.REGULAR14} style={styles.quietText} numberOfLines={1}>
              {writeDollars(cost, { isHidden: isHiddenPrice })}
            </Typography>
          </View>
        </Touchable>
      </SwipeableItem>
    </>
  );
}

/** As many letters have room beside the name on any phone. */
const SURE_FIT = 14;

const createStyles = ({ text, quietText, border, background, accent, positive, negative }: Colors) =>
  StyleSheet.create({
    day: { paddingTop: 20, paddingBottom: 8, color: quietText },
    row: {
      height: 63,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      borderBottomWidth: 1,
      borderColor: border,
      backgroundColor: background,
    },
    icons: { width: 42, height: 42, alignItems: 'center', justifyContent: 'center' },
    twoIcons: { alignItems: 'flex-start', justifyContent: 'flex-end' },
    quoteIcon: { position: 'absolute', top: 0, right: 0 },
    names: { flexShrink: 1, gap: 6 },
    figures: { flexGrow: 1, flexShrink: 1, alignItems: 'flex-end', gap: 6 },
    text: { color: text },
    quietText: { color: quietText },
    incoming: { color: positive },
    outgoing: { color: negative },
    edit: { backgroundColor: accent },
    delete: { backgroundColor: negative },
  });
