import { create } from 'zustand';
import { baseUrl } from '@/config/buildConfig';

export interface LoggedRequest {
  id: string;
  method: string;
  /** Path and query for the app's own server, with the host for every other. */
  address: string;
  /** Milliseconds since the epoch. */
  startedAt: number;
  /** The status of the answer, or why there is none. */
  outcome: number | 'pending' | 'aborted' | 'failed';
  /** Until the answer began. */
  durationMs?: number;
}

interface RequestLogState {
  /** Newest first. */
  requests: readonly LoggedRequest[];
  clear(): void;
}

export const MAX_REQUESTS = 200;

export const useRequestLog = create<RequestLogState>()((set) => ({
  requests: [],
  clear: () => set({ requests: [] }),
}));

let isStarted = false;
let lastRequestId = 0;

/**
 * Lists every `fetch` from now on. Headers and bodies are never looked at, since they hold tokens,
 * codes and what people write.
 */
export function startRequestInspector(): void {
  if (isStarted) return;
  isStarted = true;

  const send = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    if (isCodeOfApp(input)) return send(input, init);
    const settle = logRequest(input, init);
    try {
      const response = await send(input, init);
      settle(response.status);
      return response;
    } catch (error) {
      settle(error instanceof Error && error.name === 'AbortError' ? 'aborted' : 'failed');
      throw error;
    }
  };
}

/** The development server delivers each part of the app when it is first needed. */
function isCodeOfApp(input: RequestInfo | URL): boolean {
  return typeof input === 'string' && input.includes('.bundle?');
}

function logRequest(
  input: RequestInfo | URL,
  init: RequestInit | undefined,
): (outcome: LoggedRequest['outcome']) => void {
  const request = typeof input === 'object' && 'url' in input ? input : null;
  lastRequestId += 1;
  const entry: LoggedRequest = {
    id: String(lastRequestId),
    method: (init?.method ?? request?.method ?? 'GET').toUpperCase(),
    address: describeAddress(request?.url ?? String(input)),
    startedAt: Date.now(),
    outcome: 'pending',
  };
  useRequestLog.setState(({ requests }) => ({
    requests: [entry, ...requests].slice(0, MAX_REQUESTS),
  }));

  return (outcome) => {
    const settled = { ...entry, outcome, durationMs: Date.now() - entry.startedAt };
    useRequestLog.setState(({ requests }) => ({
      requests: requests.map((other) => (other.id === entry.id ? settled : other)),
    }));
  };
}

/** Says where a request goes without the values that its query carries. */
function describeAddress(address: string): string {
  try {
    const { protocol, origin, pathname, searchParams } = new URL(address, baseUrl || undefined);
    // The rest of the others is a local file, or the content itself.
    if (!/^https?:$/.test(protocol)) return protocol;

    const query = [...searchParams].map(([name, value]) => `${name}=${describeValue(value)}`);
    const path = query.length > 0 ? `${pathname}?${query.join('&')}` : pathname;
    return baseUrl && origin === new URL(baseUrl).origin ? path : origin + path;
  } catch {
    return '(no valid address)';
  }
}

/** Page numbers and sizes; codes and phone numbers are longer. */
function describeValue(value: string): string {
  return /^\d{1,3}$/.test(value) ? value : '…';
}
