import { Component, type ErrorInfo, type ReactNode } from 'react';
import { logger } from '@/platform/diagnostics/logger';

interface MarkdownErrorBoundaryProps {
  fallback: ReactNode;
  children: ReactNode;
}

/** Once its children have failed to draw, it shows the fallback for as long as it lives. */
export class MarkdownErrorBoundary extends Component<MarkdownErrorBoundaryProps> {
  override state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    logger.warn('[MarkdownErrorBoundary] markdown render failed', error, componentStack);
  }

  override render() {
    return this.state.hasError ? this.props.fallback : this.props.children;
  }
}
