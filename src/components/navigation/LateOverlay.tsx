import { Suspense, type ReactNode } from 'react';

import { ErrorBoundary } from '@/components/layout/ErrorBoundary';
import { useLocaleGlobal, useWords } from '@/i18n';
import { showAlert } from '@/platform/alert';

import { MissingCode } from './lazyScreen';

/** Surrounds what opens over a screen. When that fails it says so and closes, and the screen below stays. */
export function LateOverlay({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  const { t } = useLocaleGlobal({ screen: 'ERROR_SCREEN' });
  const words = useWords();

  const giveUp = (error: Error) => {
    onClose();
    showAlert(words.error, error instanceof MissingCode ? words.partIsMissing : t('something_went_wrong'));
  };
  return (
    <ErrorBoundary onError={giveUp}>
      <Suspense>{children}</Suspense>
    </ErrorBoundary>
  );
}
