/*
 * Puts together the content of the tips card as a new plain object on each call. Wording and order
 * are fixed; only the media links vary, since each goes through `mediaUrl` with the caller's
 * origin. The first two items carry no `type`, unlike the rest.
 */
import { mediaUrl } from '../http/caller';

/** The tips card of the studio's prompt step. `art/promptTipMedia.ts` makes its media. */
export function promptTipsDocument(origin: string) {
  // Takes a path below /media/ without a leading slash: 'icons/spark.svg' is passed on as
  // '/media/icons/spark.svg'.
  const media = (file: string) => mediaUrl(origin, `/media/${file}`);
  return {
    title: 'How to write a great prompt',
    subtitle: 'Rather write it yourself? Start here.',
    items: [
      { title: 'Set the scene.', subtitle: 'Say where and when it happens, in one sharp picture.' },
      { title: 'Define the stakes.', subtitle: 'Give the player something to want, fear or lose.' },
      {
        type: 'video',
        url: media('tips/three-moves.mp4'),
        thumbnail_url: media('tips/three-moves.jpg'),
        duration: 12,
        aspect: 16 / 9,
      },
      {
        type: 'text',
        icon: media('icons/spark.svg'),
        title: 'Be specific.',
        subtitle: 'One odd detail does more than five adjectives.',
      },
      { type: 'image', url: media('tips/vague-and-vivid.jpg'), aspect: 2 },
      {
        type: 'text',
        icon: media('tips/character.webp'),
        title: 'Give them a voice.',
        subtitle: 'Describe how your characters talk, and what they keep to themselves.',
      },
      {
        type: 'video',
        url: media('tips/prompt-at-play.mp4'),
        thumbnail_url: media('tips/prompt-at-play.jpg'),
        autoplay: false,
        muted: false,
      },
    ],
  };
}
