import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import type { TPortfolioTrackerMergedHolding } from './mergeHoldings';

type Rows = readonly TPortfolioTrackerMergedHolding[];

/** The row that shows its wallets. It closes when the table changes, and when the tab is left. */
export function useOpenRow(rows: Rows) {
  const navigation = useNavigation();
  const [open, setOpen] = useState<{ rows: Rows; key: string }>();
  const openKey = open?.rows === rows ? open.key : undefined;

  useEffect(() => navigation.addListener('blur', () => setOpen(undefined)), [navigation]);

  return { openKey, toggle: (key: string) => setOpen(key === openKey ? undefined : { rows, key }) };
}
