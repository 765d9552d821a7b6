import { StyleSheet, View } from 'react-native';

import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { Card } from '@/components/layout/Card';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import {
  daysFromToday,
  formatFundingRoundTypes,
  formatPrice,
  formatRoundDate,
  NOT_AVAILABLE,
} from '@/core/format';
import type { TFundRecentFundingRound } from '@/core/records';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

interface RecentFundingRoundPreviewProps {
  data: TFundRecentFundingRound;
  onPress: (coinKey: string) => void;
}

/** When a project was paid for, with how much, and at which stage. */
export function RecentFundingRoundPreview({ data, onPress }: RecentFundingRoundPreviewProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { coinKey, coinName, coinLogo, categoryName, date, showOnlyYear, raise, stage } = data;
  const days = date && !showOnlyYear ? -daysFromToday(date) : undefined;

  return (
    <TouchableScaleAnimated onPress={() => onPress(coinKey)}>
      <Card style={styles.card}>
        <View style={styles.line}>
          <Typography type={TypographyTypes.REGULAR14} tone="quiet" style={styles.shrinking}>
            {days !== undefined && (
              <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
                {days < 1
                  ? t('FUNDING_ROUND_PREVIEW_CARD.today')
                  : t('FUNDING_ROUND_PREVIEW_CARD.days_ago', { days })}
              </Typography>
            )}
            {` ${formatRoundDate(data)}`}
          </Typography>
          <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
            {raise ? formatPrice(raise, { withLetters: true, preSymbol: '$' }) : NOT_AVAILABLE}
          </Typography>
        </View>
        <View style={styles.line}>
          <View style={styles.coin}>
            <RoundPicture uri={coinLogo} size={32} name={coinName} />
            <View style={styles.names}>
              <Typography type={TypographyTypes.SEMIBOLD14} tone="main" numberOfLines={1}>
                {coinName}
              </Typography>
              <Typography type={TypographyTypes.REGULAR12} tone="quiet" numberOfLines={1}>
                {categoryName}
              </Typography>
            </View>
          </View>
          {stage ? (
            <Typography type={TypographyTypes.REGULAR12} style={styles.stage} numberOfLines={1}>
              {formatFundingRoundTypes(stage)}
            </Typography>
          ) : null}
        </View>
      </Card>
    </TouchableScaleAnimated>
  );
}

const createStyles = ({ field, quietText }: Colors) =>
  StyleSheet.create({
    card: { gap: 12, padding: 12 },
    line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
    shrinking: { flexShrink: 1 },
    coin: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
    names: { flexShrink: 1 },
    stage: {
      paddingHorizontal: 8,
      paddingVertical: 3,
      borderRadius: 10,
      overflow: 'hidden',
      color: quietText,
      backgroundColor: field,
    },
  });
