import { refusalMessage } from '@/services/api/ApiError';
import { useOfflineStatus } from '@/services/networkStatus';
import { messageOf } from '@/values/messageOf';
import { ErrorNotice } from './ErrorNotice';
import { isNetworkFailure } from './isNetworkFailure';
import { OfflineIllustration } from './OfflineIllustration';

interface LostContentProps {
  error?: unknown;
  onRetry: () => void;
}

/** In place of a screen's content that could not be loaded, and is on its way again by itself. */
export function LostContent({ error, onRetry }: LostContentProps) {
  const { isOffline } = useOfflineStatus();
  if (isOffline || isNetworkFailure(messageOf(error))) {
    return <OfflineIllustration onRetry={onRetry} />;
  }
  return <ErrorNotice message={refusalMessage(error)} onRetry={onRetry} />;
}
