/*
 * Draws the token economics card of a coin: starting figures, how the supply was split between
 * sale stages, and a ring chart of the allocation. The figures come from the coin record and from
 * what `getTokenomics` derives from its crowdsales; they become lists of label and value rows, and
 * `Block` prints each list. The chart arrives separately, so it can fail to load while the rows
 * are still shown. In `Shares` one selected index is held as state and drives both the ring and
 * the legend below it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Card } from '@/components/layout/Card';
import { Fact } from '@/components/layout/Fact';
import { SectionTitle } from '@/components/layout/SectionTitle';
import { NotLoadedLine } from '@/components/loaded/NotLoadedLine';
import { chartColor } from '@/components/pie/chartColors';
import { Donut } from '@/components/pie/Donut';
import { formatPrice, writeDollars } from '@/core/format';
import type { TCoinAllocationShare, TCoinDetail } from '@/core/records';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { getTokenomics } from './tokenomics';

interface CoinDetailTokenomicsProps {
  coin: TCoinDetail;
  /** Absent when it could not be loaded. */
  allocationChart?: TCoinAllocationShare[];
}

/** The coin at its beginning, and how its tokens were shared out. */
export function CoinDetailTokenomics({ coin, allocationChart }: CoinDetailTokenomicsProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { symbol = '', initialSupply, icoFullyDilutedMarketCap: diluted } = coin;
  const sold = getTokenomics(coin, coin.crowdsales ?? []);
  const count = (amount: number) => formatPrice(amount, { withLetters: true });

  // An entry is a row or `false`, and the filter at the end drops the `false` ones. The test is
  // against undefined, so a figure of 0 still gets its row.
  const initialValues = [
    sold.marketCap !== undefined && {
      label: t('TOKENOMICS.market_cap'),
      value: writeDollars(sold.marketCap),
    },
    diluted !== undefined && { label: t('TOKENOMICS.FDMC'), value: writeDollars(diluted) },
    initialSupply !== undefined && {
      label: t('TOKENOMICS.circulating'),
      value: formatPrice(initialSupply, { withLetters: true, preSymbol: symbol }),
    },
  ].filter((row) => typeof row === 'object');

  // The filter leaves out an empty percentage, so no empty brackets are written: a percentage of
  // 12% gives `(12%)` and then the token count, without one the count stands alone.
  const share = ({ tokens, share: percent }: typeof sold.private) =>
    [percent && `(${percent})`, count(tokens)].filter(Boolean).join(' ');
  // Here the tests ask for more than 0, unlike those above: a stage with 0 tokens gets no row.
  const allocation = [
    sold.totalSupply > 0 && { label: t('TOKENOMICS.total_supply'), value: count(sold.totalSupply) },
    sold.private.tokens > 0 && {
      label: `${t('TOKENOMICS.private')}/${t('TOKENOMICS.presale')}`,
      value: share(sold.private),
    },
    sold.public.tokens > 0 && { label: t('TOKENOMICS.public_sale'), value: share(sold.public) },
  ].filter((row) => typeof row === 'object');

  // An absent chart gives undefined here, not 0, so the card stays and tells that the chart was
  // not loaded. Nothing is drawn just when the chart did load, is empty, and there are no rows
  // either.
  if (!initialValues.length && !allocation.length && allocationChart?.length === 0) return null;
  return (
    <View>
      <SectionTitle text={t('TOKENOMICS.title')} />
      <Card style={styles.card}>
        <Block title={t('TOKENOMICS.initial_values')} rows={initialValues} />
        <Block title={t('TOKENOMICS.token_allocation')} rows={allocation} />
        {!allocationChart && <NotLoadedLine />}
        {allocationChart && allocationChart.length > 0 && <Shares items={allocationChart} />}
      </Card>
    </View>
  );
}

function Block({ title, rows }: { title: string; rows: { label: string; value: string }[] }) {
  const styles = useThemeStyles(createStyles);
  // Without rows the title would stand alone, and an empty view would still take up a gap of the
  // card.
  if (!rows.length) return null;

  return (
    <View style={styles.block}>
      <Typography type={TypographyTypes.SEMIBOLD14} accessibilityRole="header" tone="main">
        {title}
      </Typography>
      {rows.map(({ label, value }) => (
        <Fact key={label} place="end" label={`${label}:`}>
          {value}
        </Fact>
      ))}
    </View>
  );
}

/** One ring for all shares; its colours are the same in both schemes. */
function Shares({ items }: { items: TCoinAllocationShare[] }) {
  const styles = useThemeStyles(createStyles);
  // Holds a position in the list, not an item, so that the ring and the legend can both set it.
  const [pressed, setPressed] = useState(0);
  // A list that is loaded anew may have fewer.
  const chosen = pressed < items.length ? pressed : 0;
  // Undefined for an empty list, hence the check before the name and percentage are written in the
  // ring.
  const item = items[chosen];

  // Slice and legend dot take their colour from the same index, which is what ties a name to its
  // part of the ring; sorting or filtering one list alone would break that.
  return (
    <>
      <Donut
        slices={items.map(({ percent }, index) => ({ percent, color: chartColor(index, false) }))}
        selected={chosen}
        onSelect={setPressed}
        ring={{ innerRadius: 80, outerRadius: 90, smallest: 0 }}
        size={200}
        style={styles.ring}
      >
        {item && (
          <>
            <Typography type={TypographyTypes.SEMIBOLD14} numberOfLines={4} style={styles.center}>
              {item.name}
            </Typography>
            <Typography type={TypographyTypes.SEMIBOLD16} style={styles.center}>
              {`${item.percent}%`}
            </Typography>
          </>
        )}
      </Donut>
      <View style={styles.legend} accessibilityRole="radiogroup">
        {items.map(({ name, percent }, index) => (
          <Touchable
            key={index}
            onPress={() => setPressed(index)}
            accessibilityRole="radio"
            aria-checked={index === chosen}
            aria-label={`${name}, ${percent}%`}
            touchMargin={4}
            style={styles.chip}
          >
            <View style={[styles.dot, { backgroundColor: chartColor(index, false) }]} />
            <Typography type={TypographyTypes.REGULAR14} style={styles.chipText}>
              {name}
            </Typography>
          </Touchable>
        ))}
      </View>
    </>
  );
}

const createStyles = ({ text, border }: Colors) =>
  StyleSheet.create({
    card: { gap: 20 },
    block: { gap: 10 },
    ring: { alignSelf: 'center' },
    center: { textAlign: 'center', marginBottom: 4, color: text },
    legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
    chip: {
      maxWidth: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      paddingVertical: 6,
      paddingHorizontal: 10,
      borderRadius: 14,
      borderWidth: 1,
      borderColor: border,
    },
    chipText: { flexShrink: 1, color: text },
    dot: { width: 8, height: 8, borderRadius: 4 },
  });
