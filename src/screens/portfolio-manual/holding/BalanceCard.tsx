import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Currency } from '@/components/coins/Currency';
import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { formatPercent, formatPrice, renderHiddenPrice } from '@/core/format';
import type { TPortfolioManualCoin, TPortfolioManualHolding } from '@/core/records';
import { useLocale } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { FigureLine } from '../FigureLine';

interface BalanceCardProps {
  holding: TPortfolioManualHolding;
  coin?: TPortfolioManualCoin;
  isHidden: boolean;
  onToggleHidden: () => void;
}

/** What a holding is worth and what it has made. */
export function BalanceCard({ holding, coin, isHidden, onToggleHidden }: BalanceCardProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const labelOf = useIconLabel();
  const { valueUSD, quantity, h24Profit, profit, realizedProfit, unrealizedProfit, invested, avgBuyPrice } =
    holding;
  const quantityText = renderHiddenPrice(formatPrice(quantity), isHidden);

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Typography type={TypographyTypes.REGULAR14} tone="quiet">
          {t('balance')}
        </Typography>
        <Touchable
          onPress={onToggleHidden}
          touchMargin={12}
          aria-label={labelOf(isHidden ? 'action_eye_close' : 'action_eye')}
        >
          <Icon name={isHidden ? 'password_eye_close' : 'password_eye'} style={styles.eye} />
        </Touchable>
      </View>
      <View style={styles.balance}>
        <Currency
          value={valueUSD}
          isShowCurrencySymbol
          isHidden={isHidden}
          type={TypographyTypes.SEMIBOLD24}
          tone="main"
          style={styles.value}
          numberOfLines={1}
          adjustsFontSizeToFit
        />
        <Typography type={TypographyTypes.REGULAR14} tone="quiet">
          {coin ? `${quantityText} ${coin.symbol || coin.name}` : quantityText}
        </Typography>
      </View>
      <Figure
        label={t('24h_profit')}
        value={h24Profit?.usd}
        percent={h24Profit?.percent}
        isHidden={isHidden}
      />
      <Figure
        label={t('total_profit/loss')}
        value={profit?.usd}
        percent={profit?.percent}
        isHidden={isHidden}
      >
        <Part label={t('realized_profit')} value={realizedProfit?.usd} isHidden={isHidden} />
        <Part label={t('unrealized_profit')} value={unrealizedProfit?.usd} isHidden={isHidden} />
      </Figure>
      <Figure label={t('currently_invested')} value={invested} isHidden={isHidden} />
      <Figure label={t('avg_buy_price')} value={avgBuyPrice} isHidden={isHidden} />
    </View>
  );
}

interface FigureProps {
  label: string;
  /** 0 says no more than a missing value: neither is drawn. */
  value?: number;
  /** Of the value. A coin that was sold whole still rises and falls, but makes nothing. */
  percent?: number;
  isHidden: boolean;
  /** What the figure is made of. */
  children?: ReactNode;
}

function Figure({ label, value, percent, isHidden, children }: FigureProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={styles.group}>
      <FigureLine label={label} isMain>
        {value ? (
          <Currency
            value={value}
            isShowCurrencySymbol
            isHidden={isHidden}
            type={TypographyTypes.SEMIBOLD14}
            tone="main"
          />
        ) : null}
        {value && percent ? (
          <Typography type={TypographyTypes.SEMIBOLD12} tone={percent < 0 ? 'negative' : 'positive'}>
            {`${formatPercent(percent)}%`}
          </Typography>
        ) : null}
      </FigureLine>
      {children}
    </View>
  );
}

function Part({ label, value, isHidden }: FigureProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={styles.part}>
      <FigureLine label={label} mark={styles.dot}>
        {value ? <Currency value={value} isShowCurrencySymbol isHidden={isHidden} tone="main" /> : null}
      </FigureLine>
    </View>
  );
}

const createStyles = ({ isDark, quietText, border }: Colors) =>
  StyleSheet.create({
    card: { margin: 16, padding: 16, borderWidth: 1, borderRadius: 12, borderColor: border },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
    eye: { width: 20, height: 20, tintColor: quietText },
    balance: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'flex-end',
      justifyContent: 'space-between',
      columnGap: 12,
      marginTop: 4,
      marginBottom: 12,
    },
    value: { flexShrink: 1 },
    group: { gap: 12, paddingVertical: 12, borderTopWidth: 1, borderColor: border },
    part: { paddingLeft: 8 },
    dot: {
      width: 6,
      height: 6,
      borderRadius: 3,
      backgroundColor: isDark
        ? StyleGuide.palette.Darkmood_Other_Elements_rose
        : StyleGuide.palette.Lightmood_Other_Elements_rose,
    },
  });
