/*
 * Draws one transaction as a single button: coin pictures at the start, then kind and time, then
 * amount and worth. The texts arrive ready in `words`, `placePictures` decides where the pictures
 * go, and the fonts come from two sets built once when the module loads. A click hands the row's
 * own `data` back to the caller.
 */
import { StyleSheet } from 'react-native';

import { Picture } from '@/components/pictures/Picture';
import { useGetRAppIsFontScale } from '@/core/store';
import type { PortfolioTrackerTransactionItemProps } from '@/screens/portfolio-tracker/transactions/PortfolioTrackerTransactionItem';
import { TransactionCoinPicture } from '@/screens/portfolio-tracker/transactions/TransactionCoinPicture';
import {
  TRANSACTION_HEIGHT,
  placePictures,
} from '@/screens/portfolio-tracker/transactions/transactionPictures';
import { StyleGuide, Typography, TypographyTypes, useColors } from '@/theme';

import '@/browser/components/lists/listRowParts.css';
import './PortfolioTrackerTransactionItem.css';

/** Here a row is made of the browser's own elements, like those of coins: the toolkit's take five times as long. */
export function PortfolioTrackerTransactionItem({
  data,
  words,
  onClick,
}: PortfolioTrackerTransactionItemProps) {
  const { text, quietText, positive, negative, border } = useColors();
  const isGrowing = useGetRAppIsFontScale();
  const { large, small } = isGrowing ? growingFonts : fixedFonts;
  const color = words.isReceived ? positive : negative;
  // Whatever `placePictures` returns besides `transactions` becomes the inline style of the box
  // around the pictures, so a new field there would end up as CSS.
  const { transactions, ...place } = placePictures(data);

  // Each picture after the first moves up 10px and gets a lower z-index, the third one -2, so the
  // earlier ones are meant to lie on top. An amount of 14 characters is still a plain element; one
  // of 15, or a growing font, takes the costlier text that shrinks to fit.
  return (
    <button type="button" className="list-row transaction" style={HEIGHT} onClick={() => onClick(data)}>
      <div className="transaction-pictures">
        <div style={place}>
          {transactions.map(({ coin }, index) => (
            <div key={index} style={index ? { marginTop: -10, zIndex: -index } : undefined}>
              <TransactionCoinPicture coin={coin} />
            </div>
          ))}
        </div>
      </div>
      <div
        className="transaction-texts"
        style={data.swapPlace ? undefined : { borderTop: `1px solid ${border}` }}
      >
        <div>
          <div className="transaction-pair" style={{ font: large, color: text }}>
            {words.kind}
            <Picture name={words.kindIcon} style={styles.icon} />
          </div>
          <div className="transaction-pair" style={{ font: small, color: quietText }}>
            <Picture name={words.networkIcon} style={styles.network} />
            {words.time}
          </div>
        </div>
        <div className="transaction-amounts">
          {isGrowing || words.amount.length > SURE_FIT ? (
            // A number that is cut off would pass for another one.
            <Typography
              type={TypographyTypes.SEMIBOLD14}
              color={color}
              textAlign="right"
              numberOfLines={1}
              adjustsFontSizeToFit
            >
              {words.amount}
            </Typography>
          ) : (
            <div style={{ font: large, color }}>{words.amount}</div>
          )}
          <div style={{ font: small, color: quietText }}>{words.worth}</div>
        </div>
      </div>
    </button>
  );
}

/** As many letters have room beside the kind on any phone. */
const SURE_FIT = 14;

/**
 * Builds values for the CSS `font` shorthand, which wants the size before the family. The
 * shorthand also resets weight and line height, so these can't be inherited from the row.
 */
const describeFonts = (writeSize: (size: number) => string) => {
  const font = (type: TypographyTypes) => {
    const { fontSize = 0, fontFamily } = StyleGuide.typography[type];
    return `${writeSize(fontSize)} ${fontFamily}`;
  };
  return { large: font(TypographyTypes.SEMIBOLD14), small: font(TypographyTypes.REGULAR12) };
};
const fixedFonts = describeFonts((size) => `${size}px`);
/**
 * A rem follows the font size of the page's root: a size of 14 becomes 0.875rem, which is 14px
 * again while the root stands at 16px.
 */
const growingFonts = describeFonts((size) => `${size / 16}rem`);

const styles = StyleSheet.create({
  icon: { width: 16, height: 16 },
  network: { width: 16, height: 16, borderRadius: 8 },
});

const HEIGHT = { height: TRANSACTION_HEIGHT };
