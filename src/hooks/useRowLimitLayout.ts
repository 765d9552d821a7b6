import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { countFittingChips } from './countFittingChips';

/** How many chips of a one-line row fit beside its label; the row lays out all of them and hides the rest. */
export function useRowLimitLayout({
  dataLength,
  offsetPerItem = 0,
}: {
  dataLength: number;
  offsetPerItem?: number;
}) {
  const [rowWidth, setRowWidth] = useState(0);
  const [labelWidth, setLabelWidth] = useState(0);
  const [chipWidths, setChipWidths] = useState<readonly (number | undefined)[]>([]);

  return {
    dataLimit: countFittingChips({ rowWidth, labelWidth, chipWidths, chipCount: dataLength, offsetPerItem }),
    onLayoutWrapper: (event: LayoutChangeEvent) => setRowWidth(event.nativeEvent.layout.width),
    onLayoutLabel: (event: LayoutChangeEvent) => setLabelWidth(event.nativeEvent.layout.width),
    /** A chip counts with the smallest width it was measured with. */
    onLayoutItem: (index: number, event: LayoutChangeEvent) => {
      const { width } = event.nativeEvent.layout;
      setChipWidths((widths) => {
        const known = widths[index];
        if (known && known <= width) return widths;
        const next = [...widths];
        next[index] = width;
        return next;
      });
    },
  };
}
