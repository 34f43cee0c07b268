/*
 * Serves a stored file under its key with its recorded content type, and answers not found when
 * either the record or its content is missing.
 */
import { Hono } from 'hono';
import type { BackendDeps } from '../deps';
import { rangedResponse } from '../http/rangedResponse';
import { STORED_FILES_PATH } from './fileStore';

/** Players and image views send no token: the key is the permission. */
export function storedFileRoutes({ files }: Pick<BackendDeps, 'files'>): Hono {
  return new Hono().get(`${STORED_FILES_PATH}/:key`, (c) => {
    const file = files.find(c.req.param('key'));
    const content = file && files.read(file.key);
    if (!file || !content) return c.notFound();
    // Browsers may reuse a copy for a year without asking again, so changed content needs a new
    // key.
    c.header('Cache-Control', 'private, max-age=31536000, immutable');
    c.header('X-Content-Type-Options', 'nosniff');
    return rangedResponse(c, content, file.contentType);
  });
}
