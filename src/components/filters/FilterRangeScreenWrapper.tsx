import { createContext, useState, type ReactNode } from 'react';

import { FilterFormScreen } from './FilterScreen';

/** How often the ranges of the screen were reset; each of them empties itself when the number changes. */
export const FilterRangeScreenWrapperContext = createContext(0);

/** The frame of one or more ranges that share a reset. */
export function FilterRangeScreenWrapper({ title, children }: { title: string; children: ReactNode }) {
  const [resetCounter, setResetCounter] = useState(0);
  return (
    <FilterRangeScreenWrapperContext value={resetCounter}>
      <FilterFormScreen title={title} onReset={() => setResetCounter(resetCounter + 1)}>
        {children}
      </FilterFormScreen>
    </FilterRangeScreenWrapperContext>
  );
}
