import { ErrorNotice } from './ErrorNotice';

export function OfflineIllustration({
  message = 'No internet connection. Please check your network settings and try again.',
}: {
  message?: string;
}) {
  return <ErrorNotice title="You're Offline" message={message} />;
}
