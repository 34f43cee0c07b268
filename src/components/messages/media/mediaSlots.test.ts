/*
 * Runs messages through `buildMediaInfo` and then `mediaSlotsOf`, as the second needs the result
 * of the first, and compares the slots that come out.
 */
import type { ChatMessage } from '@/services/chat/chatMessage';
import { mapApiMessageToMessage } from '@/services/chat/wireMessage';
import { buildMediaInfo } from './mediaInfo';
import { type MediaSlots, mediaSlotsOf } from './mediaSlots';

const line = mapApiMessageToMessage({ message_id: 'm', sender_type: 'bot', content: '' });
const film = { type: 'video', url: 'a.mp4' };
const picture = { type: 'image', url: 'a.webp' };
const unknown = { type: 'hologram', url: 'a.holo' };
const audio = { modality: 'audio', media_url: 'a.mp3', duration: 900 };

// Each case lays its fields over the plain `line`. `toEqual` passes over keys that are undefined,
// so a case names only the slots that must be filled, and `{}` means that none is.
test.each<[string, Partial<ChatMessage>, MediaSlots]>([
  ['a modality without address', { modality: 'video', assets: [film] }, { video: film }],
  [
    'a modality hides one asset',
    { ...audio, assets: [picture] },
    { audio: { type: 'audio', url: 'a.mp3', duration: 900 } },
  ],
  ['two assets hide a modality', { ...audio, assets: [film, picture] }, { grid: [film, picture] }],
  ['markdown with an address', { modality: 'markdown', media_url: 'a.mp3' }, {}],
  ['assets of no known type', { assets: [unknown, unknown] }, {}],
])('%s', (_name, media, expected) => {
  const message = { ...line, ...media };
  expect(mediaSlotsOf(message, buildMediaInfo(message))).toEqual(expected);
});
