import type { UserConfig } from '@/services/userConfig/userConfigSchema';
import { menuItemsOf } from './menuItems';
import { isStaffUser, resolveProfileSettings } from './settingsRows';

const STAFF = { user: { email: 'tara@mirelo.example' } };
const row = (id: string, fields?: object) => ({
  id,
  type: 'action',
  label: id,
  icon: 'bell',
  ...fields,
});
const linked = (id: string, fields?: object) =>
  row(id, { type: 'navigate', link: 'https://a.example/', ...fields });

function menuOf(config: UserConfig) {
  const actions = { show: jest.fn(), openScreen: jest.fn(), openSettingLink: jest.fn() };
  const items = menuItemsOf(config, actions);
  return { ...actions, items, labels: items.map(({ label }) => label) };
}

test.each([
  [[row('faq')], 'faq debug logout'],
  [[row('logout'), row('faq')], 'debug logout faq'],
  [[row('debug'), row('faq')], 'debug faq logout'],
  [[row('faq', { platforms: ['ios'] }), row('support', { platforms: [] })], 'support debug logout'],
  [[row('terms', { type: 'navigate' }), row('faq'), row('faq')], 'faq debug logout'],
])('the rows %j resolve to %s', (rows, ids) => {
  expect(
    resolveProfileSettings(rows, 'android', null)
      .map(({ id }) => id)
      .join(' '),
  ).toBe(ids);
});

test('an action that is built in as a link gets that link, and keeps its looks', () => {
  const sent = row('studio', { platforms: ['ios'], custom_auth: false, open_external: true });
  expect(resolveProfileSettings([sent], 'android', null)[0]).toEqual({
    ...sent,
    type: 'navigate',
    link: expect.stringMatching(/\/web-studio$/),
    custom_auth: true,
    platforms: ['android'],
  });
});

test('an iPhone gets no rows about the Play Store', () => {
  const ids = resolveProfileSettings({}, 'ios', STAFF).map(({ id }) => id);
  expect(ids).toHaveLength(12);
  expect(ids.filter((id) => ['rate_app', 'share_app', 'studio'].includes(id))).toEqual([]);
});

test('the built-in menu follows the support contacts and the kind of user', () => {
  const support = { whatsapp: 'https://wa.me/1', join_group: { option_label: 'Talk to us' } };
  expect(menuOf({}).labels).toHaveLength(11);
  expect(menuOf({ support }).labels).toEqual([
    'Profile Details',
    'Message History',
    'Talk to us',
    'Rate us on Playstore',
    'Support',
    'FAQ',
    'Terms of Service',
    'Privacy Policy',
    'Refund Policy',
    'Share App',
    'Account setting',
    'WhatsApp Support',
    'Log out',
  ]);
  expect(menuOf({ ...STAFF, support }).labels.slice(-4)).toEqual([
    'WhatsApp Support',
    'Studio',
    'Debug',
    'Log out',
  ]);
});

test.each([
  ['a@mirelo.example', 'mirelo.example', true],
  ['a@notmirelo.example', 'mirelo.example', false],
  ['a@Mirelo.example', 'mirelo.example', false],
  ['a@', '', false],
])('%s is staff of %j: %s', (email, domain, isStaff) => {
  expect(isStaffUser({ user: { email } }, domain)).toBe(isStaff);
});

test('a known id decides what a row does; an unknown one needs a link', () => {
  const rows = [linked('support'), linked('news'), row('constructor'), row('studio')];
  const { items, labels, show, openSettingLink } = menuOf({ profile_settings: rows });
  expect(labels).toEqual(['support', 'news', 'Log out']);

  for (const { onPress } of items) onPress();
  expect(show.mock.calls).toEqual([['support'], ['logout']]);
  expect(openSettingLink.mock.calls).toEqual([[rows[1]]]);
});

test('a drawing wins over a remote icon, and an unknown glyph is a link', () => {
  const icon = 'HTTPS://a.example/icon.png';
  const rows = [
    row('faq', { icon }),
    linked('news', { icon }),
    linked('odd', { icon: 'toString' }),
  ];
  expect(menuOf({ profile_settings: rows }).items.slice(0, 3)).toMatchObject([
    { iconComponent: expect.any(Function), iconUrl: undefined },
    { icon: 'link-variant', iconUrl: icon },
    { icon: 'link-variant', iconUrl: undefined },
  ]);
});
