import { Directory } from 'expo-file-system';
import { type FileStatus, files } from '@/platform/files/files';

export interface RecordingFile extends FileStatus {
  path: string;
}

/** Gives back what a recording takes up. False when there was none at the path. */
export async function removeRecordingFile(path: string): Promise<boolean> {
  const plainPath = plainPathOf(path);
  if (!(await files.stat(plainPath))) return false;
  await files.remove(plainPath);
  return true;
}

/** A size or time that cannot be read is 0. */
export async function listRecordingFiles(folder: string): Promise<RecordingFile[]> {
  const paths = (await files.list(folder)).map((name) => `${folder}/${name}`);
  return Promise.all(
    paths.map(async (path) => {
      const status = await files.stat(path).catch(() => null);
      return { path, size: 0, modifiedAt: 0, ...status };
    }),
  );
}

/** False when it was there already. */
export async function createRecordingFolder(folder: string): Promise<boolean> {
  const directory = new Directory(`file://${encodeURI(folder)}`);
  if (directory.exists) return false;
  directory.create({ intermediates: true });
  return true;
}

export function plainPathOf(path: string): string {
  return path.startsWith('file://') ? decodeURI(path.slice('file://'.length)) : path;
}
