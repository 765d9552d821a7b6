import { useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';

import { CheckBox } from '@/components/controls/CheckBox';
import { Touchable } from '@/components/controls/Touchable';
import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { PERIODS, type EnumPriceChangePeriods } from '@/core/enums';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface PeriodButtonsProps {
  selectedPeriods: readonly EnumPriceChangePeriods[];
  onPeriodSelection: (period: EnumPriceChangePeriods) => void;
}

const EDGE = 16;

/** The periods to choose from. The row moves so that it begins with the first chosen one. */
export function PeriodButtons({ selectedPeriods, onPeriodSelection }: PeriodButtonsProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const scrollView = useRef<ScrollView>(null);
  const places = useRef<Partial<Record<EnumPriceChangePeriods, number>>>({});
  const first = PERIODS.find((period) => selectedPeriods.includes(period));

  useEffect(() => {
    if (!first) return;
    // The buttons change their widths first.
    const timer = setTimeout(() => {
      const place = places.current[first];
      if (place !== undefined) scrollView.current?.scrollTo({ x: place - EDGE });
    }, 100);
    return () => clearTimeout(timer);
  }, [first, selectedPeriods.length]);

  return (
    <ScrolledRow ref={scrollView} contentContainerStyle={styles.row}>
      {PERIODS.map((period) => {
        const isSelected = selectedPeriods.includes(period);
        return (
          <Touchable
            key={period}
            onPress={() => onPeriodSelection(period)}
            onLayout={({ nativeEvent }) => {
              places.current[period] = nativeEvent.layout.x;
            }}
            accessibilityRole="checkbox"
            aria-checked={isSelected}
            aria-label={t(`PERIODS.${period}`)}
            touchMargin={4}
            style={[styles.button, isSelected && styles.selected]}
          >
            <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
              {t(`PERIODS.${period}`)}
            </Typography>
            {isSelected && <CheckBox isSelected withBorder={false} />}
          </Touchable>
        );
      })}
    </ScrolledRow>
  );
}

const createStyles = ({ fieldBorder, accent }: Colors) =>
  StyleSheet.create({
    row: { paddingHorizontal: EDGE, gap: 16 },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 6,
      minWidth: 62,
      height: 38,
      paddingHorizontal: 12,
      borderWidth: 1,
      borderRadius: 19,
      borderColor: fieldBorder,
    },
    selected: { borderColor: accent },
  });
