import { useEffect, useEffectEvent, useState } from 'react';
import { flushSync } from 'react-dom';

import { takeTurn } from './takeTurn';

/** Takes in further rows between two frames, so that a fast-moving list loses none; other rows at once. */
export function useRowsInTurn<Row>(rows: readonly Row[]) {
  const [taken, setTaken] = useState(rows);
  const isContinued = taken.length > 0 && rows.length > taken.length && rows[0] === taken[0];
  if (!isContinued && taken !== rows) setTaken(rows);

  const takeLatest = useEffectEvent(() => flushSync(() => setTaken(rows)));
  useEffect(() => {
    if (!isContinued) return;
    takeTurn(() => {
      takeLatest();
      return 2;
    });
  }, [isContinued]);

  return isContinued ? taken : rows;
}
