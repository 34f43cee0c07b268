import { Component, type ErrorInfo, type ReactNode } from 'react';
import { logError } from '@/services/crashReporting';

interface ErrorBoundaryProps {
  /** Tells the crash report what failed. */
  name: string;
  /** Drawn in place of the children; `retry` mounts them afresh. */
  fallback?: (retry: () => void) => ReactNode;
  onError?: () => void;
  /** A new value gives failed children another try. */
  resetKey?: unknown;
  children: ReactNode;
}

/** Keeps an error in the drawing of its children from blanking the app, and reports it. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    logError(error, { context: 'error_boundary', boundary: this.props.name, componentStack });
    this.props.onError?.();
  }

  override componentDidUpdate(before: ErrorBoundaryProps, { hasFailed }: { hasFailed: boolean }) {
    if (hasFailed && before.resetKey !== this.props.resetKey) this.retry();
  }

  retry = () => this.setState({ hasFailed: false });

  override render() {
    return this.state.hasFailed ? this.props.fallback?.(this.retry) : this.props.children;
  }
}
