/*
 * Draws the same transaction row for the web, out of plain button and div elements. Colours come
 * from the theme at render time, while the font strings and box styles are built once when the
 * module loads. The amount is the one text with two paths: a short one goes into a plain div, and
 * one that may not fit goes through Typography, which can shrink it.
 */
import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';

import '@/components/lists/listRowParts.css';
import { Picture } from '@/components/pictures/Picture';
import { useGetRAppIsFontScale } from '@/core/store';
import { StyleGuide, Typography, TypographyTypes, useColors } from '@/theme';

import type { PortfolioTrackerTransactionItemProps } from './PortfolioTrackerTransactionItem';
import { TransactionCoinPicture } from './TransactionCoinPicture';
import { TRANSACTION_HEIGHT, placePictures } from './transactionPictures';

/** Here a row is made of the browser's own elements, like those of coins: the toolkit's take five times as long. */
export function PortfolioTrackerTransactionItem({
  data,
  words,
  onClick,
}: PortfolioTrackerTransactionItemProps) {
  const { text, quietText, positive, negative, border } = useColors();
  const isGrowing = useGetRAppIsFontScale();
  // With font scaling on, sizes are written in rem and follow the root font size of the page;
  // otherwise they are fixed pixels.
  const { large, small } = isGrowing ? growingFonts : fixedFonts;
  const color = words.isReceived ? positive : negative;
  const { transactions, ...place } = placePictures(data);

  // An amount of 14 letters, such as "+1234.5678 BTC", still takes the plain div, and one of 15 is
  // left to Typography. With growing fonts the letter count proves nothing about the width, so
  // there the amount goes to Typography whatever its length.
  return (
    <button type="button" className="list-row" style={boxes.row} onClick={() => onClick(data)}>
      <div style={boxes.pictures}>
        <div style={{ ...boxes.column, ...place }}>
          {transactions.map(({ coin }, index) => (
            <div key={index} style={{ position: 'relative', marginTop: index && -10, zIndex: -index }}>
              <TransactionCoinPicture coin={coin} />
            </div>
          ))}
        </div>
      </div>
      <div style={{ ...boxes.texts, borderTop: data.swapPlace ? 0 : `1px solid ${border}` }}>
        <div style={boxes.kind}>
          <div style={{ ...boxes.pair, font: large, color: text }}>
            {words.kind}
            <Picture name={words.kindIcon} style={styles.icon} />
          </div>
          <div style={{ ...boxes.pair, font: small, color: quietText }}>
            <Picture name={words.networkIcon} style={styles.network} />
            {words.time}
          </div>
        </div>
        <div style={boxes.amounts}>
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
          <div style={{ font: small, color: quietText }}>{words.dollars}</div>
        </div>
      </div>
    </button>
  );
}

/** As many letters have room beside the kind on any phone. */
const SURE_FIT = 14;

/**
 * Takes the way a size is written as a function, so that the pixel and rem variants can't differ
 * in anything else.
 */
const describeFonts = (writeSize: (size: number) => string) => {
  const font = (type: TypographyTypes) => {
    const { fontSize = 0, fontFamily } = StyleGuide.typography[type];
    // The CSS font shorthand needs at least a size and a family, in this order. It resets weight
    // and line height to normal, so the weight has to come from the family itself.
    return `${writeSize(fontSize)} ${fontFamily}`;
  };
  return { large: font(TypographyTypes.SEMIBOLD14), small: font(TypographyTypes.REGULAR12) };
};
const fixedFonts = describeFonts((size) => `${size}px`);
/**
 * Assumes the usual root size of 16 pixels: 14 becomes 0.875rem, which is 14 pixels again until
 * the root grows.
 */
const growingFonts = describeFonts((size) => `${size / 16}rem`);

/**
 * These two go to Picture, a shared component, whereas the boxes below are set on the browser's
 * elements directly.
 */
const styles = StyleSheet.create({
  icon: { width: 16, height: 16 },
  network: { width: 16, height: 16, borderRadius: 8 },
});

/**
 * React adds px to plain numbers such as height and gap, but not to flex or zIndex. The minWidth
 * of 0 lets a flex child become narrower than its text; without it a long amount would widen the
 * row instead of being shrunk.
 */
const boxes = {
  row: { height: TRANSACTION_HEIGHT, gap: 12, paddingInline: 16 },
  pictures: { position: 'relative', width: 36, height: '100%', overflow: 'hidden', flexShrink: 0 },
  // The pictures lie behind each other, but not behind the row.
  column: {
    position: 'absolute',
    display: 'flex',
    flexDirection: 'column',
    justifyContent: 'center',
    zIndex: 0,
  },
  texts: {
    flex: 1,
    height: '100%',
    display: 'flex',
    alignItems: 'center',
    gap: 12,
    minWidth: 0,
    boxSizing: 'border-box',
  },
  kind: { display: 'grid', gap: 8 },
  pair: { display: 'flex', alignItems: 'center', gap: 8, whiteSpace: 'nowrap' },
  amounts: { flex: 1, display: 'grid', gap: 8, minWidth: 0, textAlign: 'right', whiteSpace: 'nowrap' },
} satisfies Record<string, CSSProperties>;
