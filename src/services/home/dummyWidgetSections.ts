/*
 * Builds a fixed set of home sections from ten made-up bots, in the shape in which the server
 * sends them. The helpers fill in what sections share, and slices of the one bot list fill most of
 * them, so a bot can turn up in several places. Items differ by section: some get tags and falling
 * message counts, some a rank, some the fields of a challenge.
 */
import { buildUrl } from '@/services/api/endpoints';
import type { HomeItem, HomeWidgetType, SentHomeSection } from './homeFormat';

const picture = (name: string) => buildUrl(`/media/characters/${name}.webp`);
/**
 * The suffix goes before the extension: 'chef-ishaan' gives
 * /media/characters/chef-ishaan-cover.webp.
 */
const cover = (slug?: string | null) => picture(`${slug}-cover`);
const chatLink = (slug?: string | null) => `app://mirelo/chat/${slug}`;

/**
 * The order counts: ids run from 1 to 10 along it, and the sections below pick their bots by
 * position.
 */
const BOTS: readonly HomeItem[] = Object.entries({
  'meera-stargazer': 'Meera',
  'kabir-after-rain': 'Kabir',
  'chef-ishaan': 'Chef Ishaan',
  'nani-tara': 'Nani Tara',
  'coach-simran': 'Coach Simran',
  'captain-rook': 'Captain Rook',
  'fennick-riddle-fox': 'Fennick',
  'get-past-sir-odo': 'Sir Odo',
  'grandmaster-irina': 'Irina',
  'haggle-with-farooq': 'Farooq',
}).map(([slug, name], index) => ({
  id: index + 1,
  slug,
  name,
  avatar: picture(slug),
  bot_type: 'role_play',
}));

const TAGS = [{ label: 'Warm' }, { label: 'Slice of life' }];

/**
 * `fields` is spread last, so a section can replace any of these defaults.
 */
const section = (
  slug: string,
  type: HomeWidgetType,
  fields: Partial<SentHomeSection>,
): SentHomeSection => ({ slug, type, page: 1, page_size: 30, has_pagination: false, ...fields });

/**
 * The negative id doubles as a position in `BOTS`: -1 shows the cover of `BOTS[1]`, Kabir. Without
 * a link the spread adds nothing, and the item has neither `action` nor `link`.
 */
const banner = (id: number, ratio: number, link?: string) =>
  section(`dummy-banner${id}`, 'image-banner', {
    aspect_ratio: ratio,
    items: [{ id, image: cover(BOTS[-id]?.slug), ...(link && { action: 'navigate', link }) }],
  });

/**
 * Holds the last six bots. It is called twice below, which gives two sections with the same slug
 * and the same items.
 */
const newFaces = () =>
  section('dummy-new', 'bot-grid-2x3', {
    label: 'New faces',
    card_aspect_ratio: 2 / 3,
    has_more: true,
    items: BOTS.slice(4),
  });

/** Takes the first tab's place in a build with `ENABLE_DUMMY_HOME_WIDGETS`. */
export const DUMMY_WIDGET_SECTIONS: readonly SentHomeSection[] = [
  section('dummy-featured', 'horizontal-feature-grid-1-row', {
    variant: 'full',
    has_more: false,
    items: BOTS.slice(0, 3).map((bot) => ({
      ...bot,
      images: [{ type: 'image', url: cover(bot.slug) }],
      tags: TAGS,
    })),
  }),
  banner(-1, 3.28),
  section('dummy-continue', 'continue-chat-circular', {
    label: 'Continue Chat',
    items: BOTS.slice(0, 6),
  }),
  section('dummy-popular', 'bot-grid-2x2', {
    label: 'Popular now',
    card_aspect_ratio: 0.75,
    items: BOTS.slice(0, 4).map((bot, index) => ({
      ...bot,
      tags: TAGS,
      message_count: 48_200 - index * 9_700,
    })),
  }),
  banner(-2, 1.74, 'app://mirelo/tab/stories'),
  newFaces(),
  newFaces(),
  section('dummy-top', 'bot-grid-2x2', {
    label: 'Top this week',
    card_aspect_ratio: 0.75,
    has_more: true,
    items: BOTS.slice(2, 6).map((bot, index) => ({ ...bot, rank: index + 1 })),
  }),
  section('dummy-categories', 'dynamic-image-grid', {
    label: 'Categories',
    grid_config: { columns: 4, max_rows: 2 },
    items: BOTS.slice(0, 8).map(({ slug, name, avatar }, index) => ({
      id: -10 - index,
      name,
      image: avatar,
      link: index < 6 ? chatLink(slug) : 'app://mirelo/tab/challenges',
    })),
  }),
  section('dummy-challenges', 'bot-grid-2x2', {
    label: 'Challenges',
    card_aspect_ratio: 0.75,
    items: BOTS.slice(6).map((bot) => ({
      ...bot,
      bot_type: 'challenger',
      challenge_message_threshold: 10,
      challenge_message_count: 0,
      current_score: 0,
      max_score: 4,
      challenge_status: null,
      button: { label: 'START' },
    })),
  }),
  banner(-3, 3.5, chatLink(BOTS[3]?.slug)),
];
