import { APP_LINKS } from '@/config/links';
import { logger } from '@/platform/diagnostics/logger';
import { shareOnce } from '@/platform/sharing/shareOnce';

export async function handleSharePlayStore(shareText: string | null | undefined): Promise<void> {
  const url = APP_LINKS.PLAY_STORE;
  const message = shareText ?? `Check out Mirelo on the Play Store: ${url}`;
  try {
    const result = await shareOnce({ message, url, title: 'Share Mirelo' });
    if (!result) return;
    if (result.action === 'dismissedAction') logger.log('Share dismissed');
    else if (result.activityType) logger.log('Shared with activity type:', result.activityType);
    else logger.log('Shared successfully');
  } catch (error) {
    logger.error('Error sharing Play Store URL:', error);
  }
}
