import { Suspense, type ReactNode } from 'react';

import { useAskAgain } from '@/hooks/useAskAgain';
import { useCalm } from '@/hooks/useCalm';

import { ErrorBoundary } from './ErrorBoundary';

interface DrawnLaterProps {
  /** Until then, in the same room. */
  before: ReactNode;
  /** Their code may come as late as they are drawn. */
  children: ReactNode;
}

/** What the first view does without, such as things that move by themselves: it comes when nothing else is going on. */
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
