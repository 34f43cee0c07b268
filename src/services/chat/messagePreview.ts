/** What the newest message of a chat shows of itself in a list. */
export interface PreviewedMessage {
  content?: string;
  modality?: string | null;
  assets?: readonly { type?: string }[] | null;
}

const MEDIA_LABELS: ReadonlyMap<string, string> = new Map([
  ['audio', '🎵 Audio'],
  ['video', '▶️ Video'],
  ['image', '📷 Image'],
]);

export function buildLastMessage({ content = '', modality, assets }: PreviewedMessage): string {
  if (modality && modality !== 'markdown') return messageForAssetType(modality);
  const assetType = assets?.[0]?.type;
  if (assetType) return messageForAssetType(assetType);
  return modality === 'markdown' ? stripMarkdown(content) : content;
}

/** Stands in a list of chats for a message that is no text. */
export function messageForAssetType(type: string): string {
  return MEDIA_LABELS.get(type) ?? '';
}

/** One line of plain text. */
export function stripMarkdown(text: string | null | undefined): string {
  const plain = MARKS.reduce((rest, [mark, inner]) => rest.replace(mark, inner), text ?? '');
  return plain.trim();
}

/** In this order: what is inside one mark can carry the next. */
const MARKS: readonly (readonly [mark: RegExp, inner: string])[] = [
  [/```[\s\S]*?```/g, ' '],
  [/`([^`]+)`/g, '$1'],
  [/!\[([^[\]]*)\]\([^()]*(?:\([^()]*\)[^()]*)*\)/g, '$1'],
  [/\[([^[\]]+)\]\([^()]*(?:\([^()]*\)[^()]*)*\)/g, '$1'],
  [/^\s{0,3}#{1,6}\s+/gm, ''],
  [/^\s{0,3}>\s?/gm, ''],
  [/(\*\*|__)(.*?)\1/g, '$2'],
  [/(\*|_)(.*?)\1/g, '$2'],
  [/~~(.*?)~~/g, '$1'],
  [/\s+/g, ' '],
];
