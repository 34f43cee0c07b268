import { useSyncExternalStore } from 'react';
import { localDateText } from '@/values/localDate';
import { appState } from './appState';
import { serverTime } from './serverTime';
import { Timer } from './Timer';

const MINUTE_MS = 60_000;
/** After the full minute: at midnight the server's clock may be a little behind. */
const LATE_MS = 2000;

const listeners = new Set<() => void>();
const timer = new Timer();
let stopWatchingApp = () => {};

/**
 * Calls back soon after each full minute, midnight among them, and whenever the app comes to the
 * front: a timer sleeps with the device, and does not hear that the clock was set.
 */
export function onMinute(listener: () => void): () => void {
  if (listeners.size === 0) start();
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size === 0) stop();
  };
}

/** Calls back when the user's calendar shows another day, by whatever way it came. */
export function onNewLocalDate(listener: () => void): () => void {
  let date = localDateText();
  return onMinute(() => {
    if (date === localDateText()) return;
    date = localDateText();
    listener();
  });
}

/** The local date, for what is drawn. Its text serves keys and comparisons only. */
export function useLocalDate(): string {
  return useSyncExternalStore(onMinute, () => localDateText());
}

/** The local date of the server's time, for what the server has dated. */
export function useServerDate(): string {
  return useSyncExternalStore(onMinute, serverDateText);
}

/** The server's time to the minute, for ages such as "5 min ago". */
export function useMinute(): number {
  return useSyncExternalStore(onMinute, thisMinute);
}

const serverDateText = () => localDateText(serverTime());

const thisMinute = () => {
  const now = serverTime();
  return now - (now % MINUTE_MS);
};

function start(): void {
  stopWatchingApp = appState.subscribe((state) => state === 'active' && tell());
  planNext();
}

function stop(): void {
  stopWatchingApp();
  timer.stop();
}

function planNext(): void {
  const sinceLast = (Date.now() - LATE_MS) % MINUTE_MS;
  timer.start(MINUTE_MS - sinceLast, () => {
    planNext();
    tell();
  });
}

function tell(): void {
  for (const listener of [...listeners]) listener();
}
