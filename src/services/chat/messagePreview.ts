const MEDIA_LABELS: ReadonlyMap<string, string> = new Map([
  ['audio', '🎵 Audio'],
  ['video', '▶️ Video'],
  ['image', '📷 Image'],
]);

/** Stands in a list of chats for a message that is no text. */
export function messageForAssetType(type: string): string {
  return MEDIA_LABELS.get(type) ?? '';
}
