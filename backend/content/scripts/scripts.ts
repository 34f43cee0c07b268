import type { Bot, BotType } from '../../bots/bot';
import type { Script } from './format/script';
import { SHARED_CHALLENGER } from './shared/challenger';
import { SHARED_COMPANION } from './shared/companion';
import { SHARED_STORY } from './shared/story';

/** By the slug of the sample bot. */
export const OWN_SCRIPTS: ReadonlyMap<string, Script> = new Map<string, Script>([]);

const SHARED_SCRIPTS: Record<BotType, Script> = {
  role_play: SHARED_COMPANION,
  story: SHARED_STORY,
  challenger: SHARED_CHALLENGER,
};

export const scriptOf = ({ slug, type }: Pick<Bot, 'slug' | 'type'>): Script =>
  OWN_SCRIPTS.get(slug) ?? SHARED_SCRIPTS[type];
