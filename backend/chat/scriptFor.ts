import type { Bot } from '../bots/bot';
import type { Script } from '../content/scripts/format/script';
import { scriptOf } from '../content/scripts/scripts';
import type { BackendDeps } from '../deps';
import { createStoryStore } from '../studio/storyStore';

/** What a bot plays in a chat. A story of the studio goes by everything that its author wrote. */
export type ScriptFor = (bot: Bot) => Script;

export function createScriptFor(deps: Pick<BackendDeps, 'bots' | 'database'>): ScriptFor {
  const stories = createStoryStore(deps);
  return (bot) => {
    if (bot.type !== 'story') return scriptOf(bot);
    const { description, prompt } = stories.of(bot);
    return scriptOf({ ...bot, description, prompt });
  };
}
