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
  const { loginOptions, lastLoginMethod: last, truecaller, phoneForced } = inputs;
  const usable = SOCIAL_METHODS.filter((method) => canBePrimary(method, inputs));
  const listed = usable.filter((method) => method !== 'truecaller' || truecaller === 'available');
  const offersPhone = loginOptions.some(({ type }) => type === 'phone');

  const primary = loginOptions.find((option) => option.is_primary);
  const promoLabel = labelOf(primary);
  const phoneForm: AuthLayout = {
    mode: 'phone',
    primaryStyle: null,
    primaryMethod: null,
    badge: primary?.type === 'phone' ? 'promo' : null,
    promoLabel: primary?.type === 'phone' ? promoLabel : null,
    showPhoneSecondary: false,
    sheetMethods: listed,
    showOtherMethods: listed.length > 0,
  };
  if (phoneForced && offersPhone) return phoneForm;

  const familiar = usable.find((method) => method === last);
  if (familiar) {
    const others = listed.filter((method) => method !== familiar);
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

  const promoted = usable.find((method) => method === primary?.type);
  if (!promoted) return phoneForm;
  const others = listed.filter((method) => method !== promoted);
  const isList = promoted === 'apple';
  return {
    mode: 'social',
    primaryStyle: isList ? 'list' : 'filled',
    primaryMethod: promoted,
    badge: 'promo',
    promoLabel,
    showPhoneSecondary: false,
    sheetMethods: others,
    showOtherMethods: !isList && others.length > 0,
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

/** A method whose availability is still open may already stand first, but in no list. */
function canBePrimary(method: SocialMethod, inputs: AuthLayoutInputs): boolean {
  if (!inputs.loginOptions.some(({ type }) => type === method)) return false;
  if (method === 'apple') return inputs.platform === 'ios';
  if (method === 'truecaller') {
    return inputs.platform === 'android' && inputs.truecaller !== 'unavailable';
  }
  return true;
}

/** The server's document is passed on as it came, so the label may be anything. */
function labelOf(option: LoginOption | undefined): string | null {
  const label: unknown = option?.badge?.label;
  return typeof label === 'string' ? label : null;
}
