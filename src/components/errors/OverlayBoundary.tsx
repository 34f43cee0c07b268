import type { ReactNode } from 'react';
import { showSystemToast } from '@/platform/feedback/systemToast';
import { ErrorBoundary } from './ErrorBoundary';
import { GENERAL_ERROR_MESSAGE } from './ErrorNotice';

interface OverlayBoundaryProps {
  name: string;
  /** Tells the overlay's owner that it is gone. */
  onClose?: () => void;
  /** Changes with every showing, for an overlay that stays mounted in between. */
  resetKey?: unknown;
  children: ReactNode;
}

/** An overlay that fails goes away with a short notice, and leaves the screen under it as it was. */
export function OverlayBoundary({ onClose, ...boundary }: OverlayBoundaryProps) {
  const giveUp = () => {
    showSystemToast(GENERAL_ERROR_MESSAGE);
    onClose?.();
  };
  return <ErrorBoundary {...boundary} onError={giveUp} />;
}
