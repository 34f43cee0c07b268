import type { ComponentType } from 'react';
import type { StudioStepKey } from '@/services/studio/draftFields';
import type { StepFormProps } from '../draft/validation';
import { BasicsStep } from '../steps/basics/BasicsStep';
import { PreviewStep } from '../steps/preview/PreviewStep';

export const STEP_FORMS: Partial<Record<StudioStepKey, ComponentType<StepFormProps>>> = {
  basics: BasicsStep,
  preview: PreviewStep,
};
