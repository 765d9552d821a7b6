import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Currency } from '@/components/coins/Currency';
import { formatPercent } from '@/core/format';
import type { TPortfolioManual } from '@/core/records';
import {
  useGetRPortfolioManualIsHiddenPrice,
  useGetRPortfolioManualSelectedTotalBalance,
} from '@/core/store';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { FigureLine } from '../FigureLine';
import { Slide } from './Slide';

/** What was put into the portfolio and what it has made. */
export function AnalyticsSlide({ portfolio }: { portfolio: TPortfolioManual }) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const balance = useGetRPortfolioManualSelectedTotalBalance();
  const { totalProfitUSD, totalProfitPercent, totalRealizedProfit, totalUnrealizedProfit, totalInvested } =
    portfolio;

  return (
    <Slide title={t('CAROUSEL.analytics')} icon="chart">
      <Group>
        <Figure label={t('CAROUSEL.current_balance')} value={balance} />
      </Group>
      <Group>
        <Figure label={t('CAROUSEL.total_profit')} value={totalProfitUSD}>
          {Number.isFinite(totalProfitPercent) && (
            <Typography
              type={TypographyTypes.SEMIBOLD12}
              tone={totalProfitPercent < 0 ? 'negative' : 'positive'}
            >
              {`${formatPercent(totalProfitPercent)}%`}
            </Typography>
          )}
        </Figure>
        <Figure label={t('CAROUSEL.realized_profit')} value={totalRealizedProfit} mark={styles.dot} />
        <Figure label={t('CAROUSEL.unrealized_profit')} value={totalUnrealizedProfit} mark={styles.ring} />
      </Group>
      <Group>
        <Figure label={t('CAROUSEL.currently_invested')} value={totalInvested} />
      </Group>
    </Slide>
  );
}

const Group = ({ children }: { children: ReactNode }) => (
  <View style={useThemeStyles(createStyles).group}>{children}</View>
);

interface FigureProps {
  label: string;
  value: number;
  /** Before the label of a part of the figure above. */
  mark?: object;
  /** Below the amount. */
  children?: ReactNode;
}

function Figure({ label, value, mark, children }: FigureProps) {
  const styles = useThemeStyles(createStyles);
  const isHidden = useGetRPortfolioManualIsHiddenPrice();

  return (
    <FigureLine label={label} mark={mark && [styles.mark, mark]}>
      <Currency
        value={value}
        isShowCurrencySymbol
        isHidden={isHidden}
        type={TypographyTypes.SEMIBOLD14}
        tone="main"
        numberOfLines={1}
        adjustsFontSizeToFit
      />
      {children}
    </FigureLine>
  );
}

const createStyles = ({ border, accent }: Colors) =>
  StyleSheet.create({
    group: {
      flexGrow: 1,
      justifyContent: 'center',
      gap: 12,
      marginTop: 12,
      paddingTop: 12,
      borderTopWidth: 1,
      borderColor: border,
    },
    mark: { width: 8, height: 8, borderRadius: 4, borderWidth: 2, borderColor: accent },
    dot: { backgroundColor: accent },
    ring: {},
  });
