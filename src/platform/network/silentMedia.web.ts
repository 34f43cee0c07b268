import { wait } from '@/platform/lifecycle/Timer';
import { answers, PATIENCE_MS } from './answers';

type Medium = HTMLImageElement | HTMLVideoElement;

interface Silence {
  /** Infinity while it is being loaded anew. */
  since: number;
  hasBegun: boolean;
  /** After which it is loaded anew although its server answers. Doubles each time. */
  patienceMs: number;
}

const BEAT_MS = 1000;
const FIRST_PATIENCE_MS = 4 * PATIENCE_MS;
/** While a picture is half here, the others may wait for their turn. */
const PATIENCE_FACTOR_WHILE_COMING = 4;
/** Chromium takes a moment to end a request that nobody waits for any more. */
const LETTING_GO_MS = 100;

/** By address: elements with the same one wait for the same request. */
const silences = new Map<string, Silence>();
/** When something came that had been waited for. The others may be in a queue behind it. */
let cameAt = 0;

/**
 * Loads the pictures and videos of the page anew whose connection died with the last network. Their
 * requests are never answered, the browser would wait for them without end, and a few of them keep
 * it from asking that server for anything else. On a network that is merely slow they are left alone.
 */
export function outlastSilentMedia(): void {
  document.addEventListener('load', ({ target }) => notice(target), true);
  document.addEventListener('progress', ({ target }) => notice(target), true);
  setInterval(look, BEAT_MS);
}

function notice(target: EventTarget | null): void {
  const isMedium = target instanceof HTMLImageElement || target instanceof HTMLVideoElement;
  if (isMedium && silences.delete(target.src)) cameAt = Date.now();
}

function look(): void {
  const now = Date.now();
  const awaited = awaitedMedia();
  for (const [address, { since }] of silences) {
    if (since < now && !awaited.has(address)) silences.delete(address);
  }
  for (const [address, media] of awaited) {
    const silence = silences.get(address) ?? {
      since: now,
      hasBegun: false,
      patienceMs: FIRST_PATIENCE_MS,
    };
    silences.set(address, silence);
    if (!silence.hasBegun && media.some(hasBegun)) {
      silence.hasBegun = true;
      cameAt = now;
    }
  }
  const isComing = [...silences.values()].some(({ hasBegun }) => hasBegun);
  for (const [address, silence] of silences) {
    const silentMs = now - Math.max(silence.since, cameAt);
    const patienceMs = silence.patienceMs * (isComing ? PATIENCE_FACTOR_WHILE_COMING : 1);
    if (silentMs >= patienceMs) void loadAnew(address, silence);
    else if (silentMs >= PATIENCE_MS) void examine(new URL(address));
  }
}

const examined = new Set<string>();

/** A slow server, or one behind a slow network, answers a small question all the same. */
async function examine({ href, origin }: URL): Promise<void> {
  if (examined.has(origin)) return;
  examined.add(origin);
  const askedAt = Date.now();
  const [isAnswering] = await Promise.all([answers(href), wait(PATIENCE_MS)]);
  examined.delete(origin);
  if (isAnswering || cameAt > askedAt) return;
  for (const [address, silence] of silences) {
    if (silence.since < askedAt && new URL(address).origin === origin)
      void loadAnew(address, silence);
  }
}

async function loadAnew(address: string, silence: Silence): Promise<void> {
  silence.since = Number.POSITIVE_INFINITY;
  const media = letGo(address);
  await untilAnswered(new URL(address));
  media.push(...letGo(address));
  await wait(LETTING_GO_MS);
  for (const medium of media) {
    // It may have left the page, or show something else by now.
    if (medium.isConnected && !medium.hasAttribute('src')) load(medium, address);
  }
  silence.since = Date.now();
  silence.hasBegun = false;
  silence.patienceMs *= 2;
}

function load(medium: Medium, address: string): void {
  if (medium instanceof HTMLImageElement) {
    medium.src = address;
    return;
  }
  const { currentTime } = medium;
  medium.src = address;
  medium.currentTime = currentTime;
}

function letGo(address: string): Medium[] {
  const media = awaitedMedia().get(address) ?? [];
  for (const medium of media) {
    medium.removeAttribute('src');
    // A video that broke off keeps its last picture meanwhile.
    if (medium instanceof HTMLVideoElement && medium.readyState === 0) medium.load();
  }
  return media;
}

const questions = new Map<string, Promise<void>>();

/** However many wait for a server, it is asked once at a time. */
function untilAnswered({ href, origin }: URL): Promise<void> {
  const question = questions.get(origin) ?? ask(href).finally(() => questions.delete(origin));
  questions.set(origin, question);
  return question;
}

async function ask(address: string): Promise<void> {
  while (!(await answers(address, true))) await wait(BEAT_MS);
}

function awaitedMedia(): Map<string, Medium[]> {
  const awaited = new Map<string, Medium[]>();
  for (const medium of document.querySelectorAll<Medium>('img, video')) {
    if (!isAwaited(medium) || !/^https?:/.test(medium.src)) continue;
    awaited.set(medium.src, [...(awaited.get(medium.src) ?? []), medium]);
  }
  return awaited;
}

function isAwaited(medium: Medium): boolean {
  // A lazy picture may not have been asked for yet.
  if (medium instanceof HTMLImageElement) return !medium.complete && medium.loading !== 'lazy';
  const { networkState, readyState } = medium;
  return (
    networkState === HTMLMediaElement.NETWORK_LOADING &&
    readyState < HTMLMediaElement.HAVE_FUTURE_DATA
  );
}

const hasBegun = (medium: Medium) => medium instanceof HTMLImageElement && medium.naturalWidth > 0;
