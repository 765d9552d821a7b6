import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import type { Translate } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useTextScale, useThemeStyles, type Colors } from '@/theme';

import { MarketWidgetItemContainer, type WidgetChoice } from './MarketWidgetItemContainer';

const SCALE = ['#F99C51', '#FFDD52', '#77DE73', '#49D16F'] as const;

/** Whether bitcoin or the others have their season. */
export function AltCoinIndex({
  current = 0,
  t,
  ...choice
}: WidgetChoice & { current?: number; t: Translate }) {
  const styles = useThemeStyles(createStyles);
  const isLarge = useTextScale() > 1;
  // At the very ends the mark would hang over the bar.
  const place = Math.min(98, Math.max(2, current));

  return (
    <MarketWidgetItemContainer title={t('MARKET_WIDGETS.ALTCOIN_INDEX.title')} {...choice}>
      <Typography type={TypographyTypes.SEMIBOLD18} tone="main">
        {current}
        <Typography type={TypographyTypes.REGULAR14} tone="quiet">
          /100
        </Typography>
      </Typography>
      <View style={styles.scale}>
        <LinearGradient colors={SCALE} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.bar} />
        <View style={[styles.mark, { left: `${place}%` }]} />
      </View>
      <View style={[styles.ends, isLarge && styles.underEachOther]}>
        <Typography type={TypographyTypes.REGULAR10} tone="quiet" style={styles.end}>
          {t('MARKET_WIDGETS.ALTCOIN_INDEX.bitcoin_season')}
        </Typography>
        <Typography type={TypographyTypes.REGULAR10} tone="quiet" style={[styles.end, styles.last]}>
          {t('MARKET_WIDGETS.ALTCOIN_INDEX.altcoin_season')}
        </Typography>
      </View>
    </MarketWidgetItemContainer>
  );
}

const createStyles = ({ isDark, card }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    scale: { marginTop: 'auto', justifyContent: 'center', height: 20 },
    bar: { height: 8, borderRadius: 4 },
    mark: {
      position: 'absolute',
      width: 20,
      height: 20,
      marginLeft: -10,
      borderRadius: 10,
      borderWidth: 4,
      borderColor: card,
      backgroundColor: isDark ? palette['DM_Color/Content/Violet'] : palette['LM_Color/Content/Violet'],
    },
    ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 8, marginTop: 6 },
    underEachOther: { flexDirection: 'column', gap: 0 },
    end: { flexShrink: 1 },
    last: { textAlign: 'right' },
  });
};
