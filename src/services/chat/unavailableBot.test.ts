/*
 * Checks how loosely formed server data becomes the document shown for an unavailable bot, and the
 * bot named in an error.
 */
import {
  extractUnavailableBot,
  BOT_UNAVAILABLE_FALLBACK_DOC as FALLBACK,
  parseBotUnavailableDoc,
} from './unavailableBot';

// A value of the wrong type discards the whole document, even a good subtitle, while a blank or
// absent text falls back by itself. A link needs both label and target.
test.each([
  [null, undefined],
  [[], undefined],
  [{}, FALLBACK],
  [{ title: 5, subtitle: 'Fine' }, FALLBACK],
  [{ title: 'Gone', cta: [] }, FALLBACK],
  [
    { title: ' Gone ', cta: { label: 'Home', link: ' ' } },
    { ...FALLBACK, title: 'Gone' },
  ],
  [
    { header_tag: 'Away', cta: { label: ' Home', link: '/home' } },
    { ...FALLBACK, headerTag: 'Away', cta: { label: 'Home', link: '/home' } },
  ],
])('the document %j', (wire, doc) => {
  expect(parseBotUnavailableDoc(wire)).toStrictEqual(doc);
});

test.each([
  [{ id: '1', slug: 'pip' }, undefined],
  [
    { id: 1, slug: 'pip', name: 5, avatar: null, tags: [{ label: 5 }] },
    { id: 1, slug: 'pip' },
  ],
  [
    { id: 1, slug: 'pip', name: 'Pip', bot_type: 'story', share_text: 'Meet Pip', max_score: 30 },
    { id: 1, slug: 'pip', name: 'Pip', bot_type: 'story' },
  ],
])('the bot %j of an error', (bot, extracted) => {
  // Strict equality also fails on keys that hold undefined, so absent fields must be left out.
  expect(extractUnavailableBot({ bot })).toStrictEqual(extracted);
});
