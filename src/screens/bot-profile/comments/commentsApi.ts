/*
 * Sends the requests of a comment thread and has their answers validated. Each exported function
 * builds its path from the slug, and from the comment id where one row is meant, then hands it
 * with a response schema to one shared request function. The thread's path ends in a slash, and
 * the parts appended to it rely on that.
 */
import { API_ENDPOINTS, botPath, pathSegment } from '@/services/api/endpoints';
import { createValidatedRequest } from '@/services/api/validatedRequest';
import {
  createResponseSchema,
  deleteResponseSchema,
  feedResponseSchema,
  likeResponseSchema,
  repliesResponseSchema,
  reportResponseSchema,
} from './commentWire';

export interface CommentDraft {
  text: string;
  /** Makes it a reply. */
  parentId?: string;
}

/**
 * Shared by comments and replies, so page 2 starts at the eleventh row of either.
 */
export const PAGE_SIZE = 10;

const commentApiRequest = createValidatedRequest({ logPrefix: 'CommentsAPI' });

const threadPath = (slug: string) => botPath(API_ENDPOINTS.BOT_COMMENTS, slug);
/** A reply is addressed as a comment is. */
const commentPath = (slug: string, id: string) => `${threadPath(slug)}${pathSegment(id)}/`;

export async function fetchCommentsPage(slug: string, page: number, signal?: AbortSignal) {
  return commentApiRequest(threadPath(slug), {
    query: { page, page_size: PAGE_SIZE },
    responseSchema: feedResponseSchema,
    signal,
  });
}

export async function fetchRepliesPage(
  slug: string,
  commentId: string,
  page: number,
  signal?: AbortSignal,
) {
  return commentApiRequest(`${commentPath(slug, commentId)}replies/`, {
    query: { page, page_size: PAGE_SIZE },
    responseSchema: repliesResponseSchema,
    signal,
  });
}

export async function createComment(slug: string, { text, parentId }: CommentDraft) {
  // An empty parentId counts as none: the body is then just the text, and a comment is created
  // rather than a reply.
  const { comment } = await commentApiRequest(threadPath(slug), {
    method: 'POST',
    body: parentId ? { text, parent_id: parentId } : { text },
    responseSchema: createResponseSchema,
  });
  // The message that comes with the record is dropped.
  return comment;
}

/** The server toggles: the same request takes a like back. */
export async function likeComment(slug: string, commentId: string) {
  return commentApiRequest(`${commentPath(slug, commentId)}like/`, {
    method: 'POST',
    responseSchema: likeResponseSchema,
  });
}

export async function deleteComment(slug: string, commentId: string) {
  return commentApiRequest(commentPath(slug, commentId), {
    method: 'DELETE',
    responseSchema: deleteResponseSchema,
  });
}

export async function reportComment(slug: string, commentId: string, reportText: string) {
  return commentApiRequest(`${commentPath(slug, commentId)}report/`, {
    method: 'POST',
    body: { report_text: reportText },
    responseSchema: reportResponseSchema,
  });
}
