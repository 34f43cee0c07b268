import { STAFF_EMAIL_DOMAIN } from '@/config/buildConfig';
import { EXTERNAL_LINKS, WEB_STUDIO_LINK } from '@/config/links';
import {
  normalizeProfileSettings,
  type ProfileSettingItem as Row,
} from '@/services/userConfig/profileSettings';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';

const action = (id: string, label: string, icon: string): Row => ({
  id,
  type: 'action',
  label,
  icon,
});
const link = (id: string, label: string, icon: string, to: string): Row => ({
  ...action(id, label, icon),
  type: 'navigate',
  link: to,
});
const onAndroid = (row: Row): Row => ({ ...row, platforms: ['android'] });

const PROFILE = 'app://mirelo/profile';

export const DEFAULT_PROFILE_SETTINGS: readonly Row[] = [
  link('edit_profile', 'Profile Details', 'account-outline', `${PROFILE}/edit`),
  link('message_history', 'Message History', 'message-text-outline', `${PROFILE}/message-history`),
  action('join_group', 'Join Feedback Group', 'whatsapp'),
  onAndroid(action('rate_app', 'Rate us on Playstore', 'star-outline')),
  action('support', 'Support', 'headset'),
  action('faq', 'FAQ', 'chat-question-outline'),
  link('terms', 'Terms of Service', 'shield-check-outline', EXTERNAL_LINKS.TERMS_OF_SERVICE),
  link('privacy', 'Privacy Policy', 'file-document-outline', EXTERNAL_LINKS.PRIVACY_POLICY),
  link(
    'refund_policy',
    'Refund Policy',
    'credit-card-refund-outline',
    EXTERNAL_LINKS.REFUND_POLICY,
  ),
  onAndroid(action('share_app', 'Share App', 'share-variant-outline')),
  link('account_settings', 'Account setting', 'cog-outline', `${PROFILE}/account-settings`),
  action('whatsapp_support', 'WhatsApp Support', 'whatsapp'),
  onAndroid({ ...link('studio', 'Studio', 'palette-outline', WEB_STUDIO_LINK), custom_auth: true }),
  action('debug', 'Debug', 'bug-outline'),
  action('logout', 'Log out', 'logout'),
];

const MANDATORY_IDS = ['debug', 'logout'];

/** The rows of the settings menu: the server's where it sent usable ones, else the built-in ones. */
export function resolveProfileSettings(
  serverSettings: unknown,
  platform: 'android' | 'ios',
  config: UserConfig | null,
): Row[] {
  const rows =
    normalizeProfileSettings(serverSettings)?.map(withNavigateFallback) ??
    DEFAULT_PROFILE_SETTINGS.filter(({ id }) => id !== 'studio' || isStaffUser(config));
  return withMandatoryRows(rows).filter(
    ({ platforms }) => !platforms?.length || platforms.includes(platform),
  );
}

export function isStaffUser(config: UserConfig | null, domain = STAFF_EMAIL_DOMAIN): boolean {
  const email = config?.user?.email;
  return domain !== '' && typeof email === 'string' && email.endsWith(`@${domain}`);
}

/** An action that the built-in table knows as a link becomes that link. */
function withNavigateFallback(row: Row): Row {
  const builtIn = DEFAULT_PROFILE_SETTINGS.find(({ id }) => id === row.id);
  if (row.type === 'navigate' || builtIn?.type !== 'navigate') return row;
  return { ...row, ...builtIn, label: row.label, icon: row.icon };
}

/** What is missing goes before "logout", or to the end. Rows that the server sent never move. */
function withMandatoryRows(rows: Row[]): Row[] {
  const missing = DEFAULT_PROFILE_SETTINGS.filter(
    ({ id }) => MANDATORY_IDS.includes(id) && !rows.some((row) => row.id === id),
  );
  const logout = rows.findIndex(({ id }) => id === 'logout');
  const place = logout === -1 ? rows.length : logout;
  return [...rows.slice(0, place), ...missing, ...rows.slice(place)];
}
