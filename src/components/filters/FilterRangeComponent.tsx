import { StyleSheet, View } from 'react-native';

import { Input } from '@/components/controls/Input';
import { formatAsUSD } from '@/core/format';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useTextScale } from '@/theme';

import { ClearButton } from './ClearButton';
import type { FilterRangeProps } from './commonFilterScreens';
import { getCurrentValueAsString } from './numberTexts';
import { readRangeEnd } from './rangeEnd';
import { getMarks, getRangeOfStops, getRangeValue } from './rangeStops';
import { StopSlider } from './StopSlider';
import { useRangeEnds, type RangeEnd } from './useRangeEnds';

const ENDS: RangeEnd[] = ['from', 'to'];

/** Two fields and a slider for the ends of a range. Each change is reported at once. */
export function FilterRangeComponent(props: FilterRangeProps) {
  const { title, max, isDecimal, isHideRangeSlider } = props;
  const { t } = useLocale();
  const { texts, range, setRange, type, clear, settle } = useRangeEnds(props);

  const placeholders = writePlaceholders(props);
  // Where a placeholder doesn't fit beside the other field, each field takes a whole line.
  const letters = Math.max(...ENDS.map((end) => placeholders[end]?.length ?? 0));
  const minWidth = letters * LETTER_WIDTH * useTextScale() + FRAME;
  const labelOf = (end: RangeEnd) => (title ? `${title}, ${t(end)}` : t(end));

  const renderField = (end: RangeEnd) => {
    const text = isDecimal ? texts[end] : getCurrentValueAsString(readRangeEnd(texts[end]), max);
    return (
      <Input
        key={end}
        label={t(end)}
        labelType={TypographyTypes.REGULAR15}
        aria-label={labelOf(end)}
        value={text}
        placeholder={placeholders[end]}
        keyboardType={isDecimal ? 'decimal-pad' : 'number-pad'}
        onChangeText={(typed) => type(end, typed)}
        onBlur={() => settle(end)}
        rightRender={() => (text ? <ClearButton onClear={() => clear(end)} /> : null)}
        containerStyle={[styles.field, { minWidth }]}
        viewStyle={styles.frame}
      />
    );
  };

  const renderSlider = () => {
    const marks = getMarks({ ...props, marksProps: props.marks, maxValue: max ?? 0 });
    const { preSymbol = '', postSymbol = '' } = props.marksOptions ?? {};
    const labels = marks.map(({ label }) => preSymbol + label + postSymbol);
    const openStops = { from: 0, to: marks.length - 1 };

    return (
      <StopSlider
        stopLabels={labels}
        thumbs={ENDS.map((end) => ({
          label: labelOf(end),
          stop: getRangeValue(end, marks, range[end]) ?? openStops[end],
        }))}
        onMove={([low = 0, high = 0]) => setRange(getRangeOfStops(marks, [low, high]))}
      />
    );
  };

  return (
    <View style={styles.range}>
      {title ? (
        <Typography type={TypographyTypes.SEMIBOLD16} tone="main">
          {title}
        </Typography>
      ) : null}
      <View style={styles.fields}>{ENDS.map(renderField)}</View>
      {!isHideRangeSlider && renderSlider()}
    </View>
  );
}

/** The bounds; one that the service has not told yet leaves its field empty. */
function writePlaceholders({ min, max, percentType, inputPreSymbol }: FilterRangeProps) {
  if (percentType) return { from: '0%', to: '100%' };
  const write = (bound: number | undefined) =>
    bound === undefined ? undefined : formatAsUSD(bound, inputPreSymbol);
  return { from: write(min), to: write(max) };
}

const styles = StyleSheet.create({
  range: { gap: 20 },
  fields: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  field: { flex: 1, maxWidth: '100%' },
  frame: { paddingHorizontal: 12 },
});

/** The widths of a digit in a field, and of the frame around the digits. */
const LETTER_WIDTH = 9;
const FRAME = 26;
