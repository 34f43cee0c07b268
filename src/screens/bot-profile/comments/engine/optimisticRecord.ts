/*
 * Builds the comment row shown before the server has answered, with a temporary id that also
 * serves as its lasting row key. Once the server's record arrives, withVerifiedAuthor can fill in
 * a missing badge on it.
 */
import { useAuthStore } from '@/services/session/authStore';
import { getCachedUserConfig } from '@/services/userConfig/cachedUserConfig';
import { OPTIMISTIC_USER_UUID } from '../commentView';
import type { CommentWire } from '../commentWire';

export interface Viewer {
  id?: string;
  isVerifiedCreator: boolean;
}

const selfUser = { name: 'You' };

/**
 * Shared by comments and replies, so two ids made in the same millisecond still differ.
 */
let counter = 0;

function nextTempId(kind: 'c' | 'r'): string {
  counter += 1;
  return `temp-${kind}-${Date.now().toString(36)}-${counter}`;
}

export const nextTempCommentId = () => nextTempId('c');
export const nextTempReplyId = () => nextTempId('r');

/** The row that stands for the viewer's text until the server has answered. */
export function optimisticRecord(id: string, text: string, viewer: Viewer): CommentWire {
  // The configured profile comes before the signed-in user. A name of blanks only trims to an
  // empty string and falls through to the next source.
  const configured = getCachedUserConfig()?.user;
  const signedIn = useAuthStore.getState().user;
  return {
    id,
    clientKey: id,
    text,
    user: {
      uuid: OPTIMISTIC_USER_UUID,
      user_id: viewer.id,
      name: configured?.name?.trim() || signedIn?.name.trim() || selfUser.name,
      avatar: configured?.avatar?.trim() || signedIn?.photo || null,
      is_verified: viewer.isVerifiedCreator,
    },
    like_count: 0,
    reply_count: 0,
    liked: false,
    created_on: new Date().toISOString(),
    is_report_enabled: false,
  };
}

/** A verified creator keeps the badge when the server's record says nothing of it. */
export function withVerifiedAuthor(record: CommentWire, viewer: Viewer): CommentWire {
  const { user } = record;
  // An explicit false from the server stands; only a missing or non-boolean value is filled in.
  if (!viewer.isVerifiedCreator || !user || typeof user.is_verified === 'boolean') return record;
  return { ...record, user: { ...user, is_verified: true } };
}
