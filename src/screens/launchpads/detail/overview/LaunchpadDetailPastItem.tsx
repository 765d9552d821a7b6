import { StyleSheet, View } from 'react-native';

import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { countDaysSince, formatRecentDay } from '@/core/format';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { ColoredGreenATH } from '../ColoredGreenATH';
import type { TLaunchpadSaleRow } from '../launchpadSales';
import { Money } from '../Money';
import { SaleCoin } from '../SaleCoin';

interface LaunchpadDetailPastItemProps {
  item: TLaunchpadSaleRow;
  onNavigateToCoin: (coinKey: string) => void;
}

/** One of the latest sales. */
export function LaunchpadDetailPastItem({ item, onNavigateToCoin }: LaunchpadDetailPastItemProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { coin, crowdsale, crowdsaleValue } = item;
  const { end, raise } = crowdsale;
  const { athRoi } = crowdsaleValue;

  return (
    <TouchableScaleAnimated onPress={() => onNavigateToCoin(coin.key)} style={styles.card}>
      <View style={[styles.line, styles.head]}>
        <Typography type={TypographyTypes.Label_14_R} tone={end ? 'main' : 'quiet'}>
          {end ? `${t('LATEST_EVENT_ITEM.days_ago', { days: Math.max(0, countDaysSince(end)) })} ` : 'TBA'}
          {end ? (
            <Typography type={TypographyTypes.Label_14_R} tone="quiet">
              {formatRecentDay(end)}
            </Typography>
          ) : null}
        </Typography>
        <View style={styles.raise}>
          <Typography type={TypographyTypes.Label_14_R} tone="quiet">
            {t('LATEST_EVENT_ITEM.raise')}
          </Typography>
          <Money value={raise.USD} />
        </View>
      </View>
      <View style={styles.line}>
        <SaleCoin coin={coin} />
        <View style={styles.roi}>
          <Typography type={TypographyTypes.Label_12_R} tone="quiet">
            {t('LATEST_EVENT_ITEM.ath_roi')}
          </Typography>
          <ColoredGreenATH
            type={athRoi ? TypographyTypes.Label_14_SB : TypographyTypes.Label_14_R}
            value={athRoi}
          />
        </View>
      </View>
    </TouchableScaleAnimated>
  );
}

const createStyles = ({ isDark, card, border }: Colors) =>
  StyleSheet.create({
    card: {
      gap: 12,
      padding: 12,
      borderRadius: 10,
      borderWidth: isDark ? 0 : 1,
      borderColor: border,
      backgroundColor: card,
    },
    line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
    head: { flexWrap: 'wrap', rowGap: 4, paddingBottom: 10, borderBottomWidth: 1, borderColor: border },
    raise: { flexDirection: 'row', gap: 4 },
    roi: { alignItems: 'flex-end', gap: 4 },
  });
