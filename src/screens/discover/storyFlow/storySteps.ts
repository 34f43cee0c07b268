import * as v from 'valibot';
import { listOf, orMissing, textOrNumber } from '@/values/lenient';
import { AUTO_ADVANCE_MS } from './storyFlowConstants';

const stepSchema = v.object({
  type: v.picklist(['video', 'image', 'audio']),
  url: v.pipe(textOrNumber, v.nonEmpty()),
  /** In seconds. */
  duration: orMissing(v.number()),
});

export type StoryFlowStep = v.InferOutput<typeof stepSchema>;

/** The assets that can be played, in their order. */
export function stepsOf(assets: unknown): StoryFlowStep[] {
  return Array.isArray(assets) ? v.parse(listOf(stepSchema), assets) : [];
}

/** In milliseconds. A story without steps waits as long as for a picture. */
export function lengthOf(step: StoryFlowStep | undefined): number {
  return step?.type === 'video' && step.duration
    ? Math.max(0, step.duration * 1000)
    : AUTO_ADVANCE_MS;
}
