import type { Bot, BotType } from '../../bots/bot';
import { FENNICK } from './challengers/fennick';
import { KABIR } from './companions/kabir';
import { MEERA } from './companions/meera';
import { ROOK } from './companions/rook';
import type { Script } from './format/script';
import { SHARED_CHALLENGER } from './shared/challenger';
import { SHARED_COMPANION } from './shared/companion';
import { SHARED_STORY } from './shared/story';
import { LIGHTHOUSE } from './stories/lighthouse';

/** By the slug of the sample bot. */
export const OWN_SCRIPTS: ReadonlyMap<string, Script> = new Map<string, Script>([
  ['meera-stargazer', MEERA],
  ['kabir-after-rain', KABIR],
  ['captain-rook', ROOK],
  ['the-last-lighthouse', LIGHTHOUSE],
  ['fennick-riddle-fox', FENNICK],
]);

const SHARED_SCRIPTS: Record<BotType, Script> = {
  role_play: SHARED_COMPANION,
  story: SHARED_STORY,
  challenger: SHARED_CHALLENGER,
};

export const scriptOf = ({ slug, type }: Pick<Bot, 'slug' | 'type'>): Script =>
  OWN_SCRIPTS.get(slug) ?? SHARED_SCRIPTS[type];
