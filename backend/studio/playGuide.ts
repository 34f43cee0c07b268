import type { PageFlags } from '../content/scripts/format/page';
import type { Drawn } from '../content/scripts/format/script';
import type { Story } from './storyStore';

/** What a story's conversation page says of the guide: the one with which its reader has begun. */
export function playGuideFlags({ bot, ...notes }: Story, drawn?: Drawn): PageFlags {
  const playGuide = drawn?.guide ?? notes.playGuide;
  if (!playGuide) return {};
  return {
    show_chat_play_guide: true,
    play_guide_doc: {
      header: { label: 'Play Guide' },
      content: { type: 'text', title: bot.name, description: playGuide },
    },
  };
}
