import { createStore } from 'zustand';

/**
 * Counts the user's turns that the bot still owes an answer. Suggestions must not show meanwhile,
 * and those asked for before the latest turn are out of date.
 */
export class ResponseCycles {
  readonly store = createStore(() => ({ isResponseGenerating: false }));
  private pendingUserResponseCycles = 0;
  /** Suggestions have been asked for since the latest turn, and have not come. */
  private isRequestOutstanding = false;

  isGenerating(): boolean {
    return this.pendingUserResponseCycles > 0;
  }

  armResponseCycle(): void {
    this.clearGenerationRequest();
    this.setPending(this.pendingUserResponseCycles + 1);
  }

  settleResponseCycle(): void {
    if (this.isGenerating()) this.setPending(this.pendingUserResponseCycles - 1);
  }

  resetResponseCycles(): void {
    this.clearGenerationRequest();
    this.setPending(0);
  }

  markGenerationRequested(): void {
    this.isRequestOutstanding = true;
  }

  clearGenerationRequest(): void {
    this.isRequestOutstanding = false;
  }

  canAcceptGeneration(): boolean {
    return this.isRequestOutstanding && !this.isGenerating();
  }

  private setPending(pending: number): void {
    const wasGenerating = this.isGenerating();
    this.pendingUserResponseCycles = pending;
    const isResponseGenerating = this.isGenerating();
    if (isResponseGenerating !== wasGenerating) this.store.setState({ isResponseGenerating });
  }
}
