/*
 * Turns the raw facts of a sign-in request into short texts for people. Every function copes with
 * missing or unreadable input by giving a fallback, an empty string or null, so callers can drop a
 * part without catching errors. Browser and system are both found by walking an ordered list of
 * patterns.
 */
import type { QrLocation } from '@/session/qrLogin/qrLoginApi';
import { trimmedText } from '@/values/text';

const UNKNOWN_BROWSER = 'A browser';

export interface UserAgentParts {
  browser: string;
  /** Empty when the text does not tell. */
  os: string;
}

export function parseUserAgentParts(userAgent: string | undefined): UserAgentParts {
  const text = trimmedText(userAgent);
  return { browser: detectBrowser(text) ?? UNKNOWN_BROWSER, os: detectOs(text) ?? '' };
}

// Browsers name those they descend from too, so the first hit counts.
const BROWSERS: readonly [RegExp, string][] = [
  [/\b(Edg|Edge|EdgiOS|EdgA)\b/i, 'Edge'],
  [/\b(OPR|Opera)\b/i, 'Opera'],
  [/\b(Firefox|FxiOS)\b/i, 'Firefox'],
  [/\b(Chrome|CriOS|Chromium)\b/i, 'Chrome'],
  [/Safari/i, 'Safari'],
];

/**
 * Order matters here too: an iPhone calls itself 'like Mac OS X', and Android agents often name
 * Linux.
 */
const SYSTEMS: readonly [RegExp, string][] = [
  [/iPhone|iPad|iPod|iOS/i, 'iOS'],
  [/Android/i, 'Android'],
  [/Windows/i, 'Windows'],
  [/Mac OS X|Macintosh/i, 'macOS'],
  [/Linux|X11/i, 'Linux'],
];

export const detectBrowser = (userAgent: string) => firstMatch(BROWSERS, userAgent);
export const detectOs = (userAgent: string) => firstMatch(SYSTEMS, userAgent);

/** The town and its state; the country only where neither is known. */
export function formatLocationShort(
  location: Partial<QrLocation> | null | undefined,
): string | null {
  // Blank parts go before the join, so a state alone stands without a comma.
  const town = [trimmedText(location?.city_name), trimmedText(location?.state_name)].filter(
    Boolean,
  );
  return town.join(', ') || trimmedText(location?.country_name) || null;
}

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** How long ago a request was made; empty when its time cannot be read. */
export function formatRelativeTime(isoTime: string | undefined, now: number): string {
  const time = Date.parse(trimmedText(isoTime));
  if (Number.isNaN(time)) return '';

  // Rounding down keeps 59.9 seconds below a minute, and 5400 seconds read as 1 hr. A time ahead
  // of now gives a negative number and ends at the first case.
  const seconds = Math.floor((now - time) / 1000);
  if (seconds < MINUTE) return 'Just now';
  if (seconds < HOUR) return `${Math.floor(seconds / MINUTE)} min ago`;
  if (seconds < DAY) return `${Math.floor(seconds / HOUR)} hr ago`;
  return formatRequestedAt(new Date(time));
}

const MONTHS = 'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'.split(' ');

function formatRequestedAt(time: Date): string {
  const date = `${time.getDate()} ${MONTHS[time.getMonth()]} ${time.getFullYear()}`;
  const hour = time.getHours();
  const minute = String(time.getMinutes()).padStart(2, '0');
  // Hours 0 and 12 both leave 0, which || turns into 12; 13 becomes 1 PM.
  return `${date}, ${hour % 12 || 12}:${minute} ${hour < 12 ? 'AM' : 'PM'}`;
}

/**
 * The patterns carry no g flag, so test() keeps no position between calls and the lists can be
 * reused.
 */
function firstMatch(patterns: readonly [RegExp, string][], text: string): string | null {
  return patterns.find(([pattern]) => pattern.test(text))?.[1] ?? null;
}
