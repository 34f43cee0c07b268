import { Hono } from 'hono';
import type { BackendDeps } from '../deps';
import { mediaUrl, originOf } from '../http/caller';
import { invalidParameter } from '../http/errors';
import { type FileStore, storedFilePath } from '../storage/fileStore';
import { signedUploadFor } from '../storage/signedUploads';

export const PRESET_AVATARS = Array.from({ length: 8 }, (_, index) => ({
  key: `presets/avatar-${index + 1}`,
  path: `/media/avatars/avatar-${index + 1}.webp`,
}));

export function avatarRoutes(deps: Pick<BackendDeps, 'database' | 'files' | 'requireUser'>): Hono {
  // The name and extension that the app suggests count for nothing: the content tells the type.
  return new Hono().get('/v1/users/avatar/upload-url/', deps.requireUser, (c) => {
    const upload = signedUploadFor(deps, c.get('user').userId, originOf(c));
    c.header('Cache-Control', 'no-store');
    return c.json({ ...upload, avatar: mediaUrl(originOf(c), storedFilePath(upload.s3_key)) });
  });
}

/** Where the picture of a key is served. Refuses all but presets and the user's own uploads. */
export function avatarPathOf(files: FileStore, userId: number, key: string): string {
  const preset = PRESET_AVATARS.find((avatar) => avatar.key === key);
  if (preset) return preset.path;
  const file = files.find(key);
  if (file?.ownerId !== userId || file.kind !== 'picture') {
    throw invalidParameter('Please choose an offered avatar or upload a picture.');
  }
  return storedFilePath(key);
}
