import type { RefObject } from 'react';

import { useCloseRequest } from './useCloseRequest';

/**
 * What every overlay above a screen does: the back key closes it. In a browser Escape does too, and the keyboard focus
 * stays inside.
 */
export function useOverlay(onClose: () => void, _frame: RefObject<unknown>) {
  useCloseRequest(onClose);
}
