import { createContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** How far down the list of a tab stands, for a head above the tabs that makes room for it. */
export const ListPlaceContext = createContext<SharedValue<number> | undefined>(undefined);
