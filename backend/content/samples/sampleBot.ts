import type { Bot } from '../../bots/bot';
import type { SampleCreatorId } from './creators';

/** What is written by hand of a sample bot. Its pictures are named after its slug. */
export interface SampleBot
  extends Pick<Bot, 'id' | 'slug' | 'name' | 'tagline' | 'tags' | 'dominantColor' | 'opening'> {
  creator: SampleCreatorId;
  isNovel?: true;
}
