import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { ChartLine } from '@/components/chart/ChartLine';
import { lineColors } from '@/components/chart/lineColors';
import { placePoints } from '@/components/chart/placePoints';
import { Currency } from '@/components/coins/Currency';
import { Touchable } from '@/components/controls/Touchable';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { Faces } from '@/components/loaded/Faces';
import { Icon } from '@/components/pictures/Icon';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { BtnSettings } from '@/components/portfolio/BtnSettings';
import { PortfolioManualController } from '@/controllers/PortfolioManualController';
import { useController } from '@/controllers/useController';
import type { TPortfolioManual } from '@/core/records';
import {
  useGetRPortfolioManualIsHiddenPrice,
  useGetRPortfolioManualSelectedTotalBalance,
} from '@/core/store';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { NoChart } from './NoChart';
import { Slide } from './Slide';
import { useValueChart } from './useValueChart';
import { type ChartPeriod, chartPeriods, getSpanChange } from './valueChart';

interface BalanceSlideProps {
  portfolio: TPortfolioManual;
  onPressSettings: () => void;
}

/** What the portfolio is worth, and how that changed. */
export function BalanceSlide({ portfolio, onPressSettings }: BalanceSlideProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const labelOf = useIconLabel();
  const controller = useController(PortfolioManualController);
  const balance = useGetRPortfolioManualSelectedTotalBalance();
  const isHidden = useGetRPortfolioManualIsHiddenPrice();
  const chart = useValueChart(portfolio);
  const change = getSpanChange(chart.points);
  const isChangeKnown = chart.points.length > 0 || !(chart.isLoading || chart.isFailed);
  const eye = isHidden ? 'action_eye_close' : 'action_eye';

  return (
    <Slide
      title={t('CAROUSEL.total_balance')}
      button={
        <Touchable
          onPress={() => controller.togglePortfolioManualHiddenPrice()}
          touchMargin={20}
          aria-label={labelOf(eye)}
        >
          <Icon name={eye} style={styles.eye} />
        </Touchable>
      }
    >
      <BtnSettings onPress={onPressSettings} isActive={false} containerStyle={styles.settings} />
      <View style={styles.amounts}>
        <Currency
          value={balance}
          isShowCurrencySymbol
          isHidden={isHidden}
          type={TypographyTypes.SEMIBOLD24}
          style={styles.balance}
          numberOfLines={1}
          adjustsFontSizeToFit
        />
        <View style={styles.change}>
          {isChangeKnown && (
            <>
              <Currency
                value={change.amount}
                isShowCurrencySymbol
                isHidden={isHidden}
                type={TypographyTypes.SEMIBOLD14}
                tone="main"
                numberOfLines={1}
                adjustsFontSizeToFit
              />
              <Typography
                type={TypographyTypes.SEMIBOLD12}
                tone={change.percent < 0 ? 'negative' : 'positive'}
              >
                {`${change.percent}%`}
              </Typography>
            </>
          )}
        </View>
      </View>
      <ValueChart {...chart} />
      <Periods chosen={chart.period} onChoose={chart.setPeriod} />
    </Slide>
  );
}

function Periods({ chosen, onChoose }: { chosen: ChartPeriod; onChoose: (period: ChartPeriod) => void }) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  return (
    <View style={styles.periods} accessibilityRole="tablist">
      {chartPeriods.map((period) => {
        const isChosen = period === chosen;
        return (
          <Touchable
            key={period}
            onPress={() => onChoose(period)}
            accessibilityRole="tab"
            aria-selected={isChosen}
            touchMargin={ABOVE_AND_BELOW}
            style={[styles.period, isChosen && styles.chosenPeriod]}
          >
            <Typography
              type={isChosen ? TypographyTypes.SEMIBOLD12 : TypographyTypes.REGULAR12}
              tone={isChosen ? 'main' : 'quiet'}
            >
              {t(`PERIODS.${period}`)}
            </Typography>
          </Touchable>
        );
      })}
    </View>
  );
}

type ValueChartProps = Pick<ReturnType<typeof useValueChart>, 'points' | 'isLoading' | 'isFailed' | 'retry'>;

function ValueChart({ points, isLoading, isFailed, retry }: ValueChartProps) {
  const styles = useThemeStyles(createStyles);
  const { width } = useWindowDimensions();
  const values = points.map(([, value]) => value);
  const isFalling = (values[0] ?? 0) > (values.at(-1) ?? 0);
  const { line, fill } = lineColors(isFalling, styles.isDark);

  return (
    <View style={styles.chart}>
      <Faces
        of={{ data: values, isLoading, isFailed, refresh: retry }}
        skeleton={<ActivityIndicatorComponent />}
        isEmpty={() => values.length < 2}
        isPart
        nothing={<NoChart />}
      >
        {() => (
          <>
            <ChartLine
              plot={placePoints(values, { width: width - 60, height: CHART_HEIGHT, top: 4, bottom: 4 })}
              color={line}
              width={1}
              fill={isLoading ? undefined : fill}
            />
            <ActivityIndicatorComponent isVisible={isLoading} wrapper={{ type: 'absolute' }} />
          </>
        )}
      </Faces>
    </View>
  );
}

const CHART_HEIGHT = 140;
const ABOVE_AND_BELOW = { top: 8, bottom: 8 };

const createStyles = ({ isDark, text, quietText, field }: Colors) => ({
  isDark,
  ...StyleSheet.create({
    eye: { width: 20, height: 20, tintColor: quietText },
    settings: { position: 'absolute', top: 10, right: 10 },
    amounts: { flexDirection: 'row', alignItems: 'center', gap: 16, marginVertical: 12 },
    balance: { flex: 3, color: text },
    change: { flex: 2, alignItems: 'flex-end', gap: 2 },
    // The line is wider than the room within the card's padding.
    chart: {
      flexGrow: 1,
      minHeight: CHART_HEIGHT,
      marginHorizontal: -14,
      alignItems: 'center',
      justifyContent: 'center',
    },
    periods: { flexDirection: 'row', marginTop: 12 },
    period: { flex: 1, height: 28, alignItems: 'center', justifyContent: 'center', borderRadius: 14 },
    chosenPeriod: { backgroundColor: field },
  }),
});
