/*
 * Pins down the sign-in layout rules by running whole option lists through resolveAuthLayout and
 * comparing the result as one key string plus the sheet contents. The table covers which method
 * stands first; the tests after it cover the badge text and the picture grid derived from the same
 * layout. Every case starts from the defaults in resolve, so a row names only the inputs that
 * matter to it.
 */
import type { LoginOption } from '@/session/preAppConfig';
import {
  type AuthLayoutInputs,
  getAuthLayoutKey,
  getBadgeLabel,
  getGridVariant,
  resolveAuthLayout,
} from './authLayout';

/**
 * Without a label the badge key is left out altogether, since spreading false adds nothing.
 */
const option = (type: LoginOption['type'], is_primary = false, label?: string): LoginOption => ({
  type,
  is_primary,
  ...(label !== undefined && { badge: { label } }),
});

const PHONE_AND_GOOGLE = [option('phone', true), option('google')];
const ALL = [...PHONE_AND_GOOGLE, option('apple'), option('truecaller')];

/**
 * The defaults are an Android phone with Truecaller available and no earlier login, so Apple is
 * never offered unless a case sets the platform to ios.
 */
function resolve(loginOptions: LoginOption[], inputs: Partial<AuthLayoutInputs> = {}) {
  return resolveAuthLayout({
    loginOptions,
    lastLoginMethod: null,
    platform: 'android',
    truecaller: 'available',
    phoneForced: false,
    ...inputs,
  });
}

// The key reads mode|style|method|badge|showPhoneSecondary, and join writes null as nothing: an
// empty option list gives 'phone||||false'. The last two columns are sheetMethods and
// showOtherMethods, which the key doesn't contain.
test.each<[string, LoginOption[], Partial<AuthLayoutInputs>, string, string[], boolean]>([
  ['no options', [], {}, 'phone||||false', [], false],
  ['phone first', PHONE_AND_GOOGLE, {}, 'phone|||promo|false', ['google'], true],
  ['only google', [option('google', true)], {}, 'social|filled|google|promo|false', [], false],
  [
    'google known from last time',
    PHONE_AND_GOOGLE,
    { lastLoginMethod: 'google' },
    'social|filled|google|lastLogin|true',
    [],
    false,
  ],
  [
    'the phone form asked for',
    PHONE_AND_GOOGLE,
    { lastLoginMethod: 'google', phoneForced: true },
    'phone|||promo|false',
    ['google'],
    true,
  ],
  [
    'a phone form asked for that is not offered',
    [option('google', true)],
    { phoneForced: true },
    'social|filled|google|promo|false',
    [],
    false,
  ],
  [
    'Truecaller known, still asking the phone',
    ALL,
    { lastLoginMethod: 'truecaller', truecaller: 'pending' },
    'social|filled|truecaller|lastLogin|true',
    ['google'],
    true,
  ],
  [
    'Truecaller known, but missing',
    ALL,
    { lastLoginMethod: 'truecaller', truecaller: 'unavailable' },
    'phone|||promo|false',
    ['google'],
    true,
  ],
  [
    'Truecaller not listed before the phone has answered',
    ALL,
    { truecaller: 'pending' },
    'phone|||promo|false',
    ['google'],
    true,
  ],
  [
    'Apple first, on its own platform',
    [option('apple', true), option('google'), option('phone')],
    { platform: 'ios' },
    'social|list|apple|promo|false',
    ['google'],
    false,
  ],
  [
    'Apple first, elsewhere',
    [option('apple', true), option('google'), option('phone')],
    {},
    'phone||||false',
    ['google'],
    true,
  ],
  [
    'two primary options',
    [option('google', true), option('truecaller', true)],
    {},
    'social|filled|google|promo|false',
    ['truecaller'],
    true,
  ],
])('%s', (_case, options, inputs, key, sheetMethods, showOtherMethods) => {
  // toMatchObject compares the array by length and order too, so a surplus or misplaced sheet
  // method fails the row.
  const layout = resolve(options, inputs);
  expect(getAuthLayoutKey(layout)).toBe(key);
  expect(layout).toMatchObject({ sheetMethods, showOtherMethods });
});

test('the badge tells the familiar method, else the promotion of the primary one', () => {
  const promoted = [option('phone', true, 'Get {coin} 50'), option('google')];
  expect(getBadgeLabel(resolve(promoted))).toBe('Get {coin} 50');
  expect(getBadgeLabel(resolve(promoted, { lastLoginMethod: 'google' }))).toBe('Last Login');
  // The cast gets a numeric label past the type checker; labelOf accepts strings only, so the
  // result is null.
  const damaged = [{ ...option('phone', true), badge: { label: 5 } }] as unknown as LoginOption[];
  expect(getBadgeLabel(resolve(damaged))).toBeNull();
});

test('only one prominent button stands on a full screen of pictures', () => {
  expect(getGridVariant(resolve([option('google', true)]))).toBe('fullBleed');
  expect(getGridVariant(resolve(PHONE_AND_GOOGLE))).toBe('classic');
  // Apple in first place gets the 'list' style, and only 'filled' leads to the full screen.
  expect(getGridVariant(resolve([option('apple', true)], { platform: 'ios' }))).toBe('classic');
});
