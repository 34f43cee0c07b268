import { asRecord, isRecord } from '@/values/records';
import { SOCKET_EVENTS } from './socketEvents';

/** A sent batch of chat lines whose answer is not complete. */
export interface ResponseAdmission {
  id: number;
  slug: string;
  /** Bot messages still to come; null until the first of them has arrived. */
  remaining: number | null;
}

/** Receives chat answers; an empty slug takes those of every character. */
export interface ResponseConsumer {
  slug: string;
  callback: (frame: unknown) => void;
}

/** Which sent batch awaits an answer, and who wants it. */
export interface ResponseRouting {
  nextResponseAdmissionId: number;
  /** In the order in which the batches were sent. */
  pendingResponseAdmissions: readonly ResponseAdmission[];
  /** The claims: admission id to consumer id. */
  responseAdmissionConsumers: ReadonlyMap<number, string>;
  responseConsumers: ReadonlyMap<string, ResponseConsumer>;
  /** The consumer of the conversation on screen. */
  focusedResponseConsumerId: string | null;
}

export interface RoutedResponse {
  routing: ResponseRouting;
  /** The frame, tagged with the admission that it answers. */
  frame: unknown;
  receiver: ResponseConsumer | null;
}

export const NO_RESPONSES: ResponseRouting = {
  nextResponseAdmissionId: 1,
  pendingResponseAdmissions: [],
  responseAdmissionConsumers: new Map(),
  responseConsumers: new Map(),
  focusedResponseConsumerId: null,
};

/** Forgets everyone; ids go on, so that a late claim cannot hit a newer batch. */
export function dropResponses({ nextResponseAdmissionId }: ResponseRouting): ResponseRouting {
  return { ...NO_RESPONSES, nextResponseAdmissionId };
}

/** Only batches of typed lines are answered in a way that has to be matched. */
export function shouldTrackResponseAdmission(event: string, data: unknown): boolean {
  const { slug, user_messages: lines } = asRecord(data);
  return (
    event === SOCKET_EVENTS.sendMessage &&
    typeof slug === 'string' &&
    Array.isArray(lines) &&
    lines.length > 0
  );
}

export function admitResponse(routing: ResponseRouting, data: unknown): ResponseRouting {
  const id = routing.nextResponseAdmissionId;
  const admission = { id, slug: String(asRecord(data).slug), remaining: null };
  return {
    ...routing,
    nextResponseAdmissionId: id + 1,
    pendingResponseAdmissions: [...routing.pendingResponseAdmissions, admission],
  };
}

/** Finds out which batch a frame answers and who receives it. */
export function routeResponse(routing: ResponseRouting, frame: unknown): RoutedResponse {
  const admission = findAnsweredAdmission(routing.pendingResponseAdmissions, frame);
  if (!admission) return { routing, frame, receiver: consumerOfChat(routing, frame) };

  const claimant = claimantOf(routing, admission.id);
  const advanced = advanceResponseAdmission(admission, frame, claimant !== null);
  return {
    routing: advanced
      ? replaceAdmission(routing, advanced)
      : cancelResponseAdmission(routing, admission.id),
    frame: attachResponseAdmission(frame, admission),
    receiver: claimant ?? consumerOfChat(routing, frame),
  };
}

/** Null once the answer is complete. */
export function advanceResponseAdmission(
  admission: ResponseAdmission,
  frame: unknown,
  isClaimed: boolean,
): ResponseAdmission | null {
  const { success, status_code, data } = asRecord(frame);
  const { messages, n_messages: announced } = asRecord(data);
  if (success !== true || !Array.isArray(messages) || messages.length === 0) {
    // The claimant sends the batch again with a new token, and that answer belongs here too.
    return status_code === 401 && isClaimed ? admission : null;
  }
  const total = typeof announced === 'number' && announced > 0 ? announced : messages.length;
  const remaining = (admission.remaining ?? total) - messages.length;
  return remaining > 0 ? { ...admission, remaining } : null;
}

export function claimResponseAdmission(
  routing: ResponseRouting,
  admissionId: number,
  consumerId: string,
): ResponseRouting {
  const isPending = routing.pendingResponseAdmissions.some(({ id }) => id === admissionId);
  if (!isPending || !routing.responseConsumers.has(consumerId)) return routing;
  const claims = new Map(routing.responseAdmissionConsumers).set(admissionId, consumerId);
  return { ...routing, responseAdmissionConsumers: claims };
}

export function releaseResponseAdmission(
  routing: ResponseRouting,
  admissionId: number,
): ResponseRouting {
  return {
    ...routing,
    responseAdmissionConsumers: without(routing.responseAdmissionConsumers, admissionId),
  };
}

export function cancelResponseAdmission(
  routing: ResponseRouting,
  admissionId: number,
): ResponseRouting {
  return {
    ...releaseResponseAdmission(routing, admissionId),
    pendingResponseAdmissions: routing.pendingResponseAdmissions.filter(
      ({ id }) => id !== admissionId,
    ),
  };
}

export function registerResponseConsumer(
  routing: ResponseRouting,
  consumerId: string,
  consumer: ResponseConsumer,
): ResponseRouting {
  const consumers = new Map(routing.responseConsumers).set(consumerId, consumer);
  return { ...routing, responseConsumers: consumers };
}

export function unregisterResponseConsumer(
  routing: ResponseRouting,
  consumerId: string,
): ResponseRouting {
  return {
    ...setResponseConsumerFocused(routing, consumerId, false),
    responseConsumers: without(routing.responseConsumers, consumerId),
  };
}

export function updateResponseConsumerSlug(
  routing: ResponseRouting,
  consumerId: string,
  slug: string,
): ResponseRouting {
  const consumer = routing.responseConsumers.get(consumerId);
  return consumer ? registerResponseConsumer(routing, consumerId, { ...consumer, slug }) : routing;
}

/** A screen that loses focus late cannot take it from its successor. */
export function setResponseConsumerFocused(
  routing: ResponseRouting,
  consumerId: string,
  focused: boolean,
): ResponseRouting {
  if (focused) {
    if (!routing.responseConsumers.has(consumerId)) return routing;
    return { ...routing, focusedResponseConsumerId: consumerId };
  }
  if (routing.focusedResponseConsumerId !== consumerId) return routing;
  return { ...routing, focusedResponseConsumerId: null };
}

function findAnsweredAdmission(
  admissions: readonly ResponseAdmission[],
  frame: unknown,
): ResponseAdmission | undefined {
  if (!isRecord(frame)) return undefined;
  const { slug, is_regeneration } = asRecord(frame.data);
  if (is_regeneration === true) return undefined;
  if (typeof slug !== 'string' || slug === '') return admissions[0];
  return admissions.find((admission) => admission.slug === slug);
}

function attachResponseAdmission(frame: unknown, { id, slug }: ResponseAdmission): unknown {
  return { ...asRecord(frame), __socketAdmission: { id, slug } };
}

function replaceAdmission(routing: ResponseRouting, changed: ResponseAdmission): ResponseRouting {
  return {
    ...routing,
    pendingResponseAdmissions: routing.pendingResponseAdmissions.map((admission) =>
      admission.id === changed.id ? changed : admission,
    ),
  };
}

function claimantOf(routing: ResponseRouting, admissionId: number): ResponseConsumer | null {
  const consumerId = routing.responseAdmissionConsumers.get(admissionId);
  return (consumerId !== undefined && routing.responseConsumers.get(consumerId)) || null;
}

/** A covered chat takes its answers too: it shows its rows again as they are, without loading any. */
function consumerOfChat(routing: ResponseRouting, frame: unknown): ResponseConsumer | null {
  const { slug, is_regeneration } = asRecord(asRecord(frame).data);
  const focusedId = routing.focusedResponseConsumerId;
  const focused = focusedId === null ? undefined : routing.responseConsumers.get(focusedId);
  if (focused && (focused.slug === '' || focused.slug === slug)) return focused;
  // A chat gives up its regeneration when it is covered.
  if (!slug || is_regeneration === true) return null;
  return [...routing.responseConsumers.values()].find((other) => other.slug === slug) ?? null;
}

function without<K, V>(map: ReadonlyMap<K, V>, key: K): ReadonlyMap<K, V> {
  if (!map.has(key)) return map;
  const rest = new Map(map);
  rest.delete(key);
  return rest;
}
