/*
 * Puts a generate button above the three intro fields and connects both to the same generation
 * state. A press sends the trimmed texts, and the reply is cut to the limits before it enters the
 * draft. The fields read their texts from the store, so nothing is passed down after a reply
 * except the end of the generating state.
 */
import { StyleSheet, View } from 'react-native';
import { S } from '@/platform/display/scaling';
import { useStudioPrerequisite } from '@/screens/studio/api/prerequisite';
import type { StepFormProps } from '@/screens/studio/draft/validation';
import { AIGenerateButton } from '@/screens/studio/generation/AIGenerateButton';
import { useGenerateIntro } from '@/screens/studio/generation/generationRequests';
import {
  clampGeneratedIntro,
  planIntroGeneration,
} from '@/screens/studio/generation/generationRules';
import { useStepGeneration } from '@/screens/studio/generation/useStepGeneration';
import { AlignmentSpacer } from '@/screens/studio/wizard/scroll/AlignmentSpacer';
import { useAlignFieldsToTop } from '@/screens/studio/wizard/scroll/useAlignFieldsToTop';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { spacing } from '@/theme/theme';
import { INTRO_FIELD_NAMES, INTRO_FIELDS, IntroField } from './IntroField';

/**
 * Actions can be taken once at load because they do not depend on the draft's current values.
 */
const { applyGeneratedIntro } = useStudioDraftStore.getState();

export function IntroStep({ errors }: StepFormProps) {
  const { limits } = useStudioPrerequisite();
  // Gives one alignment for each name in the list, so the lookup by name in the map below finds an
  // entry for every field.
  const { fields, spacerHeight } = useAlignFieldsToTop(INTRO_FIELD_NAMES, spacing.sm, 'top');
  const { isGenerating, button, errorFor, markTouched } = useStepGeneration({
    errors,
    mutation: useGenerateIntro(),
    plan: planIntroGeneration,
    // With a limit of 500, an opening message of 520 characters is stored as 500. A missing short
    // description stays undefined, and the author's own is kept.
    apply: (intro) => applyGeneratedIntro(clampGeneratedIntro(intro, limits)),
  });

  return (
    <View style={styles.step}>
      <AIGenerateButton
        label="Generate intro details using AI"
        containerStyle={styles.button}
        {...button}
      />
      {INTRO_FIELD_NAMES.map((name) => (
        <IntroField
          key={name}
          name={name}
          alignment={fields[name]}
          isGenerating={isGenerating}
          errorMessage={errorFor(INTRO_FIELDS[name].key)}
          onLeave={markTouched}
        />
      ))}
      <AlignmentSpacer height={spacerHeight} />
    </View>
  );
}

const styles = StyleSheet.create({
  step: { gap: spacing.lg },
  button: { marginHorizontal: S(28) },
});
