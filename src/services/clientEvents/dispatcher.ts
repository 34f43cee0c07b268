import { appState } from '@/platform/lifecycle/appState';
import { socketClient } from '@/services/socket/socketClient';
import { clamp } from '@/values/clamp';
import { getClientEventsConfig } from './config';
import { type DeliveryOutcome, deliver, leaseBatch } from './delivery';
import { onClientEventRecorded, type RecordedEventNotice } from './recorder';
import { logClientEventsErrorOnce } from './reportOnce';
import { countPending, countUserRows, enforceCap } from './store';

export interface DispatcherStats {
  /** Rows of the current user that are due now. */
  pending: number;
  /** Rows of the batch that is being delivered. */
  inflight: number;
  consecutiveFailures: number;
  effectiveMaxEvents: number;
  lastFlushReason: string | null;
}

type UserIdSource = () => string;

const DRAIN_BUDGET_MS = 30_000;
const FAILURES_PER_HALVING = 3;
const RECORDS_PER_SWEEP = 50;
const SWEEP_INTERVAL_MS = 86_400_000;
const MAX_LOGOUT_FLUSH_MS = 3_000;
const BACKGROUND_FLUSH_DELAY_MS = 400;

const config = getClientEventsConfig();

/** Set while the dispatcher runs. */
let readUserId: UserIdSource | null = null;
/** Raised by every start and stop, so that a drain notices that its time is over. */
let generation = 0;

/** Every drain is appended here and runs after the one before it has settled. */
let chain: Promise<void> = Promise.resolve();
let isDrainQueued = false;

let inflight = 0;
let consecutiveFailures = 0;
let effectiveMaxEvents = config.maxBatchEvents;
let lastFlushReason: string | null = null;
let lastDrainedUser = '';
let recordsSinceSweep = 0;

type TimerName = 'flush' | 'priority' | 'background' | 'sweep';
const timers = new Map<TimerName, ReturnType<typeof setTimeout>>();
let subscriptions: (() => void)[] = [];

/** Sends the queued events of the user whom the source names, until it is stopped. */
export function startClientEventsDispatcher(userIdSource: UserIdSource): void {
  const wasRunning = readUserId !== null;
  readUserId = userIdSource;
  if (wasRunning) return;

  generation += 1;
  resetBackoff();
  recordsSinceSweep = 0;
  sweep();
  subscriptions = [
    socketClient.onConnected(() => requestFlush('socket_connected')),
    onClientEventRecorded(handleRecorded),
    appState.subscribe(handleAppState),
  ];
  armFlushTimer();
  requestFlush('dispatcher_start');
}

/** A batch on its way still settles; nothing is sent after it. */
export function stopClientEventsDispatcher(): void {
  readUserId = null;
  generation += 1;
  resetBackoff();
  isDrainQueued = false;
  for (const unsubscribe of subscriptions) unsubscribe();
  subscriptions = [];
  for (const name of [...timers.keys()]) disarm(name);
}

/** Queues one drain; requests that arrive before it starts are absorbed by it. */
export function requestFlush(reason: string): void {
  lastFlushReason = reason;
  if (!readUserId || isDrainQueued) return;

  isDrainQueued = true;
  void enqueue('drain', () => {
    isDrainQueued = false;
    return drain({ userId: currentUserId(), deadline: Date.now() + DRAIN_BUDGET_MS, generation });
  });
}

/**
 * Gives the user's events a last chance to leave before the sign-out. Always resolves, at the
 * latest after the budget. Call it while the dispatcher runs and still knows the user.
 */
export async function flushForLogout(userId: string, budgetMs: number): Promise<void> {
  if (!userId || countUserRows(userId) === 0) return;
  if (!socketClient.isConnected() && inflight === 0) return;

  const bound = clamp(budgetMs, 0, MAX_LOGOUT_FLUSH_MS);
  const turn = { userId, deadline: Date.now() + bound, generation };
  const drained = enqueue('logout_flush', () => drain(turn));

  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeUp = new Promise<void>((resolve) => {
    timer = setTimeout(resolve, bound);
  });
  await Promise.race([drained, timeUp]);
  clearTimeout(timer);
}

export function getDispatcherStats(): DispatcherStats {
  const userId = currentUserId();
  return {
    pending: userId ? countPending(userId, Date.now()) : 0,
    inflight,
    consecutiveFailures,
    effectiveMaxEvents,
    lastFlushReason,
  };
}

interface Drain {
  userId: string;
  deadline: number;
  generation: number;
}

function enqueue(tag: string, work: () => Promise<void>): Promise<void> {
  chain = chain.then(work).catch((error) => logClientEventsErrorOnce(tag, error));
  return chain;
}

async function drain(turn: Drain): Promise<void> {
  while (Date.now() < turn.deadline && mayContinue(turn)) {
    if (turn.userId !== lastDrainedUser) {
      lastDrainedUser = turn.userId;
      resetBackoff();
    }
    if ((await sendBatch(turn.userId)) !== 'sent') return;
    await nextTurnOfEventLoop();
  }
}

function mayContinue({ userId, generation: ownGeneration }: Drain): boolean {
  return (
    ownGeneration === generation &&
    userId !== '' &&
    userId === currentUserId() &&
    socketClient.isConnected()
  );
}

async function sendBatch(userId: string): Promise<DeliveryOutcome> {
  const lease = leaseBatch(userId, effectiveMaxEvents);
  if (!lease) return 'idle';
  inflight = lease.rows.length;
  try {
    const outcome = await deliver(lease);
    if (outcome === 'sent') resetBackoff();
    if (outcome === 'failed') countFailure();
    return outcome;
  } finally {
    inflight = 0;
  }
}

function countFailure(): void {
  consecutiveFailures += 1;
  if (consecutiveFailures % FAILURES_PER_HALVING > 0) return;
  effectiveMaxEvents = Math.max(1, Math.floor(effectiveMaxEvents / 2));
}

function resetBackoff(): void {
  consecutiveFailures = 0;
  effectiveMaxEvents = config.maxBatchEvents;
}

function currentUserId(): string {
  try {
    return readUserId?.() ?? '';
  } catch {
    return '';
  }
}

function handleRecorded({ priority }: RecordedEventNotice): void {
  armFlushTimer();

  recordsSinceSweep += 1;
  if (recordsSinceSweep >= RECORDS_PER_SWEEP) {
    recordsSinceSweep = 0;
    enforceCap(config.maxQueuedEvents);
  }

  if (priority === 1) {
    arm('priority', config.priorityFlushDelayMs, () => requestFlush('priority'));
    return;
  }
  const userId = currentUserId();
  const { flushOnCount } = config;
  if (userId && countPending(userId, Date.now(), flushOnCount) >= flushOnCount) {
    requestFlush('count');
  }
}

function handleAppState(state: string): void {
  disarm('background');
  if (state !== 'background' || !socketClient.isConnected()) return;
  arm('background', BACKGROUND_FLUSH_DELAY_MS, () => requestFlush('app_background'));
}

/** Runs while the user has rows; the next recorded event arms it again. */
function armFlushTimer(): void {
  arm('flush', config.flushIntervalMs, () => {
    const userId = currentUserId();
    if (!userId || countUserRows(userId) === 0) return;
    requestFlush('interval');
    armFlushTimer();
  });
}

function sweep(): void {
  enforceCap(config.maxQueuedEvents);
  arm('sweep', SWEEP_INTERVAL_MS, sweep);
}

/** Leaves a timer that already runs as it is. */
function arm(name: TimerName, delayMs: number, work: () => void): void {
  if (timers.has(name)) return;
  const timer = setTimeout(() => {
    timers.delete(name);
    work();
  }, delayMs);
  timers.set(name, timer);
}

function disarm(name: TimerName): void {
  clearTimeout(timers.get(name));
  timers.delete(name);
}

const nextTurnOfEventLoop = () => new Promise<void>((resolve) => setTimeout(resolve, 0));
