/*
 * Checks how raw server messages become conversation rows: which fields are carried over, which
 * are left out, and that each row has an id.
 */
import type { ChatMessage } from './chatMessage';
import { mapApiMessageToMessage, readWireMessages } from './wireMessage';

const rowsOf = (...messages: unknown[]) => readWireMessages(messages).map(mapApiMessageToMessage);
const assets = [{ type: 'image', url: 'a.webp' }];

// Each case gives the raw message, the fields its row must have, and the fields it must lack.
test.each<[object, Partial<ChatMessage>, (keyof ChatMessage)[]]>([
  [{ sender_type: 'user', content: 'Hi' }, { isUser: true, status: 'read', buttons: [] }, []],
  [{ sender_type: 'bot', content: null, buttons: null }, { text: '', buttons: [] }, ['status']],
  [{ audio_url: '', audio_duration: 5 }, {}, ['readAloudUrl', 'readAloudDuration']],
  [{ audio_url: 'a.mp3', duration: 3200 }, { readAloudDuration: 3200 }, ['duration']],
  [{ modality: 'image', media_url: '', media_key: 'k', assets }, { media_url: 'k' }, ['assets']],
  [{ modality: 'image', assets: [...assets, null] }, { modality: 'image', assets }, ['media_url']],
  [
    { sender_type: 'footer', header: 'End', content: 'x', modality: 'image', media_url: 'u' },
    { isFooter: true, footerHeader: 'End', text: '' },
    ['media_url', 'modality', 'header'],
  ],
])('the row of %j', (wire, fields, absent) => {
  const [row] = rowsOf(wire);
  expect(row).toMatchObject(fields);
  // `toMatchObject` ignores extra fields, so those that must be absent need a check of their own.
  for (const field of absent) expect(row).not.toHaveProperty(field);
});

test('messages without an id get one each, whatever else they are', () => {
  const ids = rowsOf({}, null, 'text', { message_id: 12 }).map(({ id }) => id);
  // Four different ids show that even null and a bare string yield rows; the numeric id 12 becomes
  // a string and stays last.
  expect(new Set(ids).size).toBe(4);
  expect(ids.at(-1)).toBe('12');
});
