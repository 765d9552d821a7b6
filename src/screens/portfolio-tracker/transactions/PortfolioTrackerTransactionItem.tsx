/*
 * Draws one row of the transaction list: coin pictures on the left, kind and time in the middle,
 * amount and worth on the right. The texts arrive ready in words, so the row does no formatting,
 * and a press hands the transaction back to the caller. The pictures of a swap are placed by
 * placePictures and clipped to the height of the row, so that neighbouring rows together show one
 * stack.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import type { TPortfolioTrackerTransaction } from '@/core/records';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { TransactionCoinPicture } from './TransactionCoinPicture';
import { TRANSACTION_HEIGHT, placePictures } from './transactionPictures';
import type { TransactionWords } from './useTransactionWords';

/**
 * The web row takes the same props, so a change here has to suit both.
 */
export interface PortfolioTrackerTransactionItemProps {
  data: TPortfolioTrackerTransaction;
  words: TransactionWords;
  onClick: (data: TPortfolioTrackerTransaction) => void;
}

/** What went out or came in. The rows of a swap read as one block. */
export function PortfolioTrackerTransactionItem({
  data,
  words,
  onClick,
}: PortfolioTrackerTransactionItemProps) {
  const styles = useThemeStyles(createStyles);
  // The transactions are those whose pictures this row draws. Everything else in the result is
  // used as style for the column that holds them, so a further key there would end up as a style.
  const { transactions, ...place } = placePictures(data);

  // Each later picture gets a lower zIndex (0, -1, -2), which keeps the first on top although the
  // later ones are drawn after it. The dividing line is left out where swapPlace is above 0: the
  // first row of a swap, with place 0, has the line, and the rows after it join on without one.
  return (
    <Touchable style={styles.row} onPress={() => onClick(data)}>
      <View style={styles.pictures}>
        <View style={[styles.column, place]}>
          {transactions.map(({ coin }, index) => (
            <View key={index} style={[index > 0 && styles.behind, { zIndex: -index }]}>
              <TransactionCoinPicture coin={coin} />
            </View>
          ))}
        </View>
      </View>
      <View style={[styles.texts, !data.swapPlace && styles.line]}>
        <View style={styles.kind}>
          <View style={styles.pair}>
            <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
              {words.kind}
            </Typography>
            <Icon name={words.kindIcon} size={16} />
          </View>
          <View style={styles.pair}>
            <View style={styles.network}>
              <Icon name={words.networkIcon} size={16} />
            </View>
            <Typography type={TypographyTypes.REGULAR12} tone="quiet">
              {words.time}
            </Typography>
          </View>
        </View>
        <View style={styles.amounts}>
          <Typography
            type={TypographyTypes.SEMIBOLD14}
            tone={words.isReceived ? 'positive' : 'negative'}
            numberOfLines={1}
            // A number that is cut off would pass for another one.
            adjustsFontSizeToFit
          >
            {words.amount}
          </Typography>
          <Typography type={TypographyTypes.REGULAR12} tone="quiet" numberOfLines={1}>
            {words.worth}
          </Typography>
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The row and its picture box share one fixed height. Pictures that run on from one row to the
 * next meet at the edge only while the two stay equal.
 */
const createStyles = ({ border }: Colors) =>
  StyleSheet.create({
    row: { height: TRANSACTION_HEIGHT, flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
    pictures: { width: 36, height: TRANSACTION_HEIGHT, overflow: 'hidden' },
    // The pictures lie behind each other, but not behind the row.
    column: { position: 'absolute', justifyContent: 'center', zIndex: 0 },
    behind: { marginTop: -10 },
    texts: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
    line: { borderTopWidth: 1, borderColor: border },
    kind: { gap: 8 },
    pair: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    network: { borderRadius: 8, overflow: 'hidden' },
    amounts: { flex: 1, alignItems: 'flex-end', gap: 8 },
  });
