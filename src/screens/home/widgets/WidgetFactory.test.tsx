/*
 * Tests sections from the form in which the server sends them to what is drawn and pressed. The
 * draw helper runs a section through normalizeSections, renders the memoized factory inside its
 * providers and returns mock handlers with a way to change the section. The cases cover card
 * counts, press arguments, banner ratios, odd carousel input and ranking tabs.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { homeApiService } from '@/services/home/homeApiService';
import type { HomeItem, HomeWidgetType, SentHomeSection } from '@/services/home/homeFormat';
import { normalizeSections } from '@/services/home/normalizeSections';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { rankingRoutesOf } from './ranking/rankingRoutes';
import { MemoizedWidgetFactory } from './WidgetFactory';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // No navigator surrounds the widgets here, so focus and navigation are stubbed while the rest of
  // the module stays real.
  useIsFocused: () => true,
  useNavigation: () => ({}),
}));
// A fixed column gives widgets a real width to compute with.
jest.mock('@/components/layout/useColumnWidth', () => ({ useColumnWidth: () => 390 }));
jest.mock('@/components/images/prefetchPictures', () => ({ prefetchPictures: async () => {} }));

const bots = (count: number, fields: HomeItem = {}) =>
  Array.from({ length: count }, (_, id) => ({
    id,
    slug: `bot-${id}`,
    name: `Bot ${id}`,
    ...fields,
  }));

/**
 * Fields in sent override the default slug and label, and props come after the handlers, so a test
 * can replace those too.
 */
function draw(
  type: HomeWidgetType,
  sent: Partial<SentHomeSection>,
  props: Partial<ComponentProps<typeof MemoizedWidgetFactory>> = {},
) {
  const handlers = { onItemPress: jest.fn(), onViewAllPress: jest.fn() };
  // With an infinite gcTime the client sets no collection timer that could outlast the test.
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const view = (fields: Partial<SentHomeSection>) => (
    <QueryClientProvider client={client}>
      <ThemeProvider>
        {normalizeSections([{ slug: 's', label: 'Label', type, ...sent, ...fields }]).map(
          (section) => (
            <MemoizedWidgetFactory key="cell" section={section} {...handlers} {...props} />
          ),
        )}
      </ThemeProvider>
    </QueryClientProvider>
  );
  const { container, rerender } = render(view({}));
  return {
    ...handlers,
    container,
    // Draws the same tree with some fields replaced. The constant key "cell" keeps the component
    // mounted even under a new slug, so anything that starts afresh does so by its own logic.
    change: (fields: Partial<SentHomeSection>) => rerender(view(fields)),
  };
}

/**
 * Twelve tiles are more than any grid below shows, so the limit is what gets counted.
 */
const TILES = { items: bots(12, { image: 'tile.webp' }) };

// The last number is how many cards are expected. Three columns by one row gives 3, while 0
// columns and 1.5 rows are not usable and leave the usual 8. A banner without a picture, the types
// "grid" and "horizontal-row", and an empty section draw none.
test.each<[HomeWidgetType, Partial<SentHomeSection>, number]>([
  ['bot-grid-2x2', { items: bots(10) }, 4],
  ['bot-grid-2x3', { items: bots(10) }, 6],
  ['dynamic-image-grid', TILES, 8],
  ['dynamic-image-grid', { ...TILES, grid_config: { columns: 3, max_rows: 1 } }, 3],
  ['dynamic-image-grid', { ...TILES, grid_config: { columns: 0, max_rows: 1.5 } }, 8],
  ['vertical-scene-grid-2-col', { items: bots(5) }, 5],
  ['horizontal-reel-grid-1-row', { items: bots(3) }, 3],
  ['image-banner', TILES, 1],
  ['image-banner', { items: bots(1) }, 0],
  ['grid', { items: bots(3) }, 0],
  ['horizontal-row', { items: bots(3) }, 0],
  ['bot-grid-2x2', { items: [], has_more: true }, 0],
])('%s (case %#) draws its cards, and a press names the section', (type, sent, count) => {
  const { onItemPress } = draw(type, sent);
  const cards = screen.queryAllByRole('button');
  expect(cards).toHaveLength(count);
  for (const card of cards) fireEvent.click(card);
  // Presses must arrive in drawing order with the item, section slug and type. For a count of 0
  // both sides are empty lists.
  expect(onItemPress.mock.calls).toEqual(
    sent.items?.slice(0, count).map((item) => [item, 's', type]),
  );
});

test("a bot grid's pill asks for the whole section", () => {
  const items = bots(10);
  const { onViewAllPress } = draw('bot-grid-2x3', {
    items,
    has_more: true,
    link: 'https://example.com',
    open_external: true,
  });
  // The pill must pass on all ten items, not just the six drawn.
  fireEvent.click(screen.getByRole('button', { name: 'View all' }));
  expect(onViewAllPress).toHaveBeenCalledWith({
    sectionSlug: 's',
    sectionLabel: 'Label',
    sectionType: 'bot-grid-2x3',
    initialData: items,
    hasMore: true,
    link: 'https://example.com',
    open_external: true,
  });
});

// The section's ratio is 4. An item's own 2 wins over it, but 0 is no usable ratio and falls back
// to 4.
test.each([
  [2, '2'],
  [0, '4'],
])("a banner's own ratio of %i makes it %s times as wide as high", (own, ratio) => {
  draw('image-banner', { aspect_ratio: 4, items: [{ image: 'a.webp', aspect_ratio: own }] });
  const { width, height } = screen.getByRole('button').style;
  expect(Number.parseFloat(width) / Number.parseFloat(height)).toBeCloseTo(Number(ratio));
});

test('a carousel bears odd pills and frames, and a single card is a button', () => {
  // The null pill must add no text, and the unknown icon must leave its words "Odd" standing
  // without an svg.
  const pills = [null, { icon: 'no-such-icon', content: 'Odd' }];
  const { container, onItemPress } = draw('horizontal-feature-grid-1-row', {
    variant: 'full',
    items: [{ bot: {}, title: 'Only', pills, frame: ['#123456'] }],
  });
  expect(container.textContent).toBe('OOnlyOddSTART CHAT');
  expect(container.querySelector('svg')).toBeNull();
  // Enter has to act like a press, and the count of one rules out a second call for the same key.
  fireEvent.keyDown(screen.getByRole('button', { name: 'Only' }), { key: 'Enter' });
  expect(onItemPress).toHaveBeenCalledTimes(1);
});

describe('ranking tabs', () => {
  const selected = () => screen.getByRole('tab', { selected: true }).textContent;

  test('are named by what they have', () => {
    // A tab without key, title or slug is named by its place, counted from 0 in the key and from 1
    // in the title. In pressSlug just one "-ranking" ending is dropped, so "a-ranking-ranking"
    // becomes "a-ranking".
    expect(
      rankingRoutesOf([{}, { key: 'k', title: 'T' }, { slug: 'a-ranking-ranking', name: 'N' }]),
    ).toEqual([
      { key: 'tab-0', title: 'Tab 1' },
      { key: 'k', title: 'T' },
      { key: 'a-ranking-ranking', title: 'N', slug: 'a-ranking-ranking', pressSlug: 'a-ranking' },
    ]);
  });

  test('say so when there are none', () => {
    // The blank item is needed: without items the factory returns null before the widget could
    // draw its message.
    expect(draw('ranking-tabs', { tabs: [], items: [{}] }).container.textContent).toBe(
      'No tabs available',
    );
  });

  test('load the neighbour that has a slug, and begin anew for another section', () => {
    // The promise never settles, so the tabs stay loading and no answer can disturb what is
    // checked.
    const ask = jest
      .spyOn(homeApiService, 'getSectionItems')
      .mockReturnValue(new Promise(() => {}));
    const tabs = [{ label: 'None' }, { slug: 'b', label: 'B' }, { slug: 'c', label: 'C' }];
    const { change } = draw('ranking-tabs', { tabs }, { isSingleSection: true });
    // The selected first tab has no slug and asks for nothing. Its neighbour "b" is fetched ahead,
    // while "c", two places away, is not.
    expect(ask.mock.calls).toEqual([['b', { page: 1, pageSize: 10 }]]);
    fireEvent.click(screen.getByRole('tab', { name: 'B' }));
    expect(selected()).toBe('B');
    // Tab B was selected, so a return to "None" shows that the new slug reset the selection.
    change({ slug: 'other' });
    expect(selected()).toBe('None');
  });
});
