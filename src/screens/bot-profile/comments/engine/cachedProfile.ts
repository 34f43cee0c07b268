/*
 * Keeps the comments block of a cached bot profile in step with comments created and removed in
 * the thread. Creating and forgetting both edit the block's items and the count in its label. They
 * go through editCommentsBlock, which does nothing unless an available profile with a comments
 * block is cached.
 */
import {
  type AvailableBotProfileWire,
  type BotProfileWire,
  isAvailableBotProfile,
} from '@/screens/bot-profile/data/botProfileWire';
import { botKeys } from '@/services/bots/botKeys';
import { queryClient } from '@/services/queryClient';
import type { CommentWire } from '../commentWire';

// The profile's first comments seed the thread whenever the cache has dropped it.

type CommentsBlock = NonNullable<AvailableBotProfileWire['comments']>;

export function recordCreatedProfileComment(slug: string, created: CommentWire): void {
  editCommentsBlock(slug, (block) => {
    if (block.items.some(({ id }) => id === created.id)) return block;
    // The block keeps its length: of 3 items the last gives way to the new one. An empty block
    // takes it in as its first.
    const items = [created, ...block.items].slice(0, Math.max(block.items.length, 1));
    return { ...block, items, label: block.label && incrementCommentLabel(block.label) };
  });
}

/**
 * The count goes down even when the comment was not among the items held.
 */
export function forgetProfileComment(slug: string, commentId: string): void {
  editCommentsBlock(slug, (block) => ({
    ...block,
    items: block.items.filter(({ id }) => id !== commentId),
    label: block.label && incrementCommentLabel(block.label, -1),
  }));
}

/** Changes the count at the end of a label such as "Comments (1,999)". */
export function incrementCommentLabel(label: string, by: 1 | -1 = 1): string {
  return label.replace(/\(([\d,]+)\)(\s*)$/, (ending, written: string, blanks: string) => {
    const count = Number.parseInt(written.replaceAll(',', ''), 10);
    // Covers numbers too large for exact arithmetic, and brackets with commas alone, which parse
    // to NaN.
    if (!Number.isSafeInteger(count)) return ending;
    const digits = String(Math.max(0, count + by));
    return `(${written.includes(',') ? digits.replace(/\B(?=(\d{3})+$)/g, ',') : digits})${blanks}`;
  });
}

function editCommentsBlock(slug: string, edit: (block: CommentsBlock) => CommentsBlock): void {
  const queryKey = botKeys.profile(slug);
  const profile = queryClient.getQueryData<BotProfileWire>(queryKey);
  if (!profile || !isAvailableBotProfile(profile) || !profile.comments) return;
  // A fetch already running could otherwise write data from before this edit over it.
  void queryClient.cancelQueries({ queryKey, exact: true });
  queryClient.setQueryData(queryKey, { ...profile, comments: edit(profile.comments) });
}
