import { apiLogger } from '@/platform/diagnostics/logger';
import { getPendingInstallSource } from '@/platform/storage/storage';
import { logError } from '@/services/crashReporting';
import type { ApiRequest } from './apiFetch';

export function postJson(body: object): ApiRequest {
  return { method: 'POST', body: JSON.stringify(body) };
}

export function postForm(fields: Record<string, string>): ApiRequest {
  const body = new FormData();
  for (const [name, value] of Object.entries(fields)) body.append(name, value);
  return { method: 'POST', body };
}

/** A query string of the parameters that have a value, form-encoded: a space becomes "+". */
export function formQuery(parameters: Record<string, string | number | null | undefined>): string {
  const query = new URLSearchParams();
  for (const [name, value] of Object.entries(parameters)) {
    if (value !== null && value !== undefined) query.append(name, String(value));
  }
  return `?${query}`;
}

/** The fields that tell the backend which link brought the user; none without a link. */
export function deepLinkFields(deeplink: string | null | undefined): Record<string, string> {
  if (!deeplink) return {};
  return { deeplink, install_source: getPendingInstallSource() ?? 'deeplink' };
}

/** Shows an answer in the developer log. */
export async function logged<T>(label: string, answer: Promise<T>): Promise<T> {
  const value = await answer;
  apiLogger.log(label, value);
  return value;
}

/** Sends a failure to crash reporting on its way to the caller. */
export async function reported<T>(answer: Promise<T>): Promise<T> {
  try {
    return await answer;
  } catch (error) {
    logError(error);
    throw error;
  }
}
