import { useState } from 'react';

import { Input } from '@/components/controls/Input';
import { readKeypad } from '@/core/format';
import { useOnLeave } from '@/hooks/useOnLeave';
import { useLocale } from '@/i18n';
import { TypographyTypes } from '@/theme';

import type { CommonFilterScreens } from './commonFilterScreens';
import { FilterFormScreen } from './FilterScreen';
import { getStopOfValue, readSingleValue } from './singleRange';
import { StopSlider } from './StopSlider';
import { getLimitedInputValue } from './typedValues';

interface FilterSingleRangeProps {
  route: { params: CommonFilterScreens['COMMON_FILTER__SINGLE_RANGE'] };
}

/** One number with typical values to pick from. It is reported once, when the screen is left. */
export function FilterSingleRange({ route: { params } }: FilterSingleRangeProps) {
  const { title, data } = params;
  const { input, marks, isHighInfinity, onSubmit } = data;
  const { t } = useLocale();
  const lastStop = marks.length - 1;

  const opened = Number(input.value) || undefined;
  const [text, setText] = useState(opened === undefined ? '' : String(opened));
  const [stop, setStop] = useState(
    input.value === undefined ? lastStop : (getStopOfValue(marks, opened) ?? 0),
  );

  const type = (typed: string) => {
    const next = readKeypad(typed).replaceAll(' ', '');
    const value = readSingleValue(next);
    if (value === undefined) return;
    setText(next);
    setStop(getStopOfValue(marks, value) ?? 0);
  };

  const move = ([next = 0]: number[]) => {
    setStop(next);
    setText(isHighInfinity && next === lastStop ? '' : String(marks[next]?.value ?? ''));
  };

  const limited = (value: number) =>
    value && getLimitedInputValue(value, data.minValue || undefined, data.maxValue || undefined);
  useOnLeave(() => onSubmit(limited(Number(text)) || undefined));

  return (
    <FilterFormScreen title={title} onReset={() => type('')}>
      <Input
        label={t('from')}
        labelType={TypographyTypes.REGULAR15}
        value={text}
        placeholder={input.placeholder}
        keyboardType={input.isDecimal ? 'decimal-pad' : 'number-pad'}
        onChangeText={type}
        onBlur={() => text && type(String(limited(Number(text))))}
        rightRender={input.rightElement}
      />
      <StopSlider
        stopLabels={marks.map(({ label }) => label)}
        thumbs={[{ label: t('from'), stop }]}
        onMove={move}
      />
    </FilterFormScreen>
  );
}
