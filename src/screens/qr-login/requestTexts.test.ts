/*
 * Pins down the texts that describe a request: browser and system, place, and age. The functions
 * are pure and the present time is passed in, so no clock has to be faked.
 */
import { formatLocationShort, formatRelativeTime, parseUserAgentParts } from './requestTexts';

/**
 * The shared openings name the system; each row adds the part that names the browser.
 */
const MAC =
  'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/537.36 (KHTML, like Gecko)';
const WINDOWS = 'Mozilla/5.0 (Windows NT 10.0; Win64; x64) AppleWebKit/537.36 (KHTML, like Gecko)';
const IPHONE = 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_5 like Mac OS X) AppleWebKit/605.1.15';

// Most rows hold several known names at once, and so check the order of the patterns as well as
// the patterns. Blank and missing agents give the same fallback.
test.each([
  [`${WINDOWS} Chrome/126.0.0.0 Safari/537.36 Edg/126.0.0.0`, 'Edge', 'Windows'],
  [`${WINDOWS} Chrome/126.0.0.0 Safari/537.36 OPR/111.0.0.0`, 'Opera', 'Windows'],
  [`${MAC} Chrome/126.0.0.0 Safari/537.36`, 'Chrome', 'macOS'],
  [`${MAC} Version/17.5 Safari/605.1.15`, 'Safari', 'macOS'],
  [`${IPHONE} CriOS/126.0 Mobile/15E148 Safari/604.1`, 'Chrome', 'iOS'],
  ['Mozilla/5.0 (Android 14; Mobile; rv:127.0) Gecko/127.0 Firefox/127.0', 'Firefox', 'Android'],
  ['Mozilla/5.0 (X11; Ubuntu; rv:127.0) Gecko/20100101 Firefox/127.0', 'Firefox', 'Linux'],
  ['curl/8.5.0', 'A browser', ''],
  ['  ', 'A browser', ''],
  [undefined, 'A browser', ''],
])('%s', (userAgent, browser, os) => {
  expect(parseUserAgentParts(userAgent)).toEqual({ browser, os });
});

// A blank part counts as missing, so it leaves no stray comma.
test('a place is a town and its state, and the country only without them', () => {
  const place = (city: string | null, state: string | null, country: string | null) =>
    formatLocationShort({ city_name: city, state_name: state, country_name: country });

  expect(place(' Pune ', 'Maharashtra', 'India')).toBe('Pune, Maharashtra');
  expect(place('', 'Maharashtra', 'India')).toBe('Maharashtra');
  expect(place(null, ' ', 'India')).toBe('India');
  expect(place(null, null, null)).toBeNull();
  expect(formatLocationShort(null)).toBeNull();
});

// A time in the future, as from clocks that disagree, reads as just now. From 13:05, 25 hours back
// is 12:05 at noon and 37 hours back is 00:05, the two hours where a 12-hour clock shows 12.
test('a time is told from now, and in full after a day', () => {
  const now = new Date(2026, 0, 9, 13, 5).getTime();
  const ago = (seconds: number) =>
    formatRelativeTime(new Date(now - seconds * 1000).toISOString(), now);

  expect(ago(-300)).toBe('Just now');
  expect(ago(59.9)).toBe('Just now');
  expect(ago(61)).toBe('1 min ago');
  expect(ago(3 * 3600)).toBe('3 hr ago');
  expect(ago(25 * 3600)).toBe('8 Jan 2026, 12:05 PM');
  expect(ago(37 * 3600)).toBe('8 Jan 2026, 12:05 AM');
  expect(formatRelativeTime('yesterday', now)).toBe('');
  expect(formatRelativeTime(undefined, now)).toBe('');
});
