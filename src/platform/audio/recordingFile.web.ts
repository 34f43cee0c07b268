import type * as OnPhones from './recordingFile';

// In a browser a recording's path is the address of a blob, and the folder is this table.
const recordings = new Map<string, OnPhones.RecordingFile>();

export function keepRecording(sound: Blob): string {
  const path = URL.createObjectURL(sound);
  recordings.set(path, { path, size: sound.size, modifiedAt: Date.now() });
  return path;
}

export const removeRecordingFile: typeof OnPhones.removeRecordingFile = async (path) => {
  if (!path.startsWith('blob:')) return false;
  recordings.delete(path);
  URL.revokeObjectURL(path);
  return true;
};

export const listRecordingFiles: typeof OnPhones.listRecordingFiles = async () => [
  ...recordings.values(),
];

export const createRecordingFolder: typeof OnPhones.createRecordingFolder = async () => false;
