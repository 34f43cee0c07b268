import type { StudioDraft } from '@/services/studio/draftStore';
import { cutToLength } from '@/values/text';
import type { StudioLimits } from '../draft/constants';
import type { GeneratedIntro, IntroInputs, PromptInputs } from './generationRequests';

/** What a press on a generate button would send, and whether the author's own words would go. */
export interface GenerationPlan<Inputs> {
  inputs: Inputs;
  overwritesAuthor: boolean;
}

export function planPromptGeneration(draft: StudioDraft): GenerationPlan<PromptInputs> {
  const botPromptInput = draft.prompt.trim();
  return {
    inputs: { botPromptInput },
    overwritesAuthor: draft.promptEditedByUser && botPromptInput !== '',
  };
}

/** The play guide is sent along but never replaced, so it is no reason to ask. */
export function planIntroGeneration(draft: StudioDraft): GenerationPlan<IntroInputs> {
  const introMessageInput = draft.openingMessage.trim();
  const userDescriptionInput = draft.shortDescription.trim();
  return {
    inputs: { introMessageInput, playGuideInput: draft.playGuide.trim(), userDescriptionInput },
    overwritesAuthor: draft.introEditedByUser && introMessageInput + userDescriptionInput !== '',
  };
}

export function clampGeneratedPrompt(prompt: string, limits: StudioLimits): string {
  return clampToFieldMax(prompt, limits.story_prompt);
}

export function clampGeneratedIntro(intro: GeneratedIntro, limits: StudioLimits): GeneratedIntro {
  const { openingMessage, shortDescription } = intro;
  return {
    openingMessage: clampToFieldMax(openingMessage, limits.opening_message),
    shortDescription:
      shortDescription && clampToFieldMax(shortDescription, limits.short_description),
  };
}

function clampToFieldMax(text: string, { max }: { max: number }): string {
  return cutToLength(text, max);
}
