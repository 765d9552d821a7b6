/*
 * Draws a card that names the first item of `data` with its percent and a bar of all shares, and
 * hands a pie of the same list to the card's sheet. Nothing is sorted here, so the order of `data`
 * decides which item is named and how the strips lie. An empty list counts as still loading.
 */
import { StyleSheet, View } from 'react-native';

import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import type { AllocationPart } from '@/components/pie/calcCoinsAllocation';
import { CHART_COLOR } from '@/components/pie/chartColors';
import { PieChartComponent } from '@/components/pie/PieChartComponent';
import { formatPercent } from '@/core/format';
import type { TFundInvestmentFocusItem } from '@/core/records';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { FundListHeaderCard, type FundListHeaderCardProps } from './FundListHeaderCard';

/**
 * `children` and `bottomSheetContent` are not offered to callers, as the widget fills both from
 * `data`.
 */
interface FundListWidgetInvestmentFocusProps extends Partial<
  Pick<
    FundListHeaderCardProps,
    'title' | 'titlePeriod' | 'titleTypographyTypes' | 'containerStyle' | 'bottomSheetDesc'
  >
> {
  /** The leading one first; empty while it loads. */
  data: readonly TFundInvestmentFocusItem[];
}

/** Where the money goes: the leading narrative with its share, and all of them in a sheet. */
export function FundListWidgetInvestmentFocus({
  data,
  title,
  bottomSheetDesc,
  ...card
}: FundListWidgetInvestmentFocusProps) {
  const { t } = useLocale();
  // Undefined for an empty list, which brings up the spinner in place of the body; the sheet gets
  // its pie with an empty list even then.
  const [leading] = data;

  return (
    <FundListHeaderCard
      {...card}
      title={title ?? t('WIDGET_INVESTMENT_FOCUS.title')}
      bottomSheetDesc={bottomSheetDesc ?? t('WIDGET_INVESTMENT_FOCUS.BOTTOM_SHEET.info')}
      bottomSheetContent={<FocusPie data={data} />}
    >
      {leading ? (
        <View style={styles.body}>
          <Typography type={TypographyTypes.SEMIBOLD16} tone="main" numberOfLines={1}>
            <Typography type={TypographyTypes.SEMIBOLD16} tone="accent">
              {'# '}
            </Typography>
            {leading.name}
          </Typography>
          <Typography type={TypographyTypes.REGULAR12} tone="quiet">
            {`${leading.percent}%`}
          </Typography>
          <FocusBar shares={data.map(({ percent }) => percent)} />
        </View>
      ) : (
        <ActivityIndicatorComponent wrapper={{ style: styles.spinner }} />
      )}
    </FundListHeaderCard>
  );
}

/** All strips begin at the left and lie over each other, the longest at the bottom: so each share has a round end. */
function FocusBar({ shares }: { shares: readonly number[] }) {
  // Running totals: shares of 50, 30 and 20 become widths of 50, 80 and 100.
  const strips = shares.map((_, index) => shares.slice(0, index + 1).reduce((sum, share) => sum + share, 0));

  // Later siblings are painted over earlier ones, so the widest strip has to come first: 100, then
  // 80, then 50 leaves 20, 30 and 50 in sight. `reverse` changes the array in place, which is
  // harmless as `strips` is built anew on each render.
  return (
    <View style={styles.bar}>
      {strips.reverse().map((width, place) => (
        <View
          key={place}
          style={[
            styles.strip,
            { width: `${width}%`, backgroundColor: CHART_COLOR[place % CHART_COLOR.length] },
          ]}
        />
      ))}
    </View>
  );
}

/**
 * With a price of 1, price times quantity is the percent itself: a share of 40 goes in as 1 × 40.
 */
const FocusPie = ({ data }: { data: readonly TFundInvestmentFocusItem[] }) => (
  <PieChartComponent
    data={data.map(({ name, slug, percent }) => ({
      key: slug,
      symbol: name,
      price: 1,
      quantity: percent,
    }))}
    renderSelectedItem={(part) => <SelectedFocus part={part} />}
  />
);

/**
 * `symbol` is the item's name, as `FocusPie` put it there.
 */
const SelectedFocus = ({ part: { symbol, percent } }: { part: AllocationPart }) => (
  <View style={styles.selected}>
    <Typography type={TypographyTypes.SEMIBOLD18} tone="main" textAlign="center">
      {symbol}
    </Typography>
    <Typography type={TypographyTypes.REGULAR16} tone="quiet">
      {`${formatPercent(percent)}%`}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  body: { marginTop: 12, gap: 4 },
  spinner: { marginTop: 40 },
  bar: { marginTop: 6, height: 8, borderRadius: 8, overflow: 'hidden' },
  strip: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    borderTopRightRadius: 8,
    borderBottomRightRadius: 8,
  },
  selected: { alignItems: 'center', gap: 4, maxWidth: 150 },
});
