import { create } from 'zustand';
import { keyboard } from '@/platform/input/keyboard';
import type { StudioDraftFields } from '@/services/studio/draftFields';
import { onDraftReplaced, type TextChoice } from '@/services/studio/draftStore';

interface TextQuestion {
  /** What was saved elsewhere, and differs from what is written here. */
  newest: Partial<StudioDraftFields>;
  /** Null when the author wants to look at it first. */
  answer(choice: TextChoice | null): void;
}

export const useTextQuestion = create<{ question: TextQuestion | null }>(() => ({
  question: null,
}));

// The question is about the texts of one story.
onDraftReplaced(() => useTextQuestion.getState().question?.answer(null));

/** Which of their two texts the author wants to keep. */
export function askWhichText(newest: Partial<StudioDraftFields>): Promise<TextChoice | null> {
  void keyboard.dismiss();
  useTextQuestion.getState().question?.answer(null);
  return new Promise((resolve) => {
    const answer = (choice: TextChoice | null) => {
      useTextQuestion.setState({ question: null });
      resolve(choice);
    };
    useTextQuestion.setState({ question: { newest, answer } });
  });
}
