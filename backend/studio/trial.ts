import { isDeepStrictEqual } from 'node:util';
import type { Bot } from '../bots/bot';
import type { BackendDeps } from '../deps';

/** The author's trial of a draft begins anew where readers would now get another story than that. */
export function renewTrial({ chats, scriptFor }: BackendDeps, draft: Bot): void {
  const trial = chats.find(draft.ownerId, draft.id);
  if (trial && !isDeepStrictEqual(trial.state.drawn, scriptFor(draft).drawn)) chats.empty(trial.id);
}
