/*
 * Tells in how many days the next unlock comes and, where the date is known, on which day. The
 * count comes from the date and the current day when there is a date, otherwise from the number
 * handed in. It is a button only if there is something to open; otherwise the same content stands
 * in a plain view.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { daysFromToday, formatUtcDayToDDMMMMYYYY } from '@/core/format';
import { useNow } from '@/hooks/useNow';
import { useLocale } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface UnlockButtonProps {
  /**
   * Takes precedence over inDays and is also written beside the caption.
   */
  date?: string;
  /**
   * Used only when there is no date.
   */
  inDays: number;
  /** Leads to the coin's vesting; without it the button only tells the day. */
  onPress?: () => void;
}

export function UnlockButton({ date, inDays, onPress }: UnlockButtonProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const now = useNow('day');
  // The reply may be of yesterday.
  const days = date ? daysFromToday(date, now) : inDays;

  const caption = () => {
    if (days === 0) return t('COIN_DETAIL_MARKET_DATA.next_unlock_today');
    if (days === 1) return t('COIN_DETAIL_MARKET_DATA.next_unlock_tomorrow');
    // A day already past, such as -2, gets an empty caption, while the icon and the date remain.
    return days > 1 ? t('COIN_DETAIL_MARKET_DATA.next_unlock_in_$days', { days }) : '';
  };
  const content = (
    <>
      <Icon name="vesting_unlock" size={18} color={StyleGuide.palette.Lightmood_Basic_blue} />
      <View style={styles.texts}>
        <Typography type={TypographyTypes.REGULAR16} tone="accent">
          {caption()}
        </Typography>
        {date && (
          <Typography type={TypographyTypes.REGULAR12} tone="quiet">
            {formatUtcDayToDDMMMMYYYY(date)}
          </Typography>
        )}
      </View>
    </>
  );

  // Both branches share the content and the style, so the look doesn't depend on whether it can be
  // pressed.
  return onPress ? (
    <Touchable onPress={onPress} style={styles.button}>
      {content}
    </Touchable>
  ) : (
    <View style={styles.button}>{content}</View>
  );
}

/**
 * The height is a minimum because the caption and the date may wrap onto two lines.
 */
const createStyles = ({ accent }: Colors) =>
  StyleSheet.create({
    button: {
      minHeight: 44,
      paddingVertical: 4,
      paddingHorizontal: 12,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: accent,
    },
    texts: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  });
