import { files } from '@/platform/files/files';

/** Gives back what a recording takes up. False when there was none at the path. */
export async function removeRecordingFile(path: string): Promise<boolean> {
  const plainPath = path.startsWith('file://') ? decodeURI(path.slice('file://'.length)) : path;
  if (!(await files.stat(plainPath))) return false;
  await files.remove(plainPath);
  return true;
}
