import type { ShareOptions } from 'react-native';

export interface ShareContent {
  message: string;
  url?: string;
  title?: string;
}

export interface ShareResult {
  action: 'sharedAction' | 'dismissedAction';
  /** Where it went, on the platforms that tell. */
  activityType?: string | null;
}

/** Settles when the sheet has closed. A dismissal is a result, not an error. */
export type OpenShareSheet = (
  content: ShareContent,
  options?: ShareOptions,
) => Promise<ShareResult>;
