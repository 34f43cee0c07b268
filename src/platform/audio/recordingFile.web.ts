/** In a browser a recording's path is the address of a blob. */
export async function removeRecordingFile(path: string): Promise<boolean> {
  if (!path.startsWith('blob:')) return false;
  URL.revokeObjectURL(path);
  return true;
}
