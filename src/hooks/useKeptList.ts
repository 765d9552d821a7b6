import type { Loaded } from './loaded';
import { useLoaded } from './useLoaded';

/** A list that comes into the store with the start of the app. Where it didn't, it is asked for here. */
export function useKeptList<Item>(name: string, known: Item[], load: () => Promise<Item[]>): Loaded<Item[]> {
  const missing = useLoaded(known.length ? undefined : name, load);
  return known.length ? { ...missing, data: known } : missing;
}
