import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const MAC_APPS = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
];

export const CHROMIUM_MISSING =
  'No Chromium found. Install it (Debian: apt-get install chromium; macOS: brew install --cask chromium) or name one in CHROMIUM_PATH.';

/** The browser that the journeys and figures run in: the CHROMIUM_PATH setting, PATH, Playwright's. */
export function findChromium(): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const candidates = [
    ...(process.env.CHROMIUM_PATH ? [process.env.CHROMIUM_PATH] : []),
    ...NAMES.flatMap((name) => folders.map((folder: string) => join(folder, name))),
    ...MAC_APPS,
    chromium.executablePath(),
  ];
  return candidates.find(isExecutable);
}

/** Installs a browser where there is none: Playwright's own, or else that of the system's packages. */
export function ensureChromium(): string | undefined {
  for (const [program, ...args] of INSTALLATIONS) {
    if (findChromium()) break;
    console.log(`No Chromium found. Trying: ${program} ${args.join(' ')}`);
    spawnSync(program, args, { stdio: ['ignore', 'ignore', 'inherit'], env: UNATTENDED });
  }
  return findChromium();
}

const UNATTENDED = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
const INSTALLATIONS: readonly (readonly [program: string, ...args: string[]])[] = [
  [process.execPath, require.resolve('@playwright/test/cli'), 'install', 'chromium'],
  ...(process.getuid?.() === 0
    ? ([
        ['apt-get', 'update', '-qq'],
        ['apt-get', 'install', '-y', '-qq', 'chromium'],
      ] as const)
    : []),
];

function isExecutable(path: string): boolean {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** The launch argument that gives Chromium a microphone, which beeps. A page still needs the permission. */
export const FAKE_MICROPHONE = '--use-fake-device-for-media-stream';

const UNUSED_FEATURES = [
  // Even unseen, each new window would start processes for its address bar and for a next page.
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  'SpareRendererForSitePerProcess',
  // Playwright's own choice, which a second list replaces.
  'AimEnabled',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsFirstBalancedModeAutoEnable',
  'HttpsUpgrades',
  'LensOverlay',
  'MediaRouter',
  'NetworkTimeServiceQuerying',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'SuppressFullscreenFromUnfocusedView',
  'ThirdPartyStoragePartitioning',
];

/** The launch argument that leaves out what the browser does for itself and no page needs. */
export const LEAN_BROWSER = `--disable-features=${UNUSED_FEATURES.join(',')}`;
