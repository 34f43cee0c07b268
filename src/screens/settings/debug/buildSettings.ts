/*
 * Turns the build configuration into pairs of caption and text, with a placeholder for most texts
 * that are empty and with flags spelled out as true or false.
 */
import {
  appIdentifier,
  baseUrl,
  devFlag,
  devMode,
  isProduction,
  isStaging,
  MIXPANEL_PROJECT_TOKEN,
  nodeEnv,
  REGISTER_CRASHES,
  REGISTER_EVENTS,
  socketUrl,
} from '@/config/buildConfig';

const NOT_SET = 'Not set';

/** What this build was made with, as caption and text. Secrets only show whether they are there. */
export function listBuildSettings(): [caption: string, value: string][] {
  return [
    ['Base URL', baseUrl || NOT_SET],
    ['Socket URL', socketUrl || NOT_SET],
    ['Mixpanel Token', MIXPANEL_PROJECT_TOKEN ? '••••••••' : NOT_SET],
    ['Register Events', String(REGISTER_EVENTS)],
    ['APP_ENV', nameEnvironment()],
    ['Dev Mode', String(devMode)],
    ['Is Staging', String(isStaging)],
    ['Is Production', String(isProduction)],
    ['Register Crashes', String(REGISTER_CRASHES)],
    ['Dev Flag', devFlag],
    ['Android App ID', appIdentifier.android || NOT_SET],
    ['iOS App ID', appIdentifier.ios || NOT_SET],
    ['Node Env', nodeEnv || NOT_SET],
  ];
}

/**
 * The order decides: a build in dev mode reads 'development' even if the staging or production
 * flag is set too. 'unknown' remains for a build with none of the three flags.
 */
function nameEnvironment(): string {
  if (devMode) return 'development';
  if (isStaging) return 'staging';
  return isProduction ? 'production' : 'unknown';
}
