import { randomBytes } from 'node:crypto';
import { ApiError } from '../http/errors';
import { contentTypeOf, type FileKind } from './contentType';
import type { Database } from './database';
import { pictureSizeOf } from './pictureSize';

export interface StoredFile {
  key: string;
  ownerId: number;
  kind: FileKind;
  /** Of the real content, whatever the sender called it. */
  contentType: string;
  size: number;
}

/** What users upload: avatars, covers, voice messages. Whoever knows a key can fetch its file. */
export interface FileStore {
  /** Refuses, with an `ApiError`, what is too large or not of this kind. */
  save(ownerId: number, kind: FileKind, content: Uint8Array): StoredFile;
  /** A key for an upload that is still to come; nothing is found under it until `fill`. */
  reserve(ownerId: number, kind: FileKind): string;
  /** Refuses like `save`, and a key that was not reserved or has its file already. */
  fill(key: string, content: Uint8Array): StoredFile;
  /** Compare the owner before taking a key that a caller names. */
  find(key: string): StoredFile | null;
  read(key: string): Buffer | null;
  remove(key: string): void;
  removeAllOf(ownerId: number, kind: FileKind): void;
}

export const LARGEST_FILE_BYTES = 10 * 1024 * 1024;
const MOST_PIXELS_A_SIDE = 4096;
export const STORED_FILES_PATH = '/media/files';

/** Where the file is served; `mediaUrl` makes an address of it. */
export const storedFilePath = (key: string) => `${STORED_FILES_PATH}/${key}`;

export const fileTooLarge = () =>
  new ApiError(
    413,
    'FILE_TOO_LARGE',
    `A file can have ${LARGEST_FILE_BYTES / 2 ** 20} MB at most.`,
  );

const notOfKind = (kind: FileKind) => new ApiError(415, 'INVALID_FILE', `This file is no ${kind}.`);

function assertDrawable(contentType: string, content: Uint8Array): void {
  const size = pictureSizeOf(contentType, content);
  if (!size) throw notOfKind('picture');
  if (Math.max(size.width, size.height) <= MOST_PIXELS_A_SIDE) return;
  const message = `A picture can have ${MOST_PIXELS_A_SIDE} pixels a side at most.`;
  throw new ApiError(413, 'PICTURE_TOO_LARGE', message);
}

export function createFileStore(database: Database): FileStore {
  database.exec(`
    CREATE TABLE IF NOT EXISTS files (
      key TEXT PRIMARY KEY,
      owner_id INTEGER NOT NULL,
      kind TEXT NOT NULL,
      content_type TEXT,
      content BLOB
    ) STRICT`);
  const insert = database.prepare('INSERT INTO files (key, owner_id, kind) VALUES (?, ?, ?)');
  const selectReserved = database.prepare<[string], Pick<StoredFile, 'ownerId' | 'kind'>>(
    'SELECT owner_id AS ownerId, kind FROM files WHERE key = ? AND content_type IS NULL',
  );
  const write = database.prepare('UPDATE files SET content_type = ?, content = ? WHERE key = ?');
  const select = database.prepare<[string], StoredFile>(`
    SELECT key, owner_id AS ownerId, kind, content_type AS contentType, length(content) AS size
    FROM files WHERE key = ? AND content_type IS NOT NULL`);
  const selectContent = database
    .prepare<[string], Buffer | null>('SELECT content FROM files WHERE key = ?')
    .pluck();
  const remove = database.prepare('DELETE FROM files WHERE key = ?');
  const removeAll = database.prepare('DELETE FROM files WHERE owner_id = ? AND kind = ?');

  function reserve(ownerId: number, kind: FileKind): string {
    const key = randomBytes(20).toString('hex');
    insert.run(key, ownerId, kind);
    return key;
  }

  function fill(key: string, content: Uint8Array): StoredFile {
    const reserved = selectReserved.get(key);
    if (!reserved) throw new ApiError(403, 'INVALID_KEY', 'No upload is expected under this key.');
    if (content.length > LARGEST_FILE_BYTES) throw fileTooLarge();
    const contentType = contentTypeOf(reserved.kind, content);
    if (!contentType) throw notOfKind(reserved.kind);
    if (reserved.kind === 'picture') assertDrawable(contentType, content);
    write.run(contentType, content, key);
    return { ...reserved, key, contentType, size: content.length };
  }

  return {
    reserve,
    fill,
    save: database.transaction((ownerId: number, kind: FileKind, content: Uint8Array) =>
      fill(reserve(ownerId, kind), content),
    ),
    find: (key) => select.get(key) ?? null,
    read: (key) => selectContent.get(key) ?? null,
    remove: (key) => void remove.run(key),
    removeAllOf: (ownerId, kind) => void removeAll.run(ownerId, kind),
  };
}
