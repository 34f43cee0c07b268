/*
 * Shares a published story and logs how that ended. Failures are caught and logged here, so the
 * promise does not reject and callers may leave it unawaited.
 */
import { sharedChatLink } from '@/config/linkPrefixes';
import { logger } from '@/platform/diagnostics/logger';
import { shareOnce } from '@/platform/sharing/shareOnce';
import type { ShareContent } from '@/platform/sharing/shareTypes';

interface PublishedStory {
  slug: string;
  name: string;
  shareText?: string;
}

const log = logger.withPrefix('StudioPublishSuccess');

export async function sharePublishedStory(story: PublishedStory): Promise<void> {
  const { slug } = story;
  try {
    const result = await shareOnce({ title: 'Share on Mirelo', ...shareContentOf(story) });
    // An empty result is neither a share nor a dismissal and goes unlogged.
    if (result?.action === 'sharedAction') {
      log.info('Published story shared', { slug, activityType: result.activityType });
    } else if (result) {
      log.info('Published story share dismissed', { slug });
    }
  } catch (error) {
    log.error('Error sharing published story', error);
  }
}

/** The server's text holds its own link. */
function shareContentOf({ slug, name, shareText }: PublishedStory): ShareContent {
  // Text made of spaces trims to an empty string, which is falsy, and so falls through to the
  // message built from name and link.
  const serverText = shareText?.trim();
  if (serverText) return { message: serverText };
  const url = sharedChatLink(slug);
  return { message: `Chat with ${name || 'this story'} on Mirelo: ${url}`, url };
}
