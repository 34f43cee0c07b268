import { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import type { BackendDeps } from '../deps';
import { rangedResponse } from '../http/rangedResponse';
import { fileTooLarge, LARGEST_FILE_BYTES, STORED_FILES_PATH } from './fileStore';

const ROOM_FOR_FIELDS_BYTES = 64 * 1024;

/** Stands before every handler of an upload, so that a huge one is not even read. */
export const uploadLimit = bodyLimit({
  maxSize: LARGEST_FILE_BYTES + ROOM_FOR_FIELDS_BYTES,
  onError() {
    throw fileTooLarge();
  },
});

/** Players and image views send no token: the key is the permission. */
export function storedFileRoutes({ files }: Pick<BackendDeps, 'files'>): Hono {
  return new Hono().get(`${STORED_FILES_PATH}/:key`, (c) => {
    const file = files.find(c.req.param('key'));
    const content = file && files.read(file.key);
    if (!file || !content) return c.notFound();
    c.header('Cache-Control', 'private, max-age=31536000, immutable');
    c.header('X-Content-Type-Options', 'nosniff');
    return rangedResponse(c, content, file.contentType);
  });
}
