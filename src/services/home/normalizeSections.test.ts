/*
 * Pins how sent sections are read and how a further page is joined to those in hand. Identity is
 * tested with toBe beside the values, since the normaliser hands on the sent items and the merge
 * returns its first argument when nothing changes.
 */
import { logger } from '@/platform/diagnostics/logger';
import { botItem, idsOf, sentSection } from '@/testing/homeFeed';
import { DUMMY_WIDGET_SECTIONS } from './dummyWidgetSections';
import { mergeSectionItems, normalizeSections } from './normalizeSections';

// Each pair holds what is sent and some of the fields read from it; toMatchObject leaves the rest
// unchecked. A lone has_more of false makes a section static, while has_pagination beside it keeps
// it infinite, at its end.
test.each([
  [{ has_more: true }, { kind: 'infinite', has_pagination: true, has_more: true }],
  [{ has_pagination: true }, { kind: 'infinite', has_more: true }],
  [
    { has_pagination: true, has_more: false },
    { kind: 'infinite', has_more: false },
  ],
  [{ has_more: false }, { kind: 'static', has_pagination: false, has_more: false }],
  [
    { label: null, items: 'none' },
    { label: '', items: [], page: 1, page_size: 30 },
  ],
  [
    { aspect_ratio: 0, card_aspect_ratio: -1 },
    { aspect_ratio: undefined, card_aspect_ratio: undefined },
  ],
  [{ tabs: [{ slug: 'a' }, null], items: [{ id: 1 }] }, { items: [{ tabs: [{ slug: 'a' }] }] }],
  [{ tabs: [], items: [{ id: 1 }] }, { items: [{ id: 1 }] }],
])('a section with %j is read as %j', (sent, read) => {
  expect(normalizeSections([{ slug: 's', type: 'grid', ...sent }])).toMatchObject([read]);
});

test('what is no record is dropped, and the items that stay are the very ones sent', () => {
  const logged = jest.spyOn(logger, 'error').mockImplementation(() => {});
  const item = botItem(1);
  const sections = normalizeSections([null, { slug: 's', items: [null, item, 'text'] }]);
  expect(sections.map(idsOf)).toEqual([[1]]);
  expect(sections[0]?.items[0]).toBe(item);
  // Only the null among the sections is logged; the null and the text among the items are dropped
  // silently.
  expect(logged).toHaveBeenCalledTimes(1);
  expect(normalizeSections({})).toEqual([]);
  expect(normalizeSections(DUMMY_WIDGET_SECTIONS)).toHaveLength(11);
});

describe('a further page', () => {
  const paged = (...ids: number[]) => sentSection('grid', 'grid', ids, { has_more: true });
  const row = (label: string, ...ids: number[]) =>
    sentSection('row', 'bot-grid-2x2', ids, { label });
  const first = normalizeSections([paged(1, 2), row('Old', 7, 8)]);

  test('that brings nothing new changes nothing', () => {
    expect(mergeSectionItems(first, normalizeSections([paged(2), row('New', 7, 8)]))).toBe(first);
  });

  test('lengthens paged sections, replaces others, and puts new ones last', () => {
    const next = normalizeSections([sentSection('new', 'grid', [9]), row('', 8, 7), paged(2, 3)]);
    // The paged row keeps 1 and 2 and gains 3; the other takes the new order, 8 before 7. Both
    // stay in place although they arrived after the new section.
    expect(mergeSectionItems(first, next).map(idsOf)).toEqual([[1, 2, 3], [8, 7], [9]]);
  });
});
