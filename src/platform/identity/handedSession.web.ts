import { parseRecord } from '@/values/records';
import { trimmedText } from '@/values/text';
import type { HandedSession } from './handedSession';

/** The page with the code leaves it in the tab. In an address, a link could sign anybody in. */
const KEY = 'handed-session';

export function takeHandedSession(): HandedSession | null {
  const handed = parseRecord(sessionStorage.getItem(KEY) ?? '');
  sessionStorage.removeItem(KEY);
  const [uid, customToken] = [trimmedText(handed?.uid), trimmedText(handed?.custom_token)];
  return uid && customToken ? { uid, customToken } : null;
}
