import { APP_LINKS } from '@/config/links';
import type { ShareContent } from '@/platform/sharing/shareTypes';

const INVITATION = `Come and chat with the characters of Mirelo : ${APP_LINKS.PLAY_STORE}`;

/** What is shared of a bot: its own text, or an invitation to the app. */
export function botShareContent(shareText?: string | null): ShareContent {
  return { message: shareText || INVITATION, url: APP_LINKS.PLAY_STORE, title: 'Share Mirelo' };
}
