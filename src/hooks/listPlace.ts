import { createContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** How far the list of a tab is scrolled, for a head above the tabs that folds away meanwhile. */
export const ListPlaceContext = createContext<SharedValue<number> | undefined>(undefined);
