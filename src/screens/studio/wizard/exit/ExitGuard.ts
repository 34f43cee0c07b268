import { createStore } from 'zustand';
import { keyboard } from '@/platform/input/keyboard';
import type { StepLeftOut } from '@/screens/studio/draft/savePlan';

export type ExitMode = 'exit' | 'stepMove';

interface ExitSheet {
  visible: boolean;
  mode: ExitMode;
  /** These are fixed as the sheet opens, so that it stays what it is. */
  canSave: boolean;
  stepLeftBehind: string | null;
  leftOut: readonly StepLeftOut[];
  isSaving: boolean;
}

/** What a request would leave, as it stands at that moment: the step, or the whole story. */
export interface GuardedStep {
  hasUnsavedChanges: boolean;
  /** The label of another step, if only others have unsaved changes. */
  stepLeftBehind: string | null;
  canSave: boolean;
  /** What cannot be saved yet. */
  leftOut: readonly StepLeftOut[];
  /** Whether it succeeded. */
  save(): Promise<boolean>;
}

/** Holds back every way out that leaves unsaved changes behind, until the author has decided. */
export class ExitGuard {
  readonly sheet = createStore<ExitSheet>(() => ({
    visible: false,
    mode: 'exit',
    canSave: false,
    stepLeftBehind: null,
    leftOut: [],
    isSaving: false,
  }));
  /** Each opening of the sheet has its own: a save that outlives it carries nothing out. */
  private pending: { mode: ExitMode; action: () => void } | null = null;
  private skipsNextRemoval = false;

  request(step: GuardedStep, mode: ExitMode, action: () => void): void {
    if (this.pending) return;
    if (step.hasUnsavedChanges) this.ask(step, mode, action);
    else action();
  }

  /** True when the screen's removal must be stopped; the action then repeats it. */
  requestRemoval(step: GuardedStep, action: () => void): boolean {
    if (this.skipsNextRemoval) {
      this.skipsNextRemoval = false;
      return false;
    }
    if (!this.pending && step.hasUnsavedChanges) this.ask(step, 'exit', action);
    return this.pending !== null;
  }

  close(): void {
    this.pending = null;
    this.sheet.setState({ visible: false });
  }

  proceed(): void {
    const { pending } = this;
    this.close();
    if (pending?.mode === 'exit') this.skipsNextRemoval = true;
    pending?.action();
  }

  async saveAndProceed(step: GuardedStep): Promise<void> {
    const { pending } = this;
    if (!pending || this.sheet.getState().isSaving) return;
    if (!step.hasUnsavedChanges) return this.proceed();

    this.sheet.setState({ isSaving: true });
    const isSaved = await step.save();
    this.sheet.setState({ isSaving: false });
    if (isSaved && this.pending === pending) this.proceed();
  }

  private ask(step: GuardedStep, mode: ExitMode, action: () => void): void {
    this.pending = { mode, action };
    void keyboard.dismiss();
    const { canSave, stepLeftBehind, leftOut } = step;
    this.sheet.setState({ visible: true, mode, canSave, stepLeftBehind, leftOut });
  }
}
