import { useCloseOnceSignedIn } from '@/hooks/useCloseOnceSignedIn';

import { PriceAlertUnAuth } from './PriceAlertUnAuth';

/** The invitation over the screen on which somebody wanted an alert. */
export default function ModalPriceAlertUnAuth() {
  useCloseOnceSignedIn();
  return <PriceAlertUnAuth />;
}
