import { useOnReturn } from './useOnReturn';

/** Repeats a load that failed when the connection returns, when its screen is shown again and when the app is. */
export function useAskAgain(isFailed: boolean, load: () => unknown) {
  useOnReturn(() => isFailed && load());
}
