/*
 * Draws `ErrorNotice` under the offline title, with advice on the network unless the caller brings
 * a message.
 */
import { ErrorNotice } from './ErrorNotice';

export function OfflineIllustration({
  message = 'No internet connection. Please check your network settings and try again.',
  onRetry,
}: {
  message?: string;
  onRetry?: () => void;
}) {
  return <ErrorNotice title="You're Offline" message={message} onRetry={onRetry} />;
}
