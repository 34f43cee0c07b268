/*
 * Builds the requests that concern the user's own account and hands each one to the backend. Most
 * functions shape a body with `postJson` or `postForm`, pass it to `apiFetch` and wrap the promise
 * in `logged`; the push token and profile calls add `reported`. Both profile calls go through
 * `sendProfile`, which reads the stored install attribution before the request and clears it after
 * success. `syncEvents` stands apart: it uses plain `fetch` and turns error statuses into errors
 * itself.
 */
import { deviceInfo } from '@/platform/device/deviceInfo';
import { getInstallationId } from '@/platform/device/installationId';
import {
  clearSingularAttribution,
  consumeDeeplinkPendingForUserConfig,
  getPendingDeepLink,
  getSingularAttribution,
} from '@/platform/storage/storage';
import { getAdvertisingId } from '@/services/advertisingId';
import { apiFetch } from './apiFetch';
import { API_ENDPOINTS, buildUrl } from './endpoints';
import { getAuthHeaders } from './requestHeaders';
import { deepLinkFields, logged, postForm, postJson, reported } from './requestParts';

export interface ProfileExtras {
  bio?: string;
  /** The storage key of an uploaded picture. */
  avatar?: string;
  /** Send the stored install attribution along, and forget it once it has arrived. */
  attachAttribution?: boolean;
}

/**
 * Holds the age as a range, for example 18 to 24, which goes out as `age_lower` and `age_upper`.
 */
export interface MultiStepProfile {
  fullName: string;
  gender: string;
  ageLower: number;
  ageUpper: number;
  deeplink?: string | null;
}

export async function getUserConfig(): Promise<unknown> {
  // Asking for the flag also uses it up, so a link travels with one configuration request. A
  // stored link without the flag is not sent.
  const link = consumeDeeplinkPendingForUserConfig() ? getPendingDeepLink() : null;
  const query = Object.entries(deepLinkFields(link))
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)
    .join('&');
  // Without link fields `query` is the empty string, and the path then stays free of a bare "?".
  const path = API_ENDPOINTS.USER_CONFIG + (query && `?${query}`);
  const headers = { 'device-os-version': String(deviceInfo.apiLevel ?? deviceInfo.systemVersion) };
  return logged('user config', apiFetch(path, { headers }));
}

export async function registerFCM(pushToken: string): Promise<unknown> {
  const installationId = await getInstallationId();
  const advertisingId = await getAdvertisingId();
  // A null or empty advertising id spreads to nothing, so the field is left out of the form.
  const request = postForm({
    fcm_token: pushToken,
    app_instance_id: installationId,
    ...(advertisingId && { advertising_id: advertisingId }),
  });
  return reported(logged('register push token', apiFetch(API_ENDPOINTS.REGISTER_FCM, request)));
}

/** Creates the profile, and later changes it: the name, gender and age always go along. */
export async function completeOnboarding(
  fullName: string,
  gender: string,
  age?: number | null,
  deeplink?: string | null,
  { bio, avatar, attachAttribution = false }: ProfileExtras = {},
): Promise<unknown> {
  // A null age becomes undefined and drops out of the JSON, as do a missing bio and avatar. An
  // empty bio is kept, so an edit can blank it.
  const profile = {
    full_name: fullName,
    gender,
    age: age ?? undefined,
    ...deepLinkFields(deeplink),
    bio,
    avatar,
  };
  return sendProfile(profile, attachAttribution);
}

export async function completeOnboardingMultiStep(profile: MultiStepProfile): Promise<unknown> {
  return sendProfile(
    {
      full_name: profile.fullName,
      gender: profile.gender,
      age_lower: profile.ageLower,
      age_upper: profile.ageUpper,
      ...deepLinkFields(profile.deeplink),
    },
    true,
  );
}

async function sendProfile(profile: object, attachAttribution: boolean): Promise<unknown> {
  const attribution = attachAttribution ? getSingularAttribution() : null;
  const request = postJson({ ...profile, singular_attribution: attribution ?? undefined });
  // The await has to come before the clearing: a failed request throws here, and the attribution
  // stays stored for the next try.
  const answer = await reported(logged('onboarding', apiFetch(API_ENDPOINTS.ONBOARDING, request)));
  if (attachAttribution) clearSingularAttribution();
  return answer;
}

export async function submitAppRating(
  rating: number,
  event = 'bot_message_nudge',
): Promise<unknown> {
  const request = postJson({ rating, event });
  return logged('rate app', apiFetch(API_ENDPOINTS.USER_RATING, request));
}

/** For events that the server is to note by itself. */
export async function registerEvents(events: readonly string[]): Promise<unknown> {
  const request = postJson({ events });
  return logged('register events', apiFetch(API_ENDPOINTS.REGISTER_EVENTS, request));
}

/**
 * Tells the backend which one-time events have fired. Runs in the background, so a 401 must neither
 * refresh the token nor end the session.
 */
export async function syncEvents(events: readonly string[]): Promise<unknown> {
  // `headers` comes after the spread so that the signed headers replace any that `postJson`
  // brings.
  const response = await fetch(buildUrl(API_ENDPOINTS.SYNC_EVENTS), {
    ...postJson({ events }),
    headers: await getAuthHeaders(),
  });
  // Read before the status check, because a refusal carries its message in the body.
  const answer = await response.json();
  if (!response.ok) throw new Error(answer?.error_message || 'Failed to register events');
  return answer;
}

export async function setLanguage(language: string): Promise<unknown> {
  const request = postJson({ language });
  return logged('set chat language', apiFetch(API_ENDPOINTS.SET_LANGUAGE, request));
}

export async function deleteAccount(): Promise<unknown> {
  return logged('delete account', apiFetch(API_ENDPOINTS.DELETE_ACCOUNT, { method: 'DELETE' }));
}

export async function clearHistory(): Promise<unknown> {
  return logged('clear history', apiFetch(API_ENDPOINTS.CLEAR_HISTORY, { method: 'POST' }));
}
