import { createStore } from 'zustand';
import {
  type ChallengeRecord,
  type ChallengeUpdate,
  challengeAfterAnswer,
  challengeOfPage,
  NO_CHALLENGE,
} from './challengeRecord';

/** Keeps the score of a chat that is a game, and decides on the device when it is won or lost. */
export class ChallengeMode {
  readonly store = createStore<ChallengeRecord>(() => NO_CHALLENGE);

  readonly initFromHistory = (page: Readonly<Record<string, unknown>>): void => {
    this.store.setState((held) => challengeOfPage(held, page), true);
  };

  readonly updateFromResponse = (data: Readonly<Record<string, unknown>>): ChallengeUpdate => {
    const { record, update } = challengeAfterAnswer(this.store.getState(), data);
    this.store.setState(record, true);
    return update;
  };

  readonly handleGiveUp = (): void => {
    this.store.setState({ challengeStatus: 'given_up', shouldShowFail: true });
  };

  readonly dismissWin = (): void => this.store.setState({ shouldShowWin: false });

  readonly dismissFail = (): void => this.store.setState({ shouldShowFail: false });
}
