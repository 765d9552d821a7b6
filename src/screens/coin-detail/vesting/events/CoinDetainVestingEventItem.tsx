import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { formatPercent, formatPrice, formatUtcDay, writeDollars } from '@/core/format';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { getChartData, getEventBatches, type TUnlockEvent } from '../unlockEvents';
import { getRelativeValue } from '../unlockValues';
import { useVestingModel } from '../VestingContext';
import { VestingProgressBar } from '../VestingProgressBar';
import { CountdownText } from './CountdownText';
import { EventRounds } from './EventRounds';

interface CoinDetainVestingEventItemProps {
  event: TUnlockEvent;
  /** Whether it tells what each allocation releases. */
  isOpen?: boolean;
  /** Without it, presses are left to whatever stands around the card. */
  onToggle?: () => void;
  /** The title of a sheet already tells what the event is. */
  isInSheet?: boolean;
}

/** A day on which tokens are released: how far it is from today, and how many they are. */
export function CoinDetainVestingEventItem({
  event,
  isOpen = false,
  onToggle,
  isInSheet = false,
}: CoinDetainVestingEventItemProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { supply, isMaxSupply, symbol, priceUsd, marketCap, today } = useVestingModel();
  const { day, type, tokens, colors, isNearest } = event;

  const value = priceUsd ? tokens * priceUsd : undefined;
  const percent = (share: number) => ({ percent: formatPercent(share) });
  const date = (
    <Typography type={TypographyTypes.REGULAR14} style={styles.date}>
      {formatUtcDay(day)}
    </Typography>
  );

  const rounds = (
    <View style={styles.rounds}>
      <View style={styles.dots}>
        {colors.slice(0, 7).map((color, index) => (
          <View key={index} style={[styles.dot, index > 0 && styles.nextDot, { backgroundColor: color }]} />
        ))}
      </View>
      <Typography type={TypographyTypes.REGULAR12} style={styles.text}>
        {t('UNLOCK_EVENTS.CARD.rounds', { count: colors.length })}
      </Typography>
      <Icon name="arrow" style={[styles.arrow, isOpen && styles.arrowUp]} />
    </View>
  );

  return (
    <View
      style={[
        styles.card,
        type === 'past' && styles.past,
        isNearest && styles.nearest,
        isInSheet && styles.sheet,
      ]}
    >
      {!isInSheet && (
        <View style={styles.line}>
          <Typography type={TypographyTypes.SEMIBOLD14} style={styles.status}>
            {t(`UNLOCK_EVENTS.CARD.${statusOf(event)}`)}
          </Typography>
          {date}
        </View>
      )}
      <View style={[styles.countdown, isInSheet && styles.line]}>
        {isInSheet && (
          <View style={styles.lockedDate}>
            <Icon name={day > today + DAY ? 'vesting_lock' : 'vesting_unlock'} size={18} />
            {date}
          </View>
        )}
        <CountdownText event={event} />
      </View>

      <View style={styles.line}>
        <Typography type={TypographyTypes.SEMIBOLD14} style={styles.text}>
          {formatPrice(tokens, { withLetters: true, preSymbol: symbol })}
        </Typography>
        <Typography type={TypographyTypes.REGULAR12} style={styles.share}>
          {t(
            isMaxSupply ? 'UNLOCK_EVENTS.CARD.of_max_supply' : 'UNLOCK_EVENTS.CARD.of_total_supply',
            percent(getRelativeValue(supply, tokens)),
          )}
        </Typography>
      </View>
      {value !== undefined && (
        <View style={styles.line}>
          <Typography type={TypographyTypes.SEMIBOLD14} style={styles.text}>
            {writeDollars(value)}
          </Typography>
          {marketCap ? (
            <Typography type={TypographyTypes.REGULAR12} style={styles.share}>
              {t('UNLOCK_EVENTS.CARD.of_market_cap', percent(getRelativeValue(marketCap, value)))}
            </Typography>
          ) : null}
        </View>
      )}

      <View style={styles.line}>
        <VestingProgressBar data={getChartData(event, supply)} />
        {onToggle ? (
          <Touchable onPress={onToggle} aria-expanded={isOpen} touchMargin={12}>
            {rounds}
          </Touchable>
        ) : (
          !isInSheet && rounds
        )}
      </View>
      {(isOpen || isInSheet) && <EventRounds batches={getEventBatches(event)} />}
    </View>
  );
}

export function statusOf({ isNearest, type }: TUnlockEvent) {
  if (isNearest) return 'status_next_unlock';
  return type === 'upcoming' ? 'status_will_be_Unlock' : 'status_unlocked';
}

const DAY = 24 * 60 * 60 * 1000;

const createStyles = ({ isDark, text, quietText, card, border, field, accent }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    card: {
      flexGrow: 1,
      gap: 10,
      padding: 12,
      borderRadius: 10,
      borderWidth: 1,
      borderColor: border,
      backgroundColor: card,
    },
    past: { borderColor: accent },
    nearest: { borderColor: isDark ? palette.DM_VESTING_PROGRESS_BAR_COLOR_2 : '#FFD363' },
    sheet: { borderWidth: 0, paddingHorizontal: 0, backgroundColor: undefined },
    line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
    countdown: {
      minHeight: 36,
      paddingVertical: 6,
      paddingHorizontal: 12,
      borderRadius: 8,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: field,
    },
    lockedDate: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    status: { flexShrink: 3, color: text },
    date: { flexShrink: 1, textAlign: 'right', color: text },
    text: { flexShrink: 0, color: text },
    share: { flex: 1, textAlign: 'right', color: quietText },
    rounds: { flexDirection: 'row', alignItems: 'center', gap: 6 },
    dots: { flexDirection: 'row' },
    dot: { width: 10, height: 10, borderRadius: 5, borderWidth: 1, borderColor: card },
    nextDot: { marginLeft: -4 },
    arrow: { width: 14, height: 14, transform: [{ rotate: '-90deg' }] },
    arrowUp: { transform: [{ rotate: '90deg' }] },
  });
};
