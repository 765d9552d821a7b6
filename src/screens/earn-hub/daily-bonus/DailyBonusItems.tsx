import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import type { TNumeric } from '@/core/records';
import { useRUserToken } from '@/core/store';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useColors } from '@/theme';

interface DailyBonusItemsProps {
  rewards: TNumeric[];
  /** The place of the next claim in the chain. */
  day: number;
}

/** The days of a chain, each pointing to the next: what is done, what comes now, and what waits behind it. */
export function DailyBonusItems({ rewards, day }: DailyBonusItemsProps) {
  const { width } = useWindowDimensions();
  const { field, quietText, accent, onAccent } = useColors();
  const isSignedIn = Boolean(useRUserToken());
  const { t } = useLocale();

  return (
    <View style={styles.strip}>
      {rewards.map((reward, place) => {
        const isDone = isSignedIn && place < day;
        const isNext = isSignedIn && place === day;
        const color = isDone ? accent : isNext ? StyleGuide.palette.green : field;
        return (
          <View
            key={place}
            style={[styles.cell, { width: width / 7 + OVERLAP - 32 / 7 }, place > 0 && styles.further]}
          >
            <Svg
              width="100%"
              height="100%"
              viewBox="0 0 57 32"
              preserveAspectRatio="none"
              style={StyleSheet.absoluteFill}
            >
              <Path d={shapeOf(place, rewards.length)} fill={color} />
            </Svg>
            <Typography
              type={TypographyTypes.SEMIBOLD13}
              color={isDone || isNext ? onAccent : quietText}
              numberOfLines={1}
              adjustsFontSizeToFit
              // Seven of them share the width of the screen.
              allowFontScaling={false}
              aria-label={t(isDone ? 'bonus_taken_on_$day' : 'bonus_of_$day', {
                day: place + 1,
                amount: reward,
              })}
              style={styles.amount}
            >
              {`${isDone ? '✓' : 'x'}${reward}`}
            </Typography>
          </View>
        );
      })}
    </View>
  );
}

/** How far the point of a day reaches into the next one. */
const OVERLAP = 5;

function shapeOf(place: number, count: number) {
  if (place === 0) return 'M5 0H46L57 16 46 32H5Q0 32 0 27V5Q0 0 5 0z';
  if (place === count - 1) return 'M0 0H52Q57 0 57 5V27Q57 32 52 32H0L11 16z';
  return 'M0 0H46L57 16 46 32H0L11 16z';
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignSelf: 'center' },
  cell: { height: 32, alignItems: 'center', justifyContent: 'center', paddingLeft: 8, paddingRight: 6 },
  further: { marginLeft: -OVERLAP },
  amount: { textAlign: 'center' },
});
