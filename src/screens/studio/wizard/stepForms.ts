/*
 * Gives each step key the component that draws its form; the `Record` type makes a new key a
 * compile error here until it has one.
 */
import type { ComponentType } from 'react';
import type { StudioStepKey } from '@/services/studio/draftFields';
import type { StepFormProps } from '../draft/validation';
import { BasicsStep } from '../steps/basics/BasicsStep';
import { IntroStep } from '../steps/intro/IntroStep';
import { PreviewStep } from '../steps/preview/PreviewStep';
import { PromptStep } from '../steps/prompt/PromptStep';

export const STEP_FORMS: Record<StudioStepKey, ComponentType<StepFormProps>> = {
  basics: BasicsStep,
  prompt: PromptStep,
  intro: IntroStep,
  preview: PreviewStep,
};
