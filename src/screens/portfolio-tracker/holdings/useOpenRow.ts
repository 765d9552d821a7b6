import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import type { TPortfolioTrackerMergedHolding } from './mergeHoldings';

type Rows = readonly TPortfolioTrackerMergedHolding[];

/** The row that shows its wallets. It closes when the table changes, and when the tab is left. */
export function useOpenRow(rows: Rows) {
  const navigation = useNavigation();
  const [open, setOpen] = useState<{ rows: Rows; key: string; extraHeight: number }>();
  const index = open?.rows === rows ? rows.findIndex(({ coin }) => coin.key === open.key) : -1;

  useEffect(() => navigation.addListener('blur', () => setOpen(undefined)), [navigation]);

  return {
    openRow: open && index >= 0 ? { index, extraHeight: open.extraHeight } : undefined,
    toggle: (key: string) =>
      setOpen(rows[index]?.coin.key === key ? undefined : { rows, key, extraHeight: 0 }),
    setHeight: (extraHeight: number) => setOpen((current) => current && { ...current, extraHeight }),
  };
}
