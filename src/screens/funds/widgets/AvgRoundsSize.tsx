import { StyleSheet, View } from 'react-native';

import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useColors } from '@/theme';

import { useFundDetail } from '../FundDetailContext';
import { BarTable } from './BarTable';
import { Widget, type FundWidgetProps } from './Widget';
import { writeRaiseRange } from './writeRaiseRange';

/** How large the rounds are that the fund takes part in. */
export function AvgRoundsSize(props: FundWidgetProps) {
  const { t } = useLocale();
  const { isDark, accent } = useColors();
  const { avgRoundRaise, maxRoundRaise } = useFundDetail();
  const { data: sizes = [] } = avgRoundRaise;
  const isLine = props.type === 'line';
  const { palette } = StyleGuide;
  const usual = writeRaiseRange(maxRoundRaise);

  return (
    <Widget
      {...props}
      of={avgRoundRaise}
      label={t('AVERAGE_ROUNDS_SIZE.label')}
      value={usual}
      info={t('AVERAGE_ROUNDS_SIZE.BOTTOM_SHEET.info')}
      sheet={
        <BarTable
          rows={sizes.map((size) => ({
            label: writeRaiseRange(size),
            share: size.percent,
            value: `${size.percent}%`,
          }))}
          color={isDark ? palette.Darkmood_OtherElements_voilet : palette.Lightmood_OtherElements_violet}
        />
      }
    >
      {!isLine && (
        <>
          <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
            {usual}
          </Typography>
          <Typography type={TypographyTypes.REGULAR12} tone="quiet" style={styles.percent}>
            {maxRoundRaise ? `${maxRoundRaise.percent}%` : ''}
          </Typography>
        </>
      )}
      <View style={[styles.bar, isLine ? styles.thin : styles.thick]}>
        {sizes.map(({ raiseFrom, percent = 0 }) => (
          <View
            key={raiseFrom}
            style={{
              flex: 1,
              backgroundColor: accent,
              // Sizes that the fund leaves out are faint, but there.
              opacity: Math.max(percent / 100, isLine ? 0.1 : 0.15),
            }}
          />
        ))}
      </View>
    </Widget>
  );
}

const styles = StyleSheet.create({
  percent: { marginTop: 8 },
  bar: { flexDirection: 'row', overflow: 'hidden' },
  thin: { height: 6, borderRadius: 3 },
  thick: { height: 10, borderRadius: 5, marginTop: 10 },
});
