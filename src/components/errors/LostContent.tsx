import { isNetworkFailure, refusalMessage } from '@/services/api/ApiError';
import { useOfflineStatus } from '@/services/networkStatus';
import { ErrorNotice } from './ErrorNotice';
import { OfflineIllustration } from './OfflineIllustration';

interface LostContentProps {
  error?: unknown;
  onRetry: () => void;
}

/** In place of a screen's content that could not be loaded, and is on its way again by itself. */
export function LostContent({ error, onRetry }: LostContentProps) {
  const { isOffline } = useOfflineStatus();
  if (isOffline || isNetworkFailure(error)) {
    return <OfflineIllustration onRetry={onRetry} />;
  }
  const message = refusalMessage(error) ?? 'Please try again later.';
  return <ErrorNotice message={message} onRetry={onRetry} />;
}
