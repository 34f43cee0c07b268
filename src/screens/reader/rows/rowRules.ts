/*
 * Holds the rules by which the list, its rows and the footer settle a row's kind, its speaker and
 * the texts of labels, free of rendering.
 */
import type { ChatMessage } from '@/services/chat/chatMessage';
import { palette } from '@/theme/palette';
import type { Actors } from '../novelPage';

export function rowKindOf({ isSystem, isFooter, isScene }: ChatMessage) {
  // The order decides when several flags are set: system wins over footer, and footer over scene.
  if (isSystem) return 'system';
  if (isFooter) return 'footer';
  return isScene ? 'scene' : 'bubble';
}

/** Whether a bubble's neighbour is of the same speaker. Unlike in a chat, time parts no group. */
export function speaksWith(row: ChatMessage, other: ChatMessage | undefined): boolean {
  if (!other || rowKindOf(other) !== 'bubble') return false;
  return other.fromBot === row.fromBot && other.actorId === row.actorId;
}

interface Cast {
  actors: Actors;
  storyTitle: string;
  creatorName: string;
}

export function speakerOf({ actorId, fromBot }: ChatMessage, cast: Cast) {
  const actor = cast.actors[String(actorId)];
  // An empty actor name is kept, but an empty colour falls back to the default.
  return {
    name: actor?.name ?? (fromBot ? cast.storyTitle : cast.creatorName),
    color: actor?.text_colour || (fromBot ? palette.primary[400] : palette.info[400]),
  };
}

/** Stays in thousands, also beyond a million. */
export function viewsText(count: number | undefined): string {
  if (count === undefined) return '';
  // 12345 is rounded to 123 hundreds and gives "12.3K".
  return count < 1000 ? String(count) : `${Math.round(count / 100) / 10}K`;
}

export function getReadScreenCtaLabel(name = ''): string {
  const [beforeColon = ''] = name.split(':');
  const [firstWord] = name.split(' ');
  return `Chat with ${beforeColon.trim() || firstWord || 'this bot'}`;
}
