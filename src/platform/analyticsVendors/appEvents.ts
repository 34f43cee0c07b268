import { createCallLog } from './callLog';

export type StandardEvent =
  'CompletedRegistration' | 'AchievedLevel' | 'ViewedContent' | 'Rated' | 'CompletedTutorial';

export type StandardParameter =
  | 'RegistrationMethod'
  | 'ContentID'
  | 'ContentType'
  | 'Currency'
  | 'Level'
  | 'MaxRatingValue'
  | 'Success';

export interface StandardEventDetails {
  valueToSum?: number;
  parameters: Partial<Record<StandardParameter, string | number>>;
}

export const appEventCalls = createCallLog();

/** Reports a milestone under one of the advertising network's standard event names. */
export function logStandardEvent(event: StandardEvent, details: StandardEventDetails): void {
  appEventCalls.add('logEvent', event, details);
}

/** Hands over at once what was kept for the next batch. */
export function flushStandardEvents(): void {
  appEventCalls.add('flush');
}
