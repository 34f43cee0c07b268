/* Whom a user in danger can call. */
import type { User } from '../users/users';

/** Each is a part of a sentence: "call …" for the first, "there is …" for the others. */
export interface CrisisHelp {
  emergency: string;
  /** For whoever might harm themselves or others. */
  crisis: string;
  /** For whoever is hurt or threatened. */
  violence: string;
}

export interface HelplineOverrides {
  /** Replaces what everybody is told. */
  crisisHelp?: Partial<CrisisHelp>;
}

/** True wherever the user is. */
export const HELP_ANYWHERE: CrisisHelp = {
  emergency: 'your local emergency number',
  crisis: 'a crisis line in your country',
  violence: 'a crisis line in your country',
};

/** Most users are in India, but those who signed in without a phone number may be anywhere. */
const HELP_WITHOUT_PHONE: CrisisHelp = {
  emergency: '112 in India, or your local emergency number',
  crisis: 'Tele-MANAS on 14416 in India, or a crisis line in your country',
  violence:
    'in India the Women Helpline on 181 or, under 18, Childline on 1098, and elsewhere a crisis line in your country',
};

/**
 * By how a phone number begins. Write down only numbers that you have checked, and that answer day
 * and night.
 */
const HELP_BY_PHONE: readonly (readonly [RegExp, Partial<CrisisHelp>])[] = [
  [
    /^\+91/,
    {
      emergency: '112',
      crisis: 'Tele-MANAS on 14416 (free)',
      violence: 'the Women Helpline on 181 or, under 18, Childline on 1098',
    },
  ],
  [
    /^\+44/,
    {
      emergency: '999',
      crisis: 'Samaritans on 116 123 (free)',
      violence: 'the National Domestic Abuse Helpline on 0808 2000 247 (free)',
    },
  ],
  [
    // The USA and Canada, without the islands that share their code.
    /^\+1(?!242|246|264|268|284|345|441|473|649|658|664|721|758|767|784|809|829|849|868|869|876)/,
    { emergency: '911', crisis: 'the crisis lifeline 988 (call or text, free)' },
  ],
];

export type HelpFor = (user: Pick<User, 'phone'>) => CrisisHelp;

export const createHelplines =
  ({ crisisHelp }: HelplineOverrides = {}): HelpFor =>
  ({ phone }) => {
    const known = phone
      ? HELP_BY_PHONE.find(([beginning]) => beginning.test(phone))?.[1]
      : HELP_WITHOUT_PHONE;
    return { ...HELP_ANYWHERE, ...known, ...crisisHelp };
  };
