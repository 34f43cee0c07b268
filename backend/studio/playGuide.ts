import type { PageFlags } from '../content/scripts/format/page';
import type { Story } from './storyStore';

/** What a story's conversation page says of the guide that its author wrote. */
export function playGuideFlags({ bot, playGuide }: Story): PageFlags {
  if (!playGuide) return {};
  return {
    show_chat_play_guide: true,
    play_guide_doc: {
      header: { label: 'Play Guide' },
      content: { type: 'text', title: bot.name, description: playGuide },
    },
  };
}
