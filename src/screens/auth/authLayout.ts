import type { LoginMethod } from '@/session/lastLoginMethod';
import type { LoginOption } from '@/session/preAppConfig';

/** In the order in which they are offered. */
export const SOCIAL_METHODS = ['apple', 'google', 'truecaller'] as const;

export type SocialMethod = (typeof SOCIAL_METHODS)[number];

/** "pending" until the phone has answered. */
export type TruecallerAvailability = 'pending' | 'available' | 'unavailable';

export interface AuthLayoutInputs {
  loginOptions: readonly LoginOption[];
  lastLoginMethod: LoginMethod | null;
  platform: 'android' | 'ios';
  truecaller: TruecallerAvailability;
  /** The user has asked for the phone number form. */
  phoneForced: boolean;
}

/** The face of the sign-in screen: the phone number form, or one social method above the others. */
export interface AuthLayout {
  mode: 'phone' | 'social';
  primaryStyle: 'filled' | 'list' | null;
  primaryMethod: SocialMethod | null;
  badge: 'promo' | 'lastLogin' | null;
  promoLabel: string | null;
  /** Offers the way to the phone number form. */
  showPhoneSecondary: boolean;
  /** What the sheet of other methods holds; a list shows them after the primary method. */
  sheetMethods: SocialMethod[];
  showOtherMethods: boolean;
}

export function resolveAuthLayout(inputs: AuthLayoutInputs): AuthLayout {
  const sheetMethods = SOCIAL_METHODS.filter((method) => canList(method, inputs));
  const offersPhone = hasOption('phone', inputs);
  if (inputs.phoneForced && offersPhone) return phoneLayout(inputs, sheetMethods);

  const familiar = SOCIAL_METHODS.find((method) => method === inputs.lastLoginMethod);
  if (!familiar || !canBePrimary(familiar, inputs)) return configLayout(inputs, sheetMethods);

  const others = sheetMethods.filter((method) => method !== familiar);
  return {
    mode: 'social',
    primaryStyle: 'filled',
    primaryMethod: familiar,
    badge: 'lastLogin',
    promoLabel: null,
    showPhoneSecondary: offersPhone,
    sheetMethods: others,
    showOtherMethods: others.length > 0,
  };
}

/** Layouts of one key replace each other at once; a change of the key is animated. */
export function getAuthLayoutKey(layout: AuthLayout): string {
  const { mode, primaryStyle, primaryMethod, badge, showPhoneSecondary } = layout;
  return [mode, primaryStyle, primaryMethod, badge, showPhoneSecondary].join('|');
}

export type GridVariant = 'classic' | 'fullBleed';

/** The pictures fill the screen behind one prominent button, and a band at the top otherwise. */
export function getGridVariant({ mode, primaryStyle }: AuthLayout): GridVariant {
  return mode === 'social' && primaryStyle === 'filled' ? 'fullBleed' : 'classic';
}

export function getBadgeLabel({ badge, promoLabel }: AuthLayout): string | null {
  return badge === 'lastLogin' ? 'Last Login' : promoLabel;
}

/** What the server puts first. */
function configLayout(inputs: AuthLayoutInputs, sheetMethods: SocialMethod[]): AuthLayout {
  const primary = findPrimary(inputs);
  const promoted = SOCIAL_METHODS.find((method) => method === primary?.type);
  if (!promoted || !canBePrimary(promoted, inputs)) return phoneLayout(inputs, sheetMethods);

  const others = sheetMethods.filter((method) => method !== promoted);
  const isList = promoted === 'apple';
  return {
    mode: 'social',
    primaryStyle: isList ? 'list' : 'filled',
    primaryMethod: promoted,
    badge: 'promo',
    promoLabel: labelOf(primary),
    showPhoneSecondary: false,
    sheetMethods: others,
    showOtherMethods: !isList && others.length > 0,
  };
}

function phoneLayout(inputs: AuthLayoutInputs, sheetMethods: SocialMethod[]): AuthLayout {
  const primary = findPrimary(inputs);
  const isPromoted = primary?.type === 'phone';
  return {
    mode: 'phone',
    primaryStyle: null,
    primaryMethod: null,
    badge: isPromoted ? 'promo' : null,
    promoLabel: isPromoted ? labelOf(primary) : null,
    showPhoneSecondary: false,
    sheetMethods,
    showOtherMethods: sheetMethods.length > 0,
  };
}

function findPrimary({ loginOptions }: AuthLayoutInputs): LoginOption | undefined {
  return loginOptions.find((option) => option.is_primary);
}

function hasOption(method: LoginOption['type'], { loginOptions }: AuthLayoutInputs): boolean {
  return loginOptions.some(({ type }) => type === method);
}

/** A method whose availability is still open may already stand first, but in no list. */
function canBePrimary(method: SocialMethod, inputs: AuthLayoutInputs): boolean {
  if (!hasOption(method, inputs)) return false;
  if (method === 'apple') return inputs.platform === 'ios';
  if (method === 'truecaller') {
    return inputs.platform === 'android' && inputs.truecaller !== 'unavailable';
  }
  return true;
}

function canList(method: SocialMethod, inputs: AuthLayoutInputs): boolean {
  const isKnown = method !== 'truecaller' || inputs.truecaller === 'available';
  return isKnown && canBePrimary(method, inputs);
}

/** The server's document is passed on as it came, so the label may be anything. */
function labelOf(option: LoginOption | undefined): string | null {
  const label: unknown = option?.badge?.label;
  return typeof label === 'string' ? label : null;
}
