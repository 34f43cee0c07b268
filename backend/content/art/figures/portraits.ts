import { WIDTH } from '../places/scenery';
import { scenes } from '../places/scenes';
import { group, moved, rimLit } from '../svg';
import { cast, type Portrait } from './cast';
import { ensemble } from './ensemble';

/** By the slug of the sample bot. */
export const portraits = (): Record<string, Portrait> => ({ ...cast(), ...ensemble() });

export function portraitOf(slug: string): Portrait {
  const portrait = portraits()[slug];
  if (!portrait) throw new Error(`Nobody has drawn ${slug}.`);
  return portrait;
}

export function groundOf({ scene, hue }: Portrait): string {
  return hue ? group(scenes[scene](), `style="filter: hue-rotate(${hue}deg)"`) : scenes[scene]();
}

/** In the light of its scene. Without a place it stands as on its cover. */
export function figureOf(
  { figure, light }: Portrait,
  [x, y, scale] = [WIDTH / 2, 650, 1.42],
): string {
  return moved(rimLit(figure, light.color, light.from === 'left' ? 6 : -6, 4), x, y, scale);
}
