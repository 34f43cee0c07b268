import { Hono } from 'hono';
import type { Bot } from '../bots/bot';
import type { BackendDeps } from '../deps';
import { mediaUrl, originOf } from '../http/caller';
import { ApiError, invalidParameter } from '../http/errors';
import { type FileStore, STORED_FILES_PATH, storedFilePath } from '../storage/fileStore';
import { signedUploadFor } from '../storage/signedUploads';

const EXTENSIONS = ['jpg', 'jpeg', 'png', 'webp', 'gif'];

export function coverRoutes(deps: BackendDeps): Hono {
  // The extension only spares a hopeless upload: the file store goes by the content.
  return new Hono().get('/v1/studio/bot-thumbnail/presigned-url/', deps.requireUser, (c) => {
    const extension = c.req.query('media_extension')?.toLowerCase();
    if (!extension) throw new ApiError(400, 'MISSING_EXTENSION', 'The image has no file type.');
    if (!EXTENSIONS.includes(extension)) {
      throw new ApiError(
        400,
        'INVALID_EXTENSION',
        'A cover must be a JPG, PNG, WEBP or GIF image.',
      );
    }
    c.header('Cache-Control', 'no-store');
    const upload = signedUploadFor(deps, c.get('user').userId, originOf(c));
    return c.json({ ...upload, bot_banner: mediaUrl(originOf(c), storedFilePath(upload.s3_key)) });
  });
}

/** Where the picture of a key is served. Refuses all but the author's own finished uploads. */
export function coverPathOf(files: FileStore, { ownerId }: Bot, key: unknown): string {
  const file = typeof key === 'string' ? files.find(key) : null;
  if (file?.ownerId !== ownerId || file.kind !== 'picture') {
    throw invalidParameter('Please upload the cover again.');
  }
  return storedFilePath(file.key);
}

/** For a story that is gone. Its author may have given the same upload a second use. */
export function removeUnusedCover({ bots, files, users }: BackendDeps, { cover, ownerId }: Bot) {
  if (!cover?.startsWith(`${STORED_FILES_PATH}/`)) return;
  const inUse = [users.byId(ownerId)?.avatar, ...bots.ownedBy(ownerId).map((bot) => bot.cover)];
  if (!inUse.includes(cover)) files.remove(cover.slice(STORED_FILES_PATH.length + 1));
}
