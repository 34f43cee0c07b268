/* Whom a user in danger can call. */
import type { ChatLanguage } from '../users/chatLanguages';
import type { User } from '../users/users';

/**
 * Each is a part of a sentence: "call …" for the first, "there is …" for the others, and in Hindi
 * "… par call kijiye" and, for the others, what follows a colon.
 */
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

type Worded = Readonly<Record<ChatLanguage, CrisisHelp>>;

/** True wherever the user is. */
const ANYWHERE: Worded = {
  en: {
    emergency: 'your local emergency number',
    crisis: 'a crisis line in your country',
    violence: 'a helpline in your country',
  },
  hinglish: {
    emergency: 'apne yahan ke emergency number',
    crisis: 'apne desh ki koi crisis helpline',
    violence: 'apne desh ki koi helpline',
  },
  hi: {
    emergency: 'अपने यहाँ के इमरजेंसी नंबर',
    crisis: 'अपने देश की कोई क्राइसिस हेल्पलाइन',
    violence: 'अपने देश की कोई हेल्पलाइन',
  },
};
export const HELP_ANYWHERE = ANYWHERE.en;

/** Most users are in India, but those who signed in without a phone number may be anywhere. */
const WITHOUT_PHONE: Worded = {
  en: {
    emergency: '112 in India, or your local emergency number',
    crisis: 'Tele-MANAS on 14416 in India, or a crisis line in your country',
    violence:
      'the Women Helpline on 181 or, under 18, Childline on 1098 in India, and elsewhere a helpline in your country',
  },
  hinglish: {
    emergency: 'India mein 112, ya apne yahan ke emergency number',
    crisis: 'India mein Tele-MANAS, 14416, ya apne desh ki koi crisis helpline',
    violence:
      'India mein Women Helpline, 181, ya 18 se kam umar mein Childline, 1098, aur baaki jagah apne desh ki koi helpline',
  },
  hi: {
    emergency: 'भारत में 112, या अपने यहाँ के इमरजेंसी नंबर',
    crisis: 'भारत में टेली-मानस, 14416, या अपने देश की कोई क्राइसिस हेल्पलाइन',
    violence:
      'भारत में महिला हेल्पलाइन, 181, या 18 से कम उम्र में चाइल्डलाइन, 1098, और बाक़ी जगह अपने देश की कोई हेल्पलाइन',
  },
};

/**
 * By how a phone number begins. Write down only numbers that you have checked, and that answer day
 * and night.
 */
const BY_PHONE: readonly (readonly [RegExp, Worded])[] = [
  [
    /^\+91/,
    {
      en: {
        emergency: '112',
        crisis: 'Tele-MANAS on 14416 (free)',
        violence: 'the Women Helpline on 181 or, under 18, Childline on 1098',
      },
      hinglish: {
        emergency: '112',
        crisis: 'Tele-MANAS, 14416 (free)',
        violence: 'Women Helpline, 181, ya 18 se kam umar mein Childline, 1098',
      },
      hi: {
        emergency: '112',
        crisis: 'टेली-मानस, 14416 (मुफ़्त)',
        violence: 'महिला हेल्पलाइन, 181, या 18 से कम उम्र में चाइल्डलाइन, 1098',
      },
    },
  ],
  [
    /^\+44/,
    {
      en: {
        emergency: '999',
        crisis: 'Samaritans on 116 123 (free)',
        violence: 'the National Domestic Abuse Helpline on 0808 2000 247 (free)',
      },
      hinglish: {
        emergency: '999',
        crisis: 'Samaritans, 116 123 (free)',
        violence: 'National Domestic Abuse Helpline, 0808 2000 247 (free)',
      },
      hi: {
        emergency: '999',
        crisis: 'Samaritans, 116 123 (मुफ़्त)',
        violence: 'National Domestic Abuse Helpline, 0808 2000 247 (मुफ़्त)',
      },
    },
  ],
  [
    // The USA and Canada, without the islands that share their code.
    /^\+1(?!242|246|264|268|284|345|441|473|649|658|664|721|758|767|784|809|829|849|868|869|876)/,
    {
      en: {
        emergency: '911',
        crisis: 'the crisis lifeline 988 (call or text, free)',
        violence:
          'in the USA the National Domestic Violence Hotline on 1-800-799-7233 (free), and in Canada a helpline near you',
      },
      hinglish: {
        emergency: '911',
        crisis: 'crisis lifeline, 988 (call ya text, free)',
        violence:
          'USA mein National Domestic Violence Hotline, 1-800-799-7233 (free), ya Canada mein paas ki koi helpline',
      },
      hi: {
        emergency: '911',
        crisis: 'क्राइसिस लाइफ़लाइन, 988 (कॉल या मैसेज, मुफ़्त)',
        violence:
          'अमेरिका में नेशनल डोमेस्टिक वायलेंस हॉटलाइन, 1-800-799-7233 (मुफ़्त), या कनाडा में पास की कोई हेल्पलाइन',
      },
    },
  ],
];

export type HelpFor = (user: Pick<User, 'phone'>, language: ChatLanguage) => CrisisHelp;

export const createHelplines =
  ({ crisisHelp }: HelplineOverrides = {}): HelpFor =>
  ({ phone }, language) => {
    const known = BY_PHONE.find(([beginning]) => phone && beginning.test(phone))?.[1];
    const worded = known ?? (phone ? ANYWHERE : WITHOUT_PHONE);
    return { ...worded[language], ...crisisHelp };
  };
