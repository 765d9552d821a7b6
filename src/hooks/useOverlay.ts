import { useEffect, useEffectEvent, type RefObject } from 'react';

import { onCloseRequest } from '@/platform/backButton';

/**
 * The manners of what lies above a screen: the back key closes it. In a browser Escape does too, and the keyboard
 * stays within its frame.
 */
export function useOverlay(onClose: () => void, _frame?: RefObject<unknown>) {
  const close = useEffectEvent(onClose);
  useEffect(() => onCloseRequest(() => close()), []);
}
