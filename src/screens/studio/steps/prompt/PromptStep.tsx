/*
 * Renders the studio step in which the author types a story prompt or has one generated. Typing
 * goes straight to the draft store through `editPrompt`; a generated text goes through a clamp
 * first and then into the same store. While a request runs, the field is locked and covered, so
 * typing and the result cannot overwrite each other.
 */
import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStudioPrerequisite } from '@/screens/studio/api/prerequisite';
import type { StepFormProps } from '@/screens/studio/draft/validation';
import { StudioDraftTextArea } from '@/screens/studio/fields/StudioDraftTextArea';
import { AIGenerateButton } from '@/screens/studio/generation/AIGenerateButton';
import { GeneratingOverlay } from '@/screens/studio/generation/GeneratingOverlay';
import { useGeneratePrompt } from '@/screens/studio/generation/generationRequests';
import {
  clampGeneratedPrompt,
  planPromptGeneration,
} from '@/screens/studio/generation/generationRules';
import { useStepGeneration } from '@/screens/studio/generation/useStepGeneration';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { spacing } from '@/theme/theme';
import { PromptTipsAccordion } from './tips/PromptTipsAccordion';

/**
 * Read once, when the module loads. This read does not subscribe the step to the draft, so it
 * causes no render when the text changes.
 */
const { editPrompt, applyGeneratedPrompt } = useStudioDraftStore.getState();

export function PromptStep({ errors }: StepFormProps) {
  const { limits, placeholders } = useStudioPrerequisite();
  const { isGenerating, button, errorFor, markTouched } = useStepGeneration({
    errors,
    mutation: useGeneratePrompt(),
    plan: planPromptGeneration,
    // A generated text is not typed, so it is fitted to the limits here before it enters the
    // draft.
    apply: (prompt) => applyGeneratedPrompt(clampGeneratedPrompt(prompt, limits)),
  });
  // The tips and their players are most of the step: the form does not wait for them.
  const showsTips = useDeferredValue(true, false);

  // The draft knows this field as `prompt`, while limits, placeholders and errors know it as
  // `story_prompt`; the two keys are not interchangeable.
  return (
    <View style={styles.step}>
      <AIGenerateButton label="Generate Prompt using AI" {...button} />
      <StudioDraftTextArea
        field="prompt"
        label="Story prompt"
        required
        showCounter
        minHeight={80}
        placeholder={placeholders.story_prompt}
        maxLength={limits.story_prompt.max}
        editable={!isGenerating}
        errorMessage={errorFor('story_prompt')}
        fieldOverlay={<GeneratingOverlay visible={isGenerating} />}
        onChangeText={editPrompt}
        onBlur={() => markTouched('story_prompt')}
      />
      {showsTips && <PromptTipsAccordion />}
    </View>
  );
}

const styles = StyleSheet.create({
  step: { gap: spacing.lg },
});
