import { useEffect, useEffectEvent } from 'react';

import { onCloseRequest } from '@/platform/backButton';

/** For what lies above a screen: while it is open, the back key closes it. In a browser Escape does too. */
export function useCloseRequest(onClose: () => void, isOpen = true) {
  const close = useEffectEvent(onClose);
  useEffect(() => (isOpen ? onCloseRequest(() => close()) : undefined), [isOpen]);
}
