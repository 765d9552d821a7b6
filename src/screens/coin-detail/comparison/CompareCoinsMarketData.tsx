import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Currency } from '@/components/coins/Currency';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { formatPrice, NOT_AVAILABLE } from '@/core/format';
import type { TCoinDetail } from '@/core/records';
import type { Translate } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface CompareCoinsMarketDataProps {
  coin1: TCoinDetail;
  coin2: TCoinDetail;
  t: Translate;
}

/** The market figures of two coins side by side. */
export function CompareCoinsMarketData({ coin1, coin2, t }: CompareCoinsMarketDataProps) {
  const styles = useThemeStyles(createStyles);
  const coins = [coin1, coin2];

  const row = (label: string, render: (coin: TCoinDetail) => ReactNode) => (
    <View style={styles.row}>
      <Typography type={TypographyTypes.REGULAR14} style={styles.label}>
        {label}
      </Typography>
      {coins.map((coin) => (
        <View key={coin.key} style={styles.cell}>
          {render(coin)}
        </View>
      ))}
    </View>
  );

  return (
    <View>
      <Typography type={TypographyTypes.SEMIBOLD16} accessibilityRole="header" style={styles.title}>
        {t('BOTTOM_SHEET.COMPARE_COINS.market_data')}
      </Typography>
      {row(t('BOTTOM_SHEET.COMPARE_COINS.comparing'), (coin) => (
        <View style={styles.coin}>
          <RoundPicture uri={coin.image?.x60} size={16} name={coin.symbol} />
          <Typography type={TypographyTypes.SEMIBOLD14} numberOfLines={1} tone="main">
            {coin.symbol}
          </Typography>
        </View>
      ))}
      {row(t('BOTTOM_SHEET.COMPARE_COINS.market_cap'), ({ marketCap }) => (
        <Money amount={Number(marketCap)} />
      ))}
      {row(t('BOTTOM_SHEET.COMPARE_COINS.fully_diluted_mc'), ({ fullyDilutedMarketCap }) => (
        <Money amount={Number(fullyDilutedMarketCap)} />
      ))}
      {row(t('BOTTOM_SHEET.COMPARE_COINS.circulating_supply'), ({ symbol, availableSupply }) => (
        <Units symbol={symbol} amount={availableSupply} />
      ))}
      {row(t('BOTTOM_SHEET.COMPARE_COINS.total_supply'), ({ symbol, totalSupply }) => (
        <Units symbol={symbol} amount={totalSupply} />
      ))}
      {/* The service counts the volume in units of the coin. */}
      {row(t('BOTTOM_SHEET.COMPARE_COINS.volume_24h'), ({ volume24h, price }) => (
        <Money amount={(volume24h ?? 0) * (price?.USD ?? 0)} />
      ))}
    </View>
  );
}

function Money({ amount }: { amount: number }) {
  if (!amount) return <Units />;
  return (
    <Currency
      value={amount}
      isShowCurrencySymbol
      options={{ withLetters: true }}
      type={TypographyTypes.SEMIBOLD14}
      tone="main"
    />
  );
}

function Units({ symbol = '', amount }: { symbol?: string; amount?: number }) {
  return (
    <Typography type={TypographyTypes.SEMIBOLD14} textAlign="right" tone="main">
      {amount ? formatPrice(amount, { preSymbol: symbol, withLetters: true }) : NOT_AVAILABLE}
    </Typography>
  );
}

const createStyles = ({ text, quietText, border }: Colors) =>
  StyleSheet.create({
    title: { marginBottom: 8, color: text },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      minHeight: 44,
      borderBottomWidth: 1,
      borderColor: border,
    },
    label: {
      flex: 1.2,
      color: quietText,
    },
    cell: { flex: 1, alignItems: 'flex-end' },
    coin: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  });
