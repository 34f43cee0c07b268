/*
 * Checks how loosely shaped input becomes the texts of the studio's entry: menu rows, the draft
 * count in them, the introduction, its link and its emphasised words. Literal values go straight
 * into the resolvers and the results are compared, so nothing is rendered.
 */
import { highlightSegments } from './highlight';
import { resolveStudioActionItems, withDraftCount } from './studioActions';
import { resolveStudioCtaTarget, resolveStudioPopupContent } from './studioPopup';

test('the menu takes the rows that it can follow, each once', () => {
  // The blank title drops the first row without using up its id, so the padded second row is taken
  // and "Again" becomes the duplicate. A badge count given as the string '2' is left out, but its
  // row stays.
  const items = resolveStudioActionItems({
    items: [
      { id: 'continue_draft', title: ' ' },
      { id: ' continue_draft ', title: ' Drafts ', subtitle: '', badge_count: 9 },
      { id: 'continue_draft', title: 'Again' },
      { id: 'wallet', title: 'Wallet' },
      { id: 'create_story', title: 'New (1)', badge_count: '2' },
      null,
    ],
  });
  expect(items).toEqual([
    { id: 'continue_draft', title: 'Drafts', badgeCount: 9 },
    { id: 'create_story', title: 'New (1)' },
  ]);
  expect(resolveStudioActionItems({ items: 'none' })).toEqual([]);
});

// A placeholder, spaced or not, wins over a number in brackets. Without one, only the first
// bracketed number changes: (0) becomes (3) and (9) stays.
test.each([
  ['Drafts {{ draft_count }}', 'Drafts 3'],
  ['Drafts (0) of (9)', 'Drafts (3) of (9)'],
  ['{{draft_count}} of (9)', '3 of (9)'],
  ['Drafts', 'Drafts'],
])('the number of drafts stands in the title: %s', (title, expected) => {
  const [draft, story] = withDraftCount(
    [
      { id: 'continue_draft', title, badgeCount: 9 },
      { id: 'create_story', title: 'New (1)', subtitle: '{{draft_count}} wait', badgeCount: 1 },
    ],
    3,
  );
  expect(draft).toMatchObject({ title: expected, badgeCount: 3 });
  // The placeholder is filled in this row too, but its "(1)" and its badge are not draft counts
  // and must survive.
  expect(story).toMatchObject({ title: 'New (1)', subtitle: '3 wait', badgeCount: 1 });
});

test('the introduction needs a title and something to list', () => {
  const items = [{ title: ' Begin ', icon: ' ' }, { subtitle: 'Nameless' }];
  expect(resolveStudioPopupContent({ title: ' Write ', subtitle: ' now ', items })).toEqual({
    title: 'Write',
    subtitle: 'now',
    items: [{ title: 'Begin' }],
    ctaLabel: 'Start Creating',
  });
  expect(resolveStudioPopupContent({ title: ' ', items })).toBeNull();
  expect(resolveStudioPopupContent({ title: 'Write', items: [{ subtitle: 'x' }] })).toBeNull();
  expect(resolveStudioPopupContent(undefined)).toBeNull();
});

// A query after the studio path must not be read as a bot id.
test.each([
  ['app://mirelo/studio/moon', { botId: 'moon' }],
  ['app://mirelo/studio', { botId: undefined }],
  ['app://mirelo/studio?from=popup', { botId: undefined }],
  ['app://mirelo/chat/meera', null],
  [undefined, null],
])('the introduction leads to the studio only: %s', (link, target) => {
  expect(resolveStudioCtaTarget(link)).toEqual(target);
});

const marked = (text: string, highlight?: string) =>
  highlightSegments(text, highlight)
    .map((segment) => (segment.highlighted ? `[${segment.text}]` : segment.text))
    .join('|');

// Asterisks win over the separate highlight, and an empty pair marks nothing. The lower-case
// "your" is marked although "Your" comes earlier, yet "YOUR" still matches when it stands alone.
test.each([
  [marked('Write *your* story'), 'Write |[your]| story'],
  [marked('*Write*'), '[Write]'],
  [marked('Write *your* story', 'story'), 'Write |[your]| story'],
  [marked('2 ** 3'), '2 ** 3'],
  [marked('Your story, your way', ' your '), 'Your story, |[your]| way'],
  [marked('YOUR story', 'your'), '[YOUR]| story'],
  [marked('Your story', 'tale'), 'Your story'],
  [marked('Your story', ' '), 'Your story'],
])('emphasis: %s', (actual, expected) => {
  expect(actual).toBe(expected);
});
