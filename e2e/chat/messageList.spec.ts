/*
 * Checks the list of messages: how it loads and drops rows while scrolling, and how it draws long,
 * broken, right-to-left or illustrated content, buttons and the play guide. Rows are found by an
 * index that starts with 0 at the newest. The scroll position is 0 at the newest end and negative
 * above it, which offsetOf turns into a positive distance. Several tests hold back an answer,
 * measure, release it and measure again, so the hold must be set before the chat is opened.
 */
import type { Locator, Page } from '@playwright/test';
import { fillChat } from '../../backend/chat/seeding';
import { holdAndMove } from '../../bench/measure/finger';
import { expect, signedInTest as test } from '../fixtures';
import { holdAnswers } from '../restFaults';
import { openChatWith, withoutFirstSuggestions } from './chatPage';

const COMPANION = 'nani-tara';
const STORY = 'the-last-lighthouse';

const topOf = async (view: Locator) => (await view.boundingBox())?.y ?? Number.NaN;
const heightOf = async (view: Locator) => (await view.boundingBox())?.height ?? Number.NaN;
const offsetOf = (list: Locator) => list.evaluate((box) => -box.scrollTop);
/**
 * The underscore and the end mark keep indexes apart: for 1 the pattern takes
 * message_bubble_user_1, but neither message_bubble_user_10 nor message_bubble_user_11.
 */
const bubbleAt = (page: Page, index: number) =>
  page.getByTestId(new RegExp(`^message_bubble_\\w+_${index}$`));

test.beforeEach(({ backend }) => withoutFirstSuggestions(backend));

test.describe('in a wide window, with a mouse', () => {
  test.use({ viewport: { width: 1100, height: 700 }, hasTouch: false, isMobile: false });

  test('older pages arrive without a jump, and far rows rest', async ({ page, backend, user }) => {
    fillChat(backend.deps, user, COMPANION, 120);
    // The word boundary stops page=20 from being held as well.
    const sendOlder = await holdAnswers(page, /\/conversation\/.*[?&]page=2\b/);
    await page.goto(`/k/chat/${COMPANION}`);
    const list = page.getByTestId('message_list');
    await expect(bubbleAt(page, 0)).toBeInViewport();
    await expect(bubbleAt(page, 19)).toBeAttached();

    await list.hover();
    await page.mouse.wheel(0, -200);
    await expect.poll(() => offsetOf(list)).toBe(200);
    // A target beyond the end is cut to the nearest possible position, so this reaches the top
    // whatever the exact height is.
    await list.evaluate((box) => box.scrollTo(0, -box.scrollHeight));
    await expect(page.getByTestId('message_list_loading')).toBeAttached();
    // The loading mark may have added height above the view, so the list is sent to its top again
    // before the row is measured.
    await list.evaluate((box) => box.scrollTo(0, -box.scrollHeight));
    const before = await topOf(bubbleAt(page, 19));

    sendOlder();
    await expect(bubbleAt(page, 24)).toBeAttached();
    // With 0 digits the two positions may differ by less than half a pixel. A larger difference
    // means that the arriving rows pushed the text the reader was looking at.
    expect(await topOf(bubbleAt(page, 19))).toBeCloseTo(before, 0);

    // Older rows arrive in parts, so one long scroll would stop at the end of what is loaded. The
    // wheel is turned until row 110 exists.
    await expect(async () => {
      await page.mouse.wheel(0, -2000);
      await expect(bubbleAt(page, 110)).toBeAttached({ timeout: 200 });
    }).toPass({ intervals: [50] });
    // Rows far from the view are taken out of the page, even the newest.
    await expect(bubbleAt(page, 0)).not.toBeAttached();
    await page.getByRole('button', { name: 'Scroll to latest messages' }).click();
    // At the newest end offsetOf gives -0, which toBe(0) would refuse.
    await expect.poll(() => offsetOf(list)).toBeCloseTo(0);

    // The oldest now share a few boxes, and come back out of them.
    await expect.poll(() => list.locator(':scope > * > * > *').count()).toBeLessThan(80);
    await list.evaluate((box) => box.scrollTo(0, -box.scrollHeight));
    await expect(bubbleAt(page, 110)).toBeAttached();
  });

  test('a long press on markdown opens the options', async ({ page }) => {
    await openChatWith(page, COMPANION, [{ content: '**Hold** me', modality: 'markdown' }]);
    await page.getByText('Hold', { exact: true }).hover();
    // The button stays down until the options appear, because it is the duration that opens them
    // and not a click.
    await page.mouse.down();
    await expect(page.getByText('Copy', { exact: true })).toBeInViewport();
    await page.mouse.up();
  });

  test('a short chat begins at the top, and is copied in reading order', async ({ page }) => {
    const lines = ['First', 'Second', 'Third'].map((content) => ({ content }));
    // Without timestamps, the copied text consists of the three lines alone.
    const list = await openChatWith(page, COMPANION, lines, { show_timestamp: false });
    // Index 2 is the oldest of three rows. Less than 20 pixels below the list's top, it shows that
    // a short chat does not hang at the lower end.
    expect((await topOf(bubbleAt(page, 2))) - (await topOf(list))).toBeLessThan(20);

    await list.selectText();
    const copied = await page.evaluate(() => String(getSelection()));
    expect(copied.trim().split(/\s+/)).toEqual(['First', 'Second', 'Third']);
  });
});

test('the list stays under a finger while older rows are drawn above it', async ({ page }) => {
  const lines = Array.from({ length: 300 }, (_, index) => ({ content: `Line ${index}` }));
  // With has_more false no further page is requested, so rows that appear above come from drawing
  // alone.
  const list = await openChatWith(page, COMPANION, lines, { has_more: false });
  await expect(bubbleAt(page, 0)).toBeInViewport();

  // Beside the rows, where a slow start is no long press.
  const lift = await holdAndMove(list, { from: { x: 0.01, y: 0.05 }, yDistance: 700 });
  // Gives the number of drawn screens above the view. With a scrollHeight of 4000, a scrollTop of
  // -700 and a clientHeight of 800 it is 3300 / 800 - 1, about 3.1.
  const screensAhead = () =>
    list.evaluate((box) => (box.scrollHeight + box.scrollTop) / box.clientHeight - 1);
  await expect.poll(screensAhead).toBeGreaterThan(2.9);
  // The finger moved 700 pixels and is still down. An offset well outside that way would mean that
  // the rows drawn above had shifted the list.
  await expect.poll(() => offsetOf(list)).toBeGreaterThan(600);
  expect(await offsetOf(list)).toBeLessThan(710);
  await lift();
});

test('nothing that a server sends breaks the list or makes it wider', async ({ page }) => {
  // A word of 5000 letters has no place to wrap, so it would widen the list unless it is broken by
  // force.
  const word = 'w'.repeat(5000);
  const list = await openChatWith(page, STORY, [
    { content: null, timestamp: null },
    { content: 'From nobody', sender_type: 'ghost', modality: 'hologram' },
    { content: word, buttons: [{ content: word }] },
    { content: word, sender_type: 'system' },
    { content: `- ${word}\n\n\`\`\`\n${word}\n\`\`\``, modality: 'markdown' },
    { content: `${'>'.repeat(5000)} too deep`, modality: 'markdown' },
    { content: '<img src=x onerror=alert(1)>', modality: 'markdown' },
    { content: 'Mine', sender_type: 'user' },
  ]);

  // The tag must be readable as text, so it was not turned into an element.
  await expect(list.getByText('<img src=x onerror=alert(1)>')).toBeInViewport();
  await expect(list.getByText('too deep')).toBeAttached();
  expect(await list.evaluate((box) => box.scrollWidth - box.clientWidth)).toBe(0);
});

test('texts from right to left stay clear of their time, and their lists begin on the right', async ({
  page,
}) => {
  const texts = [
    'Hello',
    'مرحبا',
    '😀 1. שלום',
    'آپ کیسے ہیں؟ '.repeat(9),
    'مرحبا Meera',
    'Hi\nنعم',
  ];
  // Each of the six texts stands once as received and once as sent, which makes 12 lines. With the
  // markdown list at the end, 13 times are expected.
  const lines = texts.flatMap((content) => [
    { content },
    { content, sender_type: 'user', status: 'read' },
  ]);
  const list = await openChatWith(page, COMPANION, [
    ...lines,
    { content: '- واحد', modality: 'markdown' },
  ]);
  await expect(list.getByText(/^\d+:\d\d [ap]m$/)).toHaveCount(lines.length + 1);

  const covered = await list.getByTestId(/^message_bubble_/).evaluateAll(
    (bubbles) =>
      bubbles.filter((bubble) => {
        const isTime = (node: Node) => /^\d+:\d\d [ap]m$/.test(node.textContent ?? '');
        // A range over the text gives one rectangle for each drawn line, whereas the box of the
        // element would span the full width of its longest line.
        const placesOf = (node: Node) => {
          const range = document.createRange();
          range.selectNodeContents(node);
          return [...range.getClientRects()];
        };
        const nodes: Node[] = [];
        const walker = document.createTreeWalker(bubble, NodeFilter.SHOW_TEXT);
        while (walker.nextNode()) nodes.push(walker.currentNode);
        const time = nodes.filter(isTime).flatMap(placesOf)[0];
        const text = nodes.filter((node) => !isTime(node)).flatMap(placesOf);
        // A line counts as covered if it reaches past the time's left edge and more than 3 pixels
        // below its top. With a time at left 200 and top 50, a line ending at 210 with its bottom
        // at 52 passes, and one with its bottom at 60 does not. A bubble without a time would pass
        // unseen, hence the count of times before.
        return text.some((line) => time && line.right > time.left && line.bottom > time.top + 3);
      }).length,
  );
  expect(covered).toBe(0);

  const marker = await list.getByText('•').boundingBox();
  const item = await list.getByText('واحد').boundingBox();
  // In a list read from right to left, the bullet stands to the right of its item.
  expect(marker?.x).toBeGreaterThan(item?.x ?? Number.NaN);
});

test('buttons open a page over the chat, and another chat', async ({ page, backend }) => {
  const url = `${backend.url}/faq`;
  const buttons = [
    { content: 'Read on', type: 'url', url },
    { content: 'Meet Pip', type: 'deeplink', url: 'app://mirelo/chat/pip-garden-robot' },
  ];
  await openChatWith(page, COMPANION, [{ content: 'Choose', buttons }]);

  const readOn = page.getByRole('button', { name: 'Read on' });
  // The wait begins before the tap, or a tab that opens at once could be missed.
  const ownTab = page.waitForEvent('popup');
  await readOn.tap();
  await page.getByRole('link', { name: 'Open in a new tab' }).tap();
  await expect(await ownTab).toHaveURL(url);
  await expect(page.locator('iframe')).not.toBeAttached();

  await readOn.tap();
  await expect(page.locator('iframe')).toHaveAttribute('src', url);
  await page.getByRole('button', { name: 'Close' }).tap();
  await expect(page.locator('iframe')).not.toBeAttached();

  await page.getByRole('button', { name: 'Meet Pip' }).tap();
  // The first chat may still be in the page with its own header, so the last one is read.
  await expect(page.getByTestId('chat_header_bot_name').last()).toContainText('Pip');
});

test('a story’s pictures have their frame before they load, or fail', async ({ page, baseURL }) => {
  const slow = '/media/pictures/airship.webp';
  const sendPicture = await holdAnswers(page, slow);
  const content = `![An airship](${baseURL}${slow})\n\n![Lost](${baseURL}/media/pictures/missing.webp)\n\nThe end.`;
  await openChatWith(page, STORY, [{ content, modality: 'markdown' }]);

  await expect(page.getByTestId('story_image_failed')).toBeVisible();
  const frame = await page.getByTestId('story_image_loading').boundingBox();
  // The frame has the ratio 354.3 / 199.3, about 16 to 9, while the picture's own size is not yet
  // known.
  expect(frame?.width).toBeCloseTo(354.3, 0);
  expect(frame?.height).toBeCloseTo(199.3, 0);

  sendPicture();
  // Position and size are both compared, so the text below cannot have moved when the picture
  // came.
  expect(await page.getByTestId('story_image_shown').boundingBox()).toEqual(frame);
});

const withGuide = (type: string, description: string) => ({
  show_chat_play_guide: true,
  play_guide_doc: { content: { type, description } },
});

test('a play guide stands only before the first line', async ({ page }) => {
  const lines = [
    { content: 'Welcome' },
    { content: 'Hi', sender_type: 'user' },
    { content: 'Go?' },
  ];
  await openChatWith(page, STORY, lines, withGuide('text', 'One'));
  // Waiting for the last line first makes sure that the chat is drawn, or the missing guide would
  // prove nothing.
  await expect(page.getByText('Go?')).toBeInViewport();
  await expect(page.getByTestId('chat_play_guide')).toHaveCount(0);
});

for (const type of ['markdown', 'text']) {
  const openGuide = async (page: Page, description: string) => {
    await openChatWith(page, STORY, [{ content: 'Welcome' }], withGuide(type, description));
    await expect(page.getByTestId('chat_play_guide')).toBeVisible();
    return page.getByTestId('chat_play_guide_toggle');
  };

  test(`a play guide in ${type} folds from its fourth line on`, async ({ page }) => {
    // Three lines fit and need no toggle; the fourth, opened next in the same page, is the first
    // that folds.
    await expect(await openGuide(page, 'One\nTwo\nThree')).toBeHidden();

    const toggle = await openGuide(page, 'One\nTwo\nThree\nFour');
    const card = page.getByTestId('chat_play_guide');
    const folded = await heightOf(card);
    await toggle.tap();
    await expect(toggle).toHaveAccessibleName('Show less play guide');
    // The card must grow by more than 15 pixels, so that a tiny shift in layout does not pass for
    // an unfolded line.
    expect(await heightOf(card)).toBeGreaterThan(folded + 15);
  });
}
