/*
 * Requests a one-time code, exchanges that code or a Truecaller proof for a sign-in answer, and
 * gets web page tokens. The three sign-in calls pass `auth: false`, as there is no session yet,
 * and log a failure before they rethrow it unchanged. Answers typed as holding a token are logged
 * by selected fields only.
 */
import { apiLogger } from '@/platform/diagnostics/logger';
import { apiFetch } from './apiFetch';
import { API_ENDPOINTS } from './endpoints';
import { deepLinkFields, logged, postForm, postJson } from './requestParts';

export interface SignInAnswer {
  success?: boolean;
  /** A custom token that the identity provider takes for a session. */
  token?: string;
  is_new_user?: boolean;
  /** Truecaller cannot serve this user; another sign-in method must. */
  fallback?: unknown;
}

export interface TruecallerProof {
  authorizationCode: string;
  codeVerifier: string;
  deeplink?: string | null;
}

export interface WebViewTokenAnswer {
  success?: boolean;
  token?: string;
}

/**
 * Only `getWebViewToken` sets a deadline of its own; the sign-in calls leave it to `apiFetch`.
 */
const WEBVIEW_TOKEN_DEADLINE_MS = 8_000;

/** `phoneNumber` carries its country prefix. */
export async function sendOTP(phoneNumber: string): Promise<unknown> {
  const request = postForm({ source: 'phone', phone_number: phoneNumber });
  try {
    return await logged(
      'send OTP',
      apiFetch(
        API_ENDPOINTS.SEND_OTP,
        { ...request, headers: { 'build-variant': 'prod' } },
        { auth: false },
      ),
    );
  } catch (error) {
    apiLogger.log('sendOTP', error);
    throw error;
  }
}

export async function verifyOTP(
  phoneNumber: string,
  code: string,
  deeplink?: string | null,
): Promise<SignInAnswer> {
  // Without a deeplink the form has just the three fields above the spread; with one, `deeplink`
  // and `install_source` join them.
  const request = postForm({
    source: 'phone',
    phone_number: phoneNumber,
    otp: code,
    ...deepLinkFields(deeplink),
  });
  try {
    const answer = await apiFetch<SignInAnswer>(API_ENDPOINTS.VERIFY_OTP, request, { auth: false });
    logOutcome('verify OTP', answer);
    return answer;
  } catch (error) {
    apiLogger.log('OTP verify error', error);
    throw error;
  }
}

export async function verifyTruecaller(proof: TruecallerProof): Promise<SignInAnswer> {
  const request = postJson({
    authorization_code: proof.authorizationCode,
    code_verifier: proof.codeVerifier,
    ...deepLinkFields(proof.deeplink),
  });
  try {
    // `postJson` sets no headers, and the unauthenticated ones name no content type, so the JSON
    // body is declared here. The forms of the other sign-in calls must not do this, as their type
    // carries a boundary.
    const answer = await apiFetch<SignInAnswer>(
      API_ENDPOINTS.VERIFY_TRUECALLER,
      { ...request, headers: { 'Content-Type': 'application/json' } },
      { auth: false },
    );
    logOutcome('verify Truecaller', answer);
    return answer;
  } catch (error) {
    apiLogger.log('Truecaller verify error', error);
    throw error;
  }
}

/** A token that signs the user in on one web page of ours. */
export async function getWebViewToken(requiredLink: string): Promise<WebViewTokenAnswer> {
  const answer = await apiFetch<WebViewTokenAnswer>(
    API_ENDPOINTS.WEBVIEW_TOKEN,
    postJson({ required_link: requiredLink }),
    { deadlineMs: WEBVIEW_TOKEN_DEADLINE_MS },
  );
  // Leaves the token out of the log. The `?.` allows for an empty answer, which the type does not
  // mention.
  apiLogger.log('web view token', { success: answer?.success });
  return answer;
}

/** The whole answer would put a token into the log. */
function logOutcome(label: string, answer: SignInAnswer | null): void {
  // Spreading `false` adds nothing, so `is_new_user` shows up only after a success: `{ success:
  // true, token: 't', is_new_user: false }` is logged without `token`, and a `null` answer as
  // `success: undefined` alone.
  apiLogger.log(label, {
    success: answer?.success,
    ...(answer?.success === true && { is_new_user: answer.is_new_user }),
  });
}
