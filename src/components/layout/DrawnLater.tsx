import { Suspense, type ReactNode } from 'react';

import { useAskAgain } from '@/hooks/useAskAgain';
import { useCalm } from '@/hooks/useCalm';

import { ErrorBoundary } from './ErrorBoundary';

interface DrawnLaterProps {
  /** Shown until then, in the same room. */
  before: ReactNode;
  /** They may be components that are loaded lazily. */
  children: ReactNode;
}

/** For what a screen can do without at first, such as animations: it is drawn when the app is idle. */
export function DrawnLater({ before, children }: DrawnLaterProps) {
  const isCalm = useCalm();
  if (!isCalm) return before;
  return (
    <ErrorBoundary face={(_, retry) => <Missing onRetry={retry}>{before}</Missing>}>
      <Suspense fallback={before}>{children}</Suspense>
    </ErrorBoundary>
  );
}

function Missing({ onRetry, children }: { onRetry: () => void; children: ReactNode }) {
  useAskAgain(true, onRetry);
  return children;
}
