import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { FilterScreen } from '@/components/filters/FilterScreen';
import { sanitizeDecimalValue } from '@/components/filters/typedValues';
import { TabNavigatorHeight } from '@/components/layout/TabNavigatorHeight';
import { PERIODS, type EnumPriceChangePeriods } from '@/core/enums';
import { initialFilter, type TCoinsListFilter } from '@/core/store';

import { PeriodButtons } from './PeriodButtons';
import { PeriodInputs } from './PeriodInputs';

type PriceChange = TCoinsListFilter['priceChange'];

export interface PriceChangeFilterParams {
  title: string;
  value: PriceChange;
  /** Called after every change. */
  onSubmit: (value: PriceChange) => void;
}

/** Bounds in percent for the price change over each chosen period. */
export function PriceChangeFilter({ route: { params } }: { route: { params: PriceChangeFilterParams } }) {
  const [value, setValue] = useState(params.value);
  const { periods, priceChangePeriods: chosen } = value;

  const change = (next: PriceChange) => {
    setValue(next);
    params.onSubmit(next);
  };

  const setBounds = (period: EnumPriceChangePeriods, bounds: { from?: string; to?: string }) => ({
    ...periods,
    [period]: { ...periods[period], ...bounds },
  });

  const toggle = (period: EnumPriceChangePeriods) =>
    change(
      chosen.includes(period)
        ? {
            periods: setBounds(period, { from: '', to: '' }),
            priceChangePeriods: chosen.filter((other) => other !== period),
          }
        : { periods, priceChangePeriods: [...chosen, period] },
    );

  return (
    <FilterScreen title={params.title} onReset={() => change(initialFilter.priceChange)}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.column}>
        <PeriodButtons selectedPeriods={chosen} onPeriodSelection={toggle} />
        {PERIODS.filter((period) => chosen.includes(period)).map((period) => (
          <PeriodInputs
            key={period}
            row={periods[period]}
            onChangeText={(end, text) =>
              change({ ...value, periods: setBounds(period, { [end]: sanitizeDecimalValue(text) }) })
            }
          />
        ))}
        <TabNavigatorHeight />
      </ScrollView>
    </FilterScreen>
  );
}

const styles = StyleSheet.create({ column: { paddingTop: 16, gap: 20 } });
