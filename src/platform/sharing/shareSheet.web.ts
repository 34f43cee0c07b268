import { openOwnShareSheet } from './ownShareSheet';
import type { OpenShareSheet } from './shareTypes';

export const openShareSheet: OpenShareSheet = async ({ message, url, title }) => {
  // Many messages end in their link, which would then stand there twice.
  const link = url && !message.includes(url) ? url : undefined;
  const openOwn = () =>
    openOwnShareSheet({ title, text: [message, link].filter(Boolean).join('\n') });
  if (!navigator.share) return openOwn();

  try {
    await navigator.share({ title, text: message, url: link });
    return { action: 'sharedAction' };
  } catch (error) {
    const name = error instanceof DOMException ? error.name : undefined;
    if (name === 'AbortError') return { action: 'dismissedAction' };
    // The press is too long ago, or the page may not share.
    if (name === 'NotAllowedError') return openOwn();
    throw error;
  }
};
