import {
  clearPendingDeepLink,
  clearPendingDeepLinkSource,
  getPendingDeepLink,
  getPendingDeepLinkSource,
  type InstallSource,
  type PendingDeepLinkSource,
  pendingDeepLink,
  setPendingDeepLinkSource,
} from '@/platform/storage/storage';
import type { LinkSource } from '@/services/links/linkSource';
import { type AccountScope, accountScope } from '@/services/session/accountScope';

/*
 * One link can wait until the app can open it. It outlives the process; everything in the link code
 * that reads or writes it does so here.
 */

const REMEMBERED_SOURCES = 32;
const sources = new Map<string, PendingDeepLinkSource>();

/** Replaces a link that already waits. */
export function keepPendingLink(
  link: string,
  source: LinkSource,
  installSource: InstallSource | 'singular' = 'deeplink',
): void {
  pendingDeepLink(link, installSource);
  rememberPendingSource(link, source);
}

export function pendingLink(): string | null {
  return getPendingDeepLink();
}

export function dropPendingLink(): void {
  clearPendingDeepLink();
}

/** A link that was opened no longer waits, by whichever road it came. Another one is left alone. */
export function dropOpenedLink(link: string): void {
  if (link === pendingLink()) dropPendingLink();
}

/** Where the link came from; after a restart, where the last remembered link came from. */
export function consumePendingDeepLinkSource(link: string): PendingDeepLinkSource | null {
  const source = sources.get(link) ?? getPendingDeepLinkSource();
  sources.delete(link);
  if (source) clearPendingDeepLinkSource();
  return source;
}

function rememberPendingSource(link: string, source: LinkSource): void {
  if (source === 'organic') return;
  sources.set(link, source);
  const [oldest] = sources.keys();
  if (sources.size > REMEMBERED_SOURCES && oldest !== undefined) sources.delete(oldest);
  setPendingDeepLinkSource(source);
}

let firstStateLink: { link: string; account: AccountScope } | null = null;

/** Notes that a link is on its way to the navigator, as what this start shows first. */
export function announceFirstState(link: string): void {
  firstStateLink = { link, account: accountScope() };
}

/**
 * Whether a link gives the signed-in screens their first state. It does so once, and then no longer
 * waits; another link that waits is left alone.
 */
export function settleFirstState(): boolean {
  const opened = firstStateLink;
  firstStateLink = null;
  if (!opened?.account.isCurrent()) return false;
  dropOpenedLink(opened.link);
  return true;
}
