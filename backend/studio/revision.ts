import { createHash } from 'node:crypto';
import { ApiError } from '../http/errors';
import type { Story } from './storyStore';

/** Names what an author has written: the same texts and choices have the same revision. */
export function revisionOf({ bot, ...notes }: Story): string {
  const { name, opening, tagline, tags, cover } = bot;
  const written = JSON.stringify([name, opening, tagline, tags[0], cover, notes]);
  return createHash('sha256').update(written).digest('base64url').slice(0, 16);
}

/**
 * A save replaces all texts of its step. So it may name the revision that it is based on, and is
 * refused when something newer has been saved since, by another tab or on another device.
 */
export function assertNewest(story: Story, basedOn: unknown): void {
  if (basedOn == null || basedOn === revisionOf(story)) return;
  throw new ApiError(409, 'OUTDATED_DRAFT', 'This story has been changed elsewhere. Try again.');
}
