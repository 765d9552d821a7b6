import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { useWords } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { markOfDay, type Month } from './calendarDays';
import type { FilterPeriod } from './commonFilterScreens';

interface CalendarMonthProps {
  month: Month;
  period: FilterPeriod;
  onPressDay: (day: string) => void;
}

const TITLE_HEIGHT = 56;
const WEEKDAYS_HEIGHT = 28;
const WEEK_HEIGHT = 48;
const GAP = 16;

export const monthHeight = (month: Month | undefined) =>
  TITLE_HEIGHT + WEEKDAYS_HEIGHT + GAP + WEEK_HEIGHT * (month?.weeks.length ?? 0);

export function CalendarMonth({ month, period, onPressDay }: CalendarMonthProps) {
  const { weekdays } = useWords();
  const styles = useThemeStyles(createStyles);
  return (
    <View style={[styles.month, { height: monthHeight(month) }]}>
      <View style={styles.title}>
        <Typography type={TypographyTypes.SEMIBOLD20} accessibilityRole="header" tone="main">
          {month.title}
        </Typography>
      </View>
      <View style={styles.weekdays} aria-hidden>
        {weekdays.map((weekday) => (
          <Typography key={weekday} type={TypographyTypes.SEMIBOLD14} style={styles.weekday}>
            {weekday}
          </Typography>
        ))}
      </View>
      {month.weeks.map((week, index) => (
        <View key={index} style={styles.week}>
          {week.map((day, weekday) => {
            if (!day) return <View key={weekday} style={styles.day} />;
            const mark = markOfDay(period, day);
            const number = Number(day.slice(-2));
            return (
              <Touchable
                key={weekday}
                onPress={() => onPressDay(day)}
                accessibilityRole="checkbox"
                aria-checked={mark !== undefined}
                aria-label={`${number} ${month.title}`}
                style={[styles.day, mark && styles.marked, mark && styles[mark]]}
              >
                <Typography type={TypographyTypes.REGULAR18} tone="main">
                  {number}
                </Typography>
              </Touchable>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const createStyles = ({ isDark, quietText, border }: Colors) => {
  const { palette } = StyleGuide;
  const radius = (WEEK_HEIGHT - 4) / 2;
  const start = { borderTopLeftRadius: radius, borderBottomLeftRadius: radius };
  const end = { borderTopRightRadius: radius, borderBottomRightRadius: radius };

  return StyleSheet.create({
    month: { paddingHorizontal: 16 },
    title: {
      height: TITLE_HEIGHT,
      justifyContent: 'center',
      alignItems: 'center',
      borderTopWidth: 1,
      borderColor: border,
    },
    weekdays: { height: WEEKDAYS_HEIGHT, flexDirection: 'row' },
    weekday: {
      flex: 1,
      textAlign: 'center',
      color: quietText,
    },
    week: { height: WEEK_HEIGHT, flexDirection: 'row' },
    day: { flex: 1, marginVertical: 2, alignItems: 'center', justifyContent: 'center' },
    marked: {
      backgroundColor: isDark
        ? palette.Darkmood_Backgrounds_Elements
        : palette.Lightmood_Backgrounds_Elements,
    },
    alone: { ...start, ...end },
    start,
    inside: {},
    end,
  });
};
