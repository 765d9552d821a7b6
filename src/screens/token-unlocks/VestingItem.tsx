import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Fact } from '@/components/layout/Fact';
import { NameFirst } from '@/components/layout/NameFirst';
import { Tag } from '@/components/layout/Tag';
import { Icon } from '@/components/pictures/Icon';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import {
  daysFromToday,
  formatPercent,
  formatPrice,
  formatUtcDay,
  getTimeUntil,
  writeDollars,
} from '@/core/format';
import type { TTokenUnlock } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { useNow } from '@/hooks/useNow';
import { useLocale, useWords } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

interface VestingItemProps {
  data: TTokenUnlock;
  onPressItem: (coin: Pressed) => void;
}

/** A coin's next unlock: when it is, how large, and how much of the coin has been released by now. */
export function VestingItem({ data, onPressItem }: VestingItemProps) {
  const styles = useThemeStyles(createStyles);
  const { name, symbol, image, nextUnlocks } = data;
  const tokens = nextUnlocks?.reduce((sum, unlock) => sum + unlock.tokens, 0);

  return (
    <Touchable onPress={() => onPressItem(data)} activeOpacity={0.7} style={styles.card}>
      <NameFirst above={<Day unlock={data} />}>
        <NameFirst above={<Size unlock={data} tokens={tokens} />} style={styles.body}>
          <Fact
            place="end"
            label={
              <>
                <RoundPicture uri={image} size={36} />
                <Typography
                  type={TypographyTypes.SEMIBOLD16}
                  numberOfLines={1}
                  tone="main"
                  style={styles.text}
                >
                  {name}
                </Typography>
              </>
            }
          >
            <Typography type={TypographyTypes.REGULAR14} tone="main">
              {formatPrice(tokens, { withLetters: true, preSymbol: symbol })}
            </Typography>
          </Fact>
        </NameFirst>
      </NameFirst>
      <Split unlock={data} />
    </Touchable>
  );
}

/** On a background that is stronger for a larger unlock. */
function Day({ unlock: { date, nextUnlockPercent } }: { unlock: TTokenUnlock }) {
  const styles = useThemeStyles(createStyles);
  const percent = nextUnlockPercent ?? 0;
  const ground = percent > 10 ? styles.huge : percent > 5 ? styles.large : styles.small;

  return (
    <View style={[styles.line, styles.head, ground]}>
      <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
        {formatUtcDay(date)}
      </Typography>
      <TimeUntil date={date} />
    </View>
  );
}

interface SizeProps {
  unlock: TTokenUnlock;
  tokens?: number;
}

/** The size of the unlock, in percent of the market cap and in dollars. */
function Size({ unlock: { price = 0, nextUnlockPercent }, tokens }: SizeProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();

  return (
    <Fact
      place="end"
      label={
        <Typography type={TypographyTypes.SEMIBOLD16} tone="main" style={styles.text}>
          {`${formatPercent(nextUnlockPercent ?? 0)}%`}
          <Typography type={TypographyTypes.REGULAR12} tone="quiet">
            {` ${t('VESTING_LIST_ITEM.of_m.cap')}`}
          </Typography>
        </Typography>
      }
    >
      {nextUnlockPercent !== undefined && tokens !== undefined && (
        <Typography type={TypographyTypes.SEMIBOLD16} tone="main">
          {`~ ${writeDollars(tokens * price)}`}
        </Typography>
      )}
    </Fact>
  );
}

/** A component of its own, since it changes every minute. */
function TimeUntil({ date }: Pick<TTokenUnlock, 'date'>) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { units } = useWords();
  const now = useNow('minute');
  const isToday = daysFromToday(date, now) === 0;

  return (
    <View style={styles.pills}>
      {(isToday ? [t('VESTING_LIST_ITEM.today')] : writeTimeUntil(date, now, units)).map((words) => (
        <Tag key={words} type={TypographyTypes.SEMIBOLD12} tone="accent" style={styles.pill}>
          {words}
        </Tag>
      ))}
    </View>
  );
}

/** The supply in two parts: what has been released and what is locked. */
function Split({ unlock }: { unlock: TTokenUnlock }) {
  const { unlockedTokens, lockedTokens, unlockedTokensPercent, lockedTokensPercent } = unlock;
  const styles = useThemeStyles(createStyles);
  const labelOf = useIconLabel();
  const share = (percent: number, icon: 'vesting_unlock' | 'vesting_lock') => (
    <Typography
      type={TypographyTypes.REGULAR12}
      tone="quiet"
      // The padlock beside it says it to the eye.
      aria-label={`${labelOf(icon)} ${formatPercent(percent)}%`}
    >
      {`${formatPercent(percent)}%`}
    </Typography>
  );

  return (
    <View style={styles.split}>
      <View style={styles.bar} aria-hidden>
        {unlockedTokens > 0 && <View style={[styles.part, styles.unlocked, { flexGrow: unlockedTokens }]} />}
        {lockedTokens > 0 && <View style={[styles.part, styles.locked, { flexGrow: lockedTokens }]} />}
      </View>
      <View style={styles.line}>
        <View style={styles.share}>
          <Icon name="vesting_unlock" size={14} />
          {share(unlockedTokensPercent, 'vesting_unlock')}
        </View>
        <View style={styles.share}>
          {share(lockedTokensPercent, 'vesting_lock')}
          <Icon name="vesting_lock" size={14} />
        </View>
      </View>
    </View>
  );
}

/** "2 w", "3 d", "5 h" */
function writeTimeUntil(
  date: TTokenUnlock['date'],
  now: Date,
  units: Record<(typeof shownUnits)[number], string>,
) {
  const time = getTimeUntil(now, date, ['years', 'months', 'minutes', 'seconds']);
  return shownUnits.filter((unit) => time[unit] > 0).map((unit) => `${time[unit]} ${units[unit]}`);
}

const shownUnits = ['weeks', 'days', 'hours'] as const;

const createStyles = ({ isDark, card, border, accent }: Colors) => {
  const { Darkmood_Backgrounds_Element3, Lightmood_Backgrounds_Secondary } = StyleGuide.palette;
  const tint = (dark: string, light: string) => ({ backgroundColor: isDark ? dark : light });
  return StyleSheet.create({
    card: {
      marginHorizontal: 16,
      marginVertical: 6,
      borderRadius: 10,
      borderWidth: 1,
      borderColor: border,
      overflow: 'hidden',
      backgroundColor: card,
    },
    line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
    head: { minHeight: 44, paddingHorizontal: 12 },
    huge: tint('#002551', '#ECF4FB'),
    large: tint('#00255180', '#ECF4FBB2'),
    small: tint('#0025514D', '#ECF4FB80'),
    pills: { flexDirection: 'row', gap: 4 },
    pill: { backgroundColor: card },
    body: { gap: 12, padding: 12 },
    split: { gap: 12, paddingHorizontal: 12, paddingBottom: 12 },
    text: { flexShrink: 1 },
    bar: { flexDirection: 'row', gap: 2, height: 8 },
    part: { flexBasis: 0, borderRadius: 4 },
    unlocked: { backgroundColor: accent },
    locked: tint(Darkmood_Backgrounds_Element3, Lightmood_Backgrounds_Secondary),
    share: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  });
};
