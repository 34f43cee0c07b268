/*
 * Holds back a pick until the host has answered whether it captured the card, then commits it
 * either way. At most one pick is pending, and answer, timeout, cancel and newer pick each take it
 * out through takePending, so it is committed or aborted once.
 */
import { createStore } from 'zustand';
import { Timer } from '@/platform/lifecycle/Timer';
import type { PrepareSelection } from '../pick';
import type { CaptureAnswer, HostHandle } from './hostTypes';
import { suggestionNativeId } from './nativeIds';

/** After this long the pick is sent without the host. */
const ANSWER_MS = 300;

/** Has the host capture the picked card before the pick takes it away. */
export class SelectionHandoff {
  /** The host holds a captured card. */
  readonly isActive = createStore(() => false);
  private host: HostHandle | null = null;
  private requests = 0;
  private pending: { request: string; commit: () => boolean; abort: () => void } | null = null;
  private readonly patience = new Timer();

  constructor(private readonly isSupported: boolean) {}

  readonly attach = (host: HostHandle | null): void => {
    this.host = host;
  };

  readonly prepare: PrepareSelection = (id, commit, abort) => {
    if (!this.isSupported) return void commit();
    this.takePending()?.abort();
    this.requests += 1;
    const request = `${this.requests}`;
    const goWithout = () => this.onNativeSelectionCaptured({ request, captured: false });
    // Must be set before the host is asked, since a host may answer within the captureSelection
    // call itself.
    this.pending = { request, commit, abort };
    this.patience.start(ANSWER_MS, () => {
      this.host?.cancelSelection();
      goWithout();
    });
    if (!this.host?.captureSelection(request, suggestionNativeId(id))) goWithout();
  };

  readonly onNativeSelectionCaptured = ({ request, captured }: CaptureAnswer): void => {
    // Drops late answers: with "2" pending, or nothing at all, an answer to "1" has no effect.
    if (request !== this.pending?.request) return;
    const pending = this.takePending();
    // Set ahead of commit, which can then already see whether a card is held. A refused commit
    // undoes it through cancel.
    this.isActive.setState(captured);
    if (!pending?.commit()) this.cancel();
  };

  readonly cancel = (): void => {
    this.takePending()?.abort();
    if (this.isSupported) this.host?.cancelSelection();
    this.isActive.setState(false);
  };

  private takePending() {
    const { pending } = this;
    this.pending = null;
    this.patience.stop();
    return pending;
  }
}
