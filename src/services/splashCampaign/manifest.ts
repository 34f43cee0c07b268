/*
 * Asks the API for the splash manifest and checks its shape before the rest of the sync sees it.
 * The schemas serve both as the check at run time and as the source of the exported types, so the
 * two cannot drift apart. A failed request and a body of the wrong shape both reach the caller as
 * a rejection, after being logged here.
 */
import * as v from 'valibot';
import { baseUrl } from '@/config/buildConfig';
import { ApiError } from '@/services/api/ApiError';
import { apiFetch } from '@/services/api/apiFetch';
import { messageOf } from '@/values/messageOf';
import { splashLogger } from './splashLogger';

export const SPLASH_MANIFEST_ENDPOINT = '/v1/config/splash-manifest/';

const DEADLINE_MS = 8000;
const LOGGED_MESSAGE_LENGTH = 200;

/**
 * Refuses an empty string but does not look at the meaning: a start of "soon" passes here and is
 * turned down when the campaign's window is parsed.
 */
const text = v.pipe(v.string(), v.nonEmpty());

/**
 * A mode outside this list fails the whole manifest, not just its campaign.
 */
export const splashCampaignModeSchema = v.picklist(['augment', 'replace']);

/**
 * Loose objects let unknown keys through, so the server can add fields without breaking this
 * check.
 */
export const splashImageWireSchema = v.looseObject({ url: text, sha256: text });

export const splashCampaignWireSchema = v.looseObject({
  mode: splashCampaignModeSchema,
  starts_at: text,
  ends_at: text,
  images: v.array(splashImageWireSchema),
});

/**
 * The campaign key has to be there. Null says that there is no campaign, which clears the plan,
 * while a missing key fails validation and leaves the plan as it was.
 */
export const splashManifestWireSchema = v.looseObject({
  server_time: text,
  campaign: v.nullable(splashCampaignWireSchema),
});

export type SplashImage = v.InferOutput<typeof splashImageWireSchema>;
export type SplashCampaign = v.InferOutput<typeof splashCampaignWireSchema>;
export type SplashManifest = v.InferOutput<typeof splashManifestWireSchema>;

export async function fetchSplashManifest(signal?: AbortSignal): Promise<SplashManifest> {
  const manifest = v.safeParse(splashManifestWireSchema, await requestManifest(signal));
  if (!manifest.success) {
    // Each issue is logged with its place, such as "campaign.images.0.url".
    const issues = manifest.issues.map(
      (issue) => `${v.getDotPath(issue) ?? '<root>'}: ${issue.message}`,
    );
    splashLogger.error(`manifest validation FAILED ${issues.join(' | ')}`);
    throw new Error('Splash manifest validation failed');
  }
  const { server_time, campaign } = manifest.output;
  splashLogger.log(
    `manifest server_time=${server_time} campaign=${campaign ? 'present' : 'null'} mode=${campaign?.mode} images=${campaign?.images.length ?? 0}`,
  );
  return manifest.output;
}

async function requestManifest(signal?: AbortSignal): Promise<unknown> {
  const startedAt = Date.now();
  splashLogger.log(`manifest fetch START ${baseUrl}${SPLASH_MANIFEST_ENDPOINT}`);
  try {
    const body = await apiFetch(
      SPLASH_MANIFEST_ENDPOINT,
      { headers: { Accept: 'application/json' }, signal },
      { auth: false, deadlineMs: DEADLINE_MS },
    );
    splashLogger.log(`manifest fetch OK elapsedMs=${Date.now() - startedAt}`);
    return body;
  } catch (error) {
    const status =
      error instanceof ApiError
        ? `status=${error.statusCode} errorCode=${error.errorCode ?? null}`
        : 'status=unknown';
    // Runs of white space become one space and the text is cut, which keeps the entry on one short
    // line.
    const message = messageOf(error).replace(/\s+/g, ' ').trim().slice(0, LOGGED_MESSAGE_LENGTH);
    splashLogger.error(
      `manifest fetch FAILED ${status} elapsedMs=${Date.now() - startedAt} message=${message}`,
    );
    throw error;
  }
}
