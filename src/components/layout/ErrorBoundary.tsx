import { Component, type ReactNode } from 'react';

import { MissingCode } from '@/components/navigation/lazyScreen';
import { recordError } from '@/platform/crashReports';

interface ErrorBoundaryProps {
  /** Stands in for what failed; `retry` draws that anew. */
  face?: (error: Error, retry: () => void) => ReactNode;
  onError?: (error: Error) => void;
  children: ReactNode;
}

/** Keeps a failure while drawing to the part that it surrounds. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { error?: Error }> {
  override state: { error?: Error } = {};

  static getDerivedStateFromError(error: Error) {
    return { error };
  }

  override componentDidCatch(error: Error) {
    if (error instanceof MissingCode) error.forget();
    else recordError(error).catch(() => {});
    this.props.onError?.(error);
  }

  override render() {
    const { face, children } = this.props;
    const { error } = this.state;
    return error ? face?.(error, () => this.setState({ error: undefined })) : children;
  }
}
