/*
 * Gives the page a share action that drops rapid repeats and sends the text with the chat's link;
 * the outcome goes to the log, and an error is not thrown on to the caller.
 */
import { useRef } from 'react';
import { sharedChatLink } from '@/config/linkPrefixes';
import { logger } from '@/platform/diagnostics/logger';
import { shareOnce } from '@/platform/sharing/shareOnce';

const BURST_MS = 300;

/** Of a burst of presses only the first shares. Without a text there is no action. */
export function useProfileShare(message: string | undefined, slug: string) {
  // Infinitely long ago, so the first press is not taken for a repeat.
  const pressedAtRef = useRef(Number.NEGATIVE_INFINITY);
  if (!message) return undefined;

  return () => {
    const now = Date.now();
    // The absolute value lets a press through when the clock was set back by 300 ms or more.
    const isRepeat = Math.abs(now - pressedAtRef.current) < BURST_MS;
    // Ignored presses count too: of presses at 0, 200 and 400 ms only the first shares, since 400
    // is measured from 200.
    pressedAtRef.current = now;
    if (!isRepeat) void shareProfile(message, slug);
  };
}

async function shareProfile(message: string, slug: string): Promise<void> {
  try {
    const result = await shareOnce({
      message,
      url: sharedChatLink(slug),
      title: 'Share on Mirelo',
    });
    if (result?.action === 'sharedAction') {
      logger.info('Bot profile shared', { slug, activityType: result.activityType });
    } else if (result) {
      logger.info('Bot profile share dismissed', { slug });
    }
  } catch (error) {
    logger.error('Error sharing bot profile:', error);
  }
}
