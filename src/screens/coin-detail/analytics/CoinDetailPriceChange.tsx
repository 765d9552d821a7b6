import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type ColorValue } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Card } from '@/components/layout/Card';
import { SolidView } from '@/components/layout/SolidView';
import { calcPercentChange, formatPrice, writeDollars } from '@/core/format';
import type { TCoinDetail } from '@/core/records';
import { useLocale } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useTextScale, useThemeStyles } from '@/theme';

import { isPriced } from '../isPriced';
import { findPricePeriods, findScale } from './pricePeriods';

/** The highest and the lowest price of a few periods side by side, with the figures of the chosen one. */
export function CoinDetailPriceChange({ coin }: { coin: TCoinDetail }) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const stepHeight = STEP_HEIGHT * useTextScale();
  const [selected, setSelected] = useState(0);
  const periods = findPricePeriods(coin);
  // A coin that is loaded anew may come with fewer periods.
  const period = periods[selected] ?? periods[0];
  const price = coin.price?.USD;
  if (!isPriced(coin) || !price || !period) return null;

  const scale = findScale(periods);
  const percent = calcPercentChange(period.start, price);

  return (
    <View>
      <Typography type={TypographyTypes.SEMIBOLD17} accessibilityRole="header" style={styles.title}>
        {t('PRICE_CHANGE.header_label', { name: coin.name })}
      </Typography>

      <Card style={styles.figures}>
        <Figure label={t('PRICE_CHANGE.change')} amount={price - period.start}>
          <Typography
            type={TypographyTypes.REGULAR10}
            numberOfLines={1}
            adjustsFontSizeToFit
            tone={percent < 0 ? 'negative' : 'positive'}
          >
            {`${price > period.start ? '+' : ''}${percent}%`}
          </Typography>
        </Figure>
        <Figure
          label={t('PRICE_CHANGE.high')}
          amount={period.high}
          align="center"
          dot={styles.highDot.backgroundColor}
        />
        <Figure
          label={t('PRICE_CHANGE.low')}
          amount={period.low}
          align="flex-end"
          dot={styles.lowDot.backgroundColor}
        />
      </Card>

      <View style={[styles.chart, { paddingTop: stepHeight / 2 }]}>
        {/* Each price stands beside its line. */}
        <View
          style={[styles.axis, { height: BARS_HEIGHT + stepHeight, marginVertical: -stepHeight / 2 }]}
          aria-hidden
        >
          {scale
            .steps(LINES)
            .reverse()
            .map((step) => (
              <Typography
                key={step}
                type={TypographyTypes.REGULAR10}
                numberOfLines={1}
                tone="quiet"
                style={[styles.step, { height: stepHeight }]}
              >
                {`$${formatPrice(step, { withLetters: true })}`}
              </Typography>
            ))}
        </View>
        <View style={styles.bars} accessibilityRole="tablist">
          <View style={styles.grid}>
            {Array.from({ length: LINES }, (_, line) => (
              <View key={line} style={styles.line} />
            ))}
          </View>
          {periods.map(({ code, high, low }, index) => (
            <CoinDetailPriceChangeItem
              key={code}
              label={t(`PRICE_CHANGE.${code}`)}
              high={scale.shareOf(high)}
              low={scale.shareOf(low)}
              isSelected={code === period.code}
              onSelect={() => setSelected(index)}
            />
          ))}
        </View>
      </View>
    </View>
  );
}

interface FigureProps {
  label: string;
  amount: number;
  align?: 'flex-start' | 'center' | 'flex-end';
  /** The colour of its bars in the chart. */
  dot?: ColorValue;
  children?: ReactNode;
}

function Figure({ label, amount, align = 'flex-start', dot, children }: FigureProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <SolidView style={[styles.figure, { alignItems: align }]}>
      <View style={styles.label}>
        {dot && <View style={[styles.dot, { backgroundColor: dot }]} />}
        <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} adjustsFontSizeToFit tone="quiet">
          {label}
        </Typography>
      </View>
      <Typography type={TypographyTypes.SEMIBOLD14} numberOfLines={1} adjustsFontSizeToFit tone="main">
        {writeDollars(amount)}
      </Typography>
      {children}
    </SolidView>
  );
}

interface CoinDetailPriceChangeItemProps {
  label: string;
  /** How much of the chart's height the bars take. */
  high: number;
  low: number;
  isSelected: boolean;
  onSelect: () => void;
}

/** The two bars of one period. */
function CoinDetailPriceChangeItem({
  label,
  high,
  low,
  isSelected,
  onSelect,
}: CoinDetailPriceChangeItemProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <Touchable
      onPress={onSelect}
      accessibilityRole="tab"
      aria-selected={isSelected}
      aria-label={label}
      style={[styles.column, isSelected && styles.selected]}
    >
      <View style={styles.pair}>
        <View style={[styles.bar, styles.highBar, { height: high * BARS_HEIGHT }]} />
        <View style={[styles.bar, styles.lowBar, { height: low * BARS_HEIGHT }]} />
      </View>
      <View style={styles.period}>
        <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} tone="quiet">
          {label}
        </Typography>
      </View>
    </Touchable>
  );
}

const LINES = 9;
const BARS_HEIGHT = 324;
const LABELS_HEIGHT = 26;
const STEP_HEIGHT = 16;

const createStyles = ({ isDark, text, border }: Colors) => {
  const { palette } = StyleGuide;
  const high = isDark
    ? palette.Darkmood_OtherElements_Light_blue
    : palette.Lightmood_OtherElements_Light_blue_1;
  const low = isDark ? palette.Darkmood_OtherElements_Light_red : palette.Lightmood_OtherElements_Light_red;
  const selected = isDark
    ? palette.DM_COIN_DETAIL_ANALYTICS_PRICE_CHANGE_SELECTED_BG
    : palette.Lightmood_Backgrounds_Elements;

  return StyleSheet.create({
    title: { marginBottom: 12, color: text },
    figures: { flexDirection: 'row', gap: 8, padding: 12, marginBottom: 20 },
    figure: { flex: 1, gap: 4 },
    label: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    dot: { width: 6, height: 6, borderRadius: 3 },
    highDot: { backgroundColor: high },
    lowDot: { backgroundColor: low },

    chart: { flexDirection: 'row', gap: 6 },
    axis: { justifyContent: 'space-between' },
    step: { lineHeight: STEP_HEIGHT, textAlign: 'right' },
    bars: { flex: 1, flexDirection: 'row', height: BARS_HEIGHT + LABELS_HEIGHT },
    grid: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      height: BARS_HEIGHT + 1,
      justifyContent: 'space-between',
      borderLeftWidth: 1,
      borderColor: border,
    },
    line: { height: 1, backgroundColor: border },
    column: { flex: 1 },
    selected: { backgroundColor: selected, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
    pair: {
      height: BARS_HEIGHT,
      flexDirection: 'row',
      alignItems: 'flex-end',
      justifyContent: 'center',
      gap: 5,
      borderRightWidth: 1,
      borderColor: border,
    },
    bar: { borderTopLeftRadius: 3, borderTopRightRadius: 3 },
    highBar: { width: 5, backgroundColor: high },
    lowBar: { width: 6, backgroundColor: isDark ? palette.black_red : palette.Lightmood_Basic_red },
    period: { height: LABELS_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  });
};
