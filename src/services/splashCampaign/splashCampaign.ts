/*
 * Brings the launch screen's plan in line with the server's campaign. The sync passes a series of
 * gates (build flag, device, time since the last sync, clock skew) and then either clears the plan
 * and its pictures or downloads the pictures, hands over a new plan and cleans up. A stored stamp
 * spaces out the requests: it is renewed when the sync reaches a settled outcome, and left alone
 * after a failure so that the next call tries again. A separate function logs which picture was
 * shown.
 */
import { isDynamicSplashEnabled } from '@/config/buildConfig';
import { nativeSplash } from '@/platform/launchScreen/nativeSplash';
import type { SplashPlan } from '@/platform/launchScreen/splashPlan';
import { getItem, MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { getApiNetworkContext } from '@/services/api/ApiError';
import { logError } from '@/services/crashReporting';
import { messageOf } from '@/values/messageOf';
import { downloadSplashAssets, janitorSplashAssets } from './assets';
import { MAX_SPLASH_CLOCK_SKEW_MS } from './limits';
import { fetchSplashManifest } from './manifest';
import { type ResolvedCampaign, resolveCampaign } from './resolveCampaign';
import { splashLogger } from './splashLogger';

const SYNC_GAP_MS = 15 * 60_000;

/**
 * Prepares the launch screen of the next starts: takes the running campaign from the server,
 * fetches its pictures and leaves a plan with the launch screen. Never rejects.
 */
export async function syncSplashCampaign(): Promise<void> {
  // Moved on before each stage, so that the single catch below can log where the sync stopped.
  let step = 'start';
  try {
    if (!isDynamicSplashEnabled) {
      splashLogger.log('sync SKIPPED flagEnabled=false');
      return;
    }
    step = 'capability';
    if (!(await nativeSplash.isSplashCapable())) {
      splashLogger.log('sync SKIPPED isSplashCapable=false (low-end device or module missing)');
      return;
    }
    step = 'resync-check';
    if (!shouldResync(Date.now())) return;

    step = 'manifest-fetch';
    const manifest = await fetchSplashManifest();

    step = 'clock-skew';
    const nowMs = Date.now();
    // Positive when the server is ahead of the device.
    const clockSkewMs = Date.parse(manifest.server_time) - nowMs;
    // Has to come before the range check: NaN compares false with everything and would slip
    // through it. No stamp is set, so the next call asks again.
    if (Number.isNaN(clockSkewMs)) {
      splashLogger.error(`clock skew UNPARSEABLE server_time=${manifest.server_time}`);
      return;
    }
    splashLogger.log(`clock skew clockSkewMs=${clockSkewMs}`);
    if (Math.abs(clockSkewMs) > MAX_SPLASH_CLOCK_SKEW_MS) {
      splashLogger.error(`sync ABORT clock skew ${clockSkewMs}ms out of bounds`);
      // Renewed although nothing was planned, or a device with a wrong clock would ask at each
      // call. The existing plan stays.
      renewSyncStamp();
      return;
    }

    step = 'resolve';
    const resolved = resolveCampaign(manifest, nowMs);
    if (!resolved) {
      // The plan goes first, so that it is not left pointing at pictures that have been deleted.
      await nativeSplash.clearPlan();
      await janitorSplashAssets([]);
      renewSyncStamp();
      return;
    }

    step = 'asset-download';
    // The same paths go into the plan and to the clean-up, which is how the plan's files survive
    // it. The list may be empty, and a plan is written even then.
    const imagePaths = await downloadSplashAssets(resolved.campaign.images);
    step = 'set-plan';
    const isWritten = await writePlan(resolved, imagePaths, clockSkewMs);
    step = 'janitor';
    await janitorSplashAssets(imagePaths);
    if (isWritten) renewSyncStamp();
    splashLogger.log(
      `sync DONE mode=${resolved.campaign.mode} imageCount=${imagePaths.length} planWritten=${isWritten}`,
    );
  } catch (error) {
    splashLogger.error(`sync FAILED step=${step} error=${messageOf(error)}`);
    logError(error, { feature: 'dynamic_splash_sync', ...getApiNetworkContext(error) });
  }
}

/** Tells developers which picture this start showed. */
export async function logSplashState(): Promise<void> {
  // Asked first, to spare the native calls when nothing would be logged.
  if (!splashLogger.shouldLog()) return;
  const picked = await nativeSplash.getPickedSplash();
  if (picked) {
    const { source, index } = picked;
    splashLogger.log(`picked source=${source} index=${index} flag=${isDynamicSplashEnabled}`);
    return;
  }
  splashLogger.log(`picked detail unavailable index=${await nativeSplash.getPickedIndex()}`);
}

function shouldResync(nowMs: number): boolean {
  // A missing or empty stamp is made NaN, because Number('') is 0 and would pass for a real time.
  // Unreadable text turns into NaN by itself.
  const stamp = Number(getItem(MMKV_KEYS.SPLASH_MANIFEST_SYNCED_AT) || Number.NaN);
  if (Number.isNaN(stamp)) {
    splashLogger.log('resync yes reason=never_synced');
    return true;
  }
  // With a stamp in the future the elapsed time would be negative, and no sync would run until the
  // clock had caught up.
  if (nowMs < stamp) {
    splashLogger.log('resync yes reason=clock_moved_backwards');
    return true;
  }
  const elapsedMs = nowMs - stamp;
  const isDue = elapsedMs >= SYNC_GAP_MS;
  splashLogger.log(`resync ${isDue ? 'yes' : 'no'} elapsedMs=${elapsedMs}`);
  return isDue;
}

/**
 * Reads the clock anew, so the gap counts from the end of the sync and not from its start.
 */
function renewSyncStamp(): void {
  setItem(MMKV_KEYS.SPLASH_MANIFEST_SYNCED_AT, String(Date.now()));
}

async function writePlan(
  { campaign, startsAtMs, endsAtMs }: ResolvedCampaign,
  imagePaths: string[],
  clockSkewMs: number,
): Promise<boolean> {
  const plan: SplashPlan = {
    mode: campaign.mode,
    imagePaths,
    startsAtMs,
    endsAtMs,
    syncedAtMs: Date.now(),
    clockSkewMs,
  };
  const isWritten = await nativeSplash.setPlan(plan);
  if (isWritten) {
    splashLogger.log('plan written', plan);
  } else {
    splashLogger.error(
      'setPlan FAILED — native module missing or rejected the plan; staying on the bundled pool',
    );
  }
  return isWritten;
}
