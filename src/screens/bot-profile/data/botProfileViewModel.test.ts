/*
 * Checks the path from a raw reply to what the profile shows: parsing, telling an available bot
 * from an unavailable one, and mapping. The first table looks only at the form of the reply, while
 * the later tests run the mapping too, some of them with what the opener knew.
 */
import * as v from 'valibot';
import type { RouteBot } from '@/navigation/routes';
import { mapWireToBotProfile } from './botProfileViewModel';
import { botProfileWireSchema, isAvailableBotProfile } from './botProfileWire';
import { readOpenedBot } from './openedBot';

/**
 * Just the fields that the available form requires; cases spread their own over it.
 */
const BARE = { id: 1, name: 'Isla', slug: 'isla' };

function formOf(reply: object) {
  const result = v.safeParse(botProfileWireSchema, reply);
  if (!result.success) return 'refused';
  return isAvailableBotProfile(result.output) ? 'available' : 'unavailable';
}

/**
 * Throws on a refused or unavailable reply, so that a mapping case cannot pass on the wrong form.
 */
function profileOf(fields: object, opened: object = {}) {
  const reply = v.parse(botProfileWireSchema, { ...BARE, ...fields });
  if (!isAvailableBotProfile(reply)) throw new Error('The reply is unavailable');
  return mapWireToBotProfile(reply, readOpenedBot({ slug: 'isla', ...opened } as RouteBot));
}

// `{ title: 7 }` is a malformed document. Together with the bare profile it still parses through
// the available form and is then told apart by its document; alone it fits neither form.
test.each([
  [{ bot_unavailable_doc: {} }, 'unavailable'],
  [{ ...BARE, bot_unavailable_doc: { title: 7 } }, 'unavailable'],
  [{ bot_unavailable_doc: { title: 7 } }, 'refused'],
  [{ ...BARE, bot_unavailable_doc: null }, 'available'],
  [{ ...BARE, bot_unavailable_doc: [] }, 'available'],
  [{ bot_unavailable_doc: [] }, 'refused'],
  [{ ...BARE, creator: null }, 'refused'],
  [{ ...BARE, media_library: { items: [{ type: 'gif', value: 'a' }] } }, 'refused'],
])('%j is %s', (reply, form) => {
  expect(formOf(reply)).toBe(form);
});

// A rating of 0 shows as '0' and null as an empty text, which a check for truthiness would merge.
test.each([
  [{ stats: { n_chats: 0, rating: 0 } }, { stats: { chats: '0', rating: '0' } }],
  [{ stats: { n_chats: 12_345, rating: null } }, { stats: { chats: '12.3K', rating: '' } }],
  [{ share_text: '  ' }, { shareText: undefined }],
  [{ creator: { name: 'A', n_bot_text: '2 stories' } }, { creator: { meta: '2 stories' } }],
  [{ creator: { name: 'A', n_chats_text: '9', n_bot_text: '2' } }, { creator: { meta: '9 · 2' } }],
  [
    { media_library: { items: [{ type: 'document', value: 'a.pdf', title: null }] } },
    { media: [{ uri: 'a.pdf', kind: 'pdf', isVideo: false, title: undefined }] },
  ],
  [
    { similar_bots: { items: [{ title: 'Pip', image: 'p', type: 'x', challenge_status: null }] } },
    { similarBots: [{ title: 'Pip', image: 'p', type: '', challenge_status: undefined }] },
  ],
  [{}, { hasComments: false, creator: null, heroUri: '' }],
])('%j shows as %j', (fields, expected) => {
  expect(profileOf(fields)).toMatchObject(expected);
});

test('what the opener knew fills gaps, but no text that the server left empty', () => {
  const opened = { image: 'card.webp', description: 'From the card', tags: [{ label: 'Sea' }] };
  expect(profileOf({ tags: [], avatar: null, description: '' }, opened)).toMatchObject({
    heroUri: 'card.webp',
    tags: [{ label: 'Sea' }],
    aboutText: '',
  });
});

// The opener's values can have any shape. Here the tags are no list or have no usable label, and
// the avatar equals the slug, which `readOpenedBot` treats as a placeholder.
test.each([[{ tags: 'Sea', avatar: 'isla' }], [{ tags: [null, 'Sea', { label: {} }] }]])(
  'nothing is drawn of the opener’s %j',
  (opened) => {
    expect(profileOf({}, opened)).toMatchObject({ heroUri: '', tags: [] });
  },
);
