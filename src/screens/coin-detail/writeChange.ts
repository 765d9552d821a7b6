import { groupThousands } from './groupThousands';

/** A change of a price in percent. Since their first days, old coins have risen by millions. */
export const writeChange = (percent: number) =>
  `${percent > 0 ? '+' : ''}${groupThousands(percent.toFixed(2))}%`;
