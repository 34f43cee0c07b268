/*
 * Builds the banners, the category tiles and the nudge card, which travel among the bots in the
 * feed. Their ids are negative: -1 for the nudge, -2 for a banner's item, and -10 downwards for
 * tiles.
 */
import type { Section } from './feed';

/* What home shows that is no bot. The pictures are drawn by `content/art/homeArt.ts`. */

const picture = (origin: string, name: string) => `${origin}/media/home/${name}.webp`;

/**
 * The slug also names the picture: `challenges` gives `banner-challenges` and
 * `/media/home/banner-challenges.webp`. Every banner's item has the id -2, so only the slug tells
 * two of them apart.
 */
export function banner(origin: string, name: string, title: string, link: string): Section {
  const slug = `banner-${name}`;
  return {
    slug,
    type: 'image-banner',
    aspect_ratio: 2.6,
    items: [{ id: -2, slug, name: title, image: picture(origin, slug), action: 'navigate', link }],
  };
}

export function categories(origin: string): Section {
  const tiles = [
    { name: 'Stories', link: 'app://mirelo/tab/stories' },
    { name: 'Friends', link: 'app://mirelo/tab/companions' },
    { name: 'Games', link: 'app://mirelo/tab/challenges' },
    { name: 'Novels', link: 'app://mirelo/tab/novels' },
    { name: 'Romance', link: 'app://mirelo/chat/kabir-after-rain' },
    { name: 'Mystery', link: 'app://mirelo/chat/zoya-case-no-9' },
    { name: 'About', link: `${origin}/about?useDarkTheme=true` },
    { name: 'Help', link: `${origin}/faq?useDarkTheme=true`, open_external: true },
  ];
  return {
    slug: 'categories',
    type: 'dynamic-image-grid',
    label: 'Find your mood',
    grid_config: { columns: 4, max_rows: 2 },
    items: tiles.map((tile, index) => {
      // `Stories` becomes `tile-stories`, which names the picture too, so renaming a tile calls
      // for a new picture.
      const slug = `tile-${tile.name.toLowerCase()}`;
      // The app measures the pictures of the second row.
      const aspect = index < 4 && { image_aspect_ratio: 1.25 };
      // The eight tiles get the ids -10 to -17. From the fifth tile on `aspect` is false, and
      // spreading it adds nothing.
      return { id: -10 - index, slug, image: picture(origin, slug), ...aspect, ...tile };
    }),
  };
}

/**
 * This is an item and not a section: the companions tab passes it on as an `inset`, so it takes no
 * part in the paging.
 */
export function notificationNudge(origin: string) {
  return {
    id: -1,
    slug: 'notification-nudge-card',
    type: 'notification-nudge',
    action: { type: 'notification_permission' },
    background_image: picture(origin, 'nudge'),
    title: 'Never miss a reply',
    description: 'Hear from your characters when they write',
    buttonText: 'Allow',
  };
}
