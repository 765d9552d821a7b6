import { createContext, useContext } from 'react';
import { makeMutable, type SharedValue } from 'react-native-reanimated';

/** The position that stands for a cursor that nobody holds. */
export const NOT_HELD = -1;

/** What the controls around a chart know of it. */
type ChartState = {
  /** The first and the last value drawn; two points make no change yet. */
  change?: { from: number; to: number };
  /** The point under the finger. */
  heldPoint: SharedValue<number>;
};

export const ChartStateContext = createContext<ChartState>({ heldPoint: makeMutable(NOT_HELD) });

export const useChartState = () => useContext(ChartStateContext);
