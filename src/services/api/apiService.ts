import * as accountCalls from './accountCalls';
import * as chatCalls from './chatCalls';
import * as contentCalls from './contentCalls';
import * as mediaUploads from './mediaUploads';
import * as signInCalls from './signInCalls';

/**
 * The backend calls that no feature owns. Each resolves with the backend's answer as it came, which
 * its reader checks, and rejects as `apiFetch` does.
 */
export const apiService = {
  ...signInCalls,
  ...accountCalls,
  ...chatCalls,
  ...contentCalls,
  ...mediaUploads,
};
