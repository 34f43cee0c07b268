import type { Bot } from '../bots/bot';
import type { Drawn, Script } from '../content/scripts/format/script';
import { scriptOf } from '../content/scripts/scripts';
import type { BackendDeps } from '../deps';
import { createStoryStore } from '../studio/storyStore';

/**
 * What a bot plays in a chat. A story of the studio goes by what was drawn for the chat, or else by
 * everything that its author has written.
 */
export type ScriptFor = (bot: Bot, drawn?: Drawn) => Script;

export function createScriptFor(deps: Pick<BackendDeps, 'bots' | 'database'>): ScriptFor {
  const stories = createStoryStore(deps);
  return (bot, drawn) => {
    if (bot.type !== 'story' || drawn) return scriptOf(bot, drawn);
    const { description, prompt, playGuide } = stories.of(bot);
    return scriptOf({ ...bot, description, prompt, playGuide });
  };
}
