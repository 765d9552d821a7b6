import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Spinner } from '@/components/layout/Spinner';
import { Icon } from '@/components/pictures/Icon';
import { twoDigits } from '@/core/format';
import { useTimeLeft } from '@/hooks/useTimeLeft';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useColors, useTextScale } from '@/theme';

import { MAX_ATTEMPTS_TO_CLAIM_SPACESHIPS } from './bonusRules';
import type { Cooldown } from './DailyClaim';

/** Stands in the place of the slider when there is nothing to slide: the bonus was claimed, or has to wait. */
export function DailyPill({ text, isWaiting = false }: { text: string; isWaiting?: boolean }) {
  const { accent, negative } = useColors();
  const color = isWaiting ? negative : accent;
  const isNarrow = useWindowDimensions().width / useTextScale() < 360;

  return (
    <View style={[styles.pill, { borderColor: color }]} role={isWaiting ? 'timer' : 'status'}>
      <Typography
        type={TypographyTypes.SEMIBOLD14}
        color={color}
        // On a single line it would become too small to read.
        numberOfLines={isNarrow ? 2 : 1}
        adjustsFontSizeToFit
        style={styles.text}
      >
        {text}
      </Typography>
      {isWaiting ? <Spinner size="small" color={color} /> : <Icon name="check" size={20} color={color} />}
    </View>
  );
}

interface CooldownPillProps {
  cooldown: Cooldown;
  onReset: () => void;
}

/** Counts down to the next attempt. */
export function CooldownPill({ cooldown: { until, attempts }, onReset }: CooldownPillProps) {
  const { t } = useLocale();
  const seconds = useTimeLeft(until) / 1000;
  const isOver = seconds === 0;

  const reset = useEffectEvent(onReset);
  useEffect(() => {
    if (isOver) reset();
  }, [isOver]);

  const write = () => {
    if (attempts !== undefined) {
      const left = MAX_ATTEMPTS_TO_CLAIM_SPACESHIPS - attempts;
      return t('$attempts_will_be_available_after_$seconds', { attempts: left, seconds });
    }
    const time = { minutes: twoDigits(Math.floor(seconds / 60)), seconds: twoDigits(seconds % 60) };
    // The service's own text may write a 0 before the minutes.
    return t('attempts_used_try_again_$minutes_$seconds', time).replace(/0(\d\d:\d\d)/, '$1');
  };
  return <DailyPill text={write()} isWaiting />;
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 4,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 24,
  },
  text: { flexShrink: 1, textAlign: 'center' },
});
