import type { SplashCampaign, SplashManifest } from './manifest';
import { splashLogger } from './splashLogger';

export interface ResolvedCampaign {
  campaign: SplashCampaign;
  startsAtMs: number;
  endsAtMs: number;
  /** It has begun; one that has not is prepared ahead of its time. */
  isActive: boolean;
}

/** The campaign to plan for: the server's, unless it is over or its times make no sense. */
export function resolveCampaign(
  { campaign }: SplashManifest,
  nowMs: number,
): ResolvedCampaign | null {
  if (!campaign) return null;

  const { mode, starts_at, ends_at } = campaign;
  const window = parseWindow(campaign);
  if (!window) {
    splashLogger.error(
      `resolve REJECT reason=malformed_window mode=${mode} starts_at=${starts_at} ends_at=${ends_at}`,
    );
    return null;
  }
  const { startsAtMs, endsAtMs } = window;
  if (endsAtMs <= nowMs) {
    splashLogger.error(
      `resolve REJECT reason=expired mode=${mode} endsAtMs=${endsAtMs} nowMs=${nowMs}`,
    );
    return null;
  }

  const isActive = startsAtMs <= nowMs;
  splashLogger.log(`resolve WINNER mode=${mode} state=${isActive ? 'ACTIVE' : 'UPCOMING'}`);
  return { campaign, startsAtMs, endsAtMs, isActive };
}

type CampaignWindow = Pick<ResolvedCampaign, 'startsAtMs' | 'endsAtMs'>;

/** Null when one of the times is no date, or the end does not follow the start. */
function parseWindow({ starts_at, ends_at }: SplashCampaign): CampaignWindow | null {
  const startsAtMs = Date.parse(starts_at);
  const endsAtMs = Date.parse(ends_at);
  return startsAtMs < endsAtMs ? { startsAtMs, endsAtMs } : null;
}
