/*
 * Shapes stored messages for the client and reduces their markdown to plain text. Paths of this
 * server are stored without a host, so the request's origin is put before them only on the way
 * out. Previews and reading aloud share the same stripping of markdown.
 */
import { mediaUrl } from '../http/caller';
import type { MessageBody, StoredMessage } from './chatStore';

export function wireMessageOf({ id, sender, body, sentAt }: StoredMessage, origin: string) {
  const { content = '', modality } = body;
  return {
    message_id: String(id),
    sender_type: sender,
    timestamp: sentAt,
    ...withWholeAddresses(body, origin),
    content:
      modality === 'markdown' ? content.replaceAll('](/media/', `](${origin}/media/`) : content,
  };
}

/** Every field whose name ends in "url" and that holds a path of this server, however deep. */
export function withWholeAddresses<Fields extends object>(fields: Fields, origin: string): Fields {
  // The reviver visits nested fields too, so "/media/a.png" under audio_url gets the origin while
  // a full address stays as it is. The trip through JSON also drops undefined fields.
  return JSON.parse(JSON.stringify(fields), (name, value) => {
    const isPath = name.endsWith('url') && typeof value === 'string' && value.startsWith('/');
    return isPath ? mediaUrl(origin, value) : value;
  });
}

const MEDIA_LABELS = { image: '📷 Image', video: '▶️ Video', audio: '🎵 Audio' };

/** A message in one line, for lists and banners. */
export function previewOf(body: MessageBody, isFromUser = false): string {
  const { content = '', modality, assets } = body;
  // Markdown is no medium of its own, so such a message is labelled by its first asset, if it has
  // one.
  const media = modality === 'markdown' ? undefined : modality;
  const kind = media ?? assets?.[0]?.type;
  if (kind) return MEDIA_LABELS[kind];
  return isFromUser ? content : plainTextOf(content);
}

/**
 * Images go before links, or "![a](b)" would leave "!a" behind. "**Hi** [there](/x)" becomes "Hi
 * there", and underscores inside a word, as in snake_case, stay.
 */
export function plainTextOf(markdown: string): string {
  return markdown
    .replace(/!\[[^[\]]*\]\([^()]*\)/g, '')
    .replace(/\[([^[\]]*)\]\([^()]*\)/g, '$1')
    .replace(/^[-|: ]{3,}$/gm, '')
    .replace(/^ *(#+|>|[-+]|\d+\.) /gm, '')
    .replace(/[*`|]|~~|\b_+|(?<!_)_+\b/g, '')
    .replace(/\s+/g, ' ')
    .trim();
}
