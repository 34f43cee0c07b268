import type { onUncaughtError as onPhones } from './uncaughtErrors';

export const onUncaughtError: typeof onPhones = (listener) => {
  // The browser's own notices, such as that of a resize loop, come without an error.
  const report = ({ error }: ErrorEvent) => {
    if (error) listener(error);
  };
  window.addEventListener('error', report);
  return () => window.removeEventListener('error', report);
};
