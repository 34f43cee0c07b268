import { truncate } from '@/components/dialogs/confirmationCopy';
import { SELF_UUID } from '@/services/creator/creatorKeys';
import type { CommentWire, ReplyWire } from './commentWire';

export interface ReplyView {
  id: string;
  /** On rows that the viewer made here: the temporary id that they began with. */
  clientKey?: string;
  name: string;
  createdOn: string;
  body: string;
  likes: number;
  liked: boolean;
  /** Empty when there is none. */
  avatar: string;
  isOwner: boolean;
  canReport: boolean;
  isVerified: boolean;
  userUuid?: string;
}

export interface CommentView extends ReplyView {
  replyCount?: number;
  replies?: ReplyView[];
}

/** Tells a comment from all others, also of its author. */
export const commentTitle = ({ name, body }: ReplyView): string => `${name}: ${truncate(body, 30)}`;

/** The author's uuid on a row that the server has not confirmed. */
export const OPTIMISTIC_USER_UUID = 'self';

export function mapWireToReply(wire: ReplyWire, viewerId?: string): ReplyView {
  const { user } = wire;
  return {
    id: wire.id,
    clientKey: wire.clientKey,
    name: user?.name.trim() || 'Unknown',
    createdOn: wire.created_on,
    body: wire.text,
    likes: wire.like_count,
    liked: wire.liked,
    avatar: user?.avatar?.trim() ?? '',
    isOwner: viewerId !== undefined && user?.user_id?.toString() === viewerId,
    canReport: wire.is_report_enabled ?? false,
    isVerified: user?.is_verified ?? false,
    userUuid: user?.uuid?.trim() || undefined,
  };
}

export function mapWireToComment(wire: CommentWire, viewerId?: string): CommentView {
  return {
    ...mapWireToReply(wire, viewerId),
    replyCount: wire.reply_count,
    replies: wire.replies?.map((reply) => mapWireToReply(reply, viewerId)),
  };
}

interface Identified {
  id: string;
  clientKey?: string;
}

/** Stays the same when the server's record takes the place of the viewer's. */
export const commentRowKey = ({ id, clientKey }: Identified) => clientKey ?? id;

/** A row goes on answering to the temporary id that it had. */
export const answersTo = (row: Identified, id: string) => row.id === id || row.clientKey === id;

/** What opens the author's creator profile, if anything does. */
export function resolveCommentAuthorUuid({ isOwner, userUuid }: ReplyView): string | undefined {
  if (isOwner) return SELF_UUID;
  const uuid = userUuid?.trim();
  return uuid && uuid !== OPTIMISTIC_USER_UUID ? uuid : undefined;
}

/** An age such as "5min" or "3w". Empty for what is no time. */
export function formatCompactRelativeTime(time: string, now = Date.now()): string {
  const { minutes, hours, days } = ageOf(Date.parse(time), now);
  if (Number.isNaN(minutes)) return '';
  if (minutes < 1) return 'now';
  if (minutes < 60) return `${minutes}min`;
  if (hours < 24) return `${hours}hr`;
  if (days < 7) return `${days}day`;
  if (days < 30) return `${Math.floor(days / 7)}w`;
  return days < 365 ? `${Math.floor(days / 30)}mo` : `${Math.floor(days / 365)}y`;
}

function ageOf(time: number, now: number) {
  const minutes = Math.floor((now - time) / 60_000);
  const hours = Math.floor(minutes / 60);
  return { minutes, hours, days: Math.floor(hours / 24) };
}
