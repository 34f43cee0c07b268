/*
 * Checks footerLines with full data, with gaps, and with no configuration.
 */
import { footerLines } from './footerLines';

const PHONE = {
  appVersion: '1.2.0',
  buildNumber: '33',
  systemName: 'Android',
  systemVersion: '14',
  manufacturer: 'Acme',
  model: 'One',
};

test('the footer names build, account and device', () => {
  // Both email and phone are set, to show that the email wins.
  const user = { user_id: 7, email: 'a@b.example', phone: '+1' };
  expect(footerLines({ user, location: { country_name: 'India' } }, PHONE)).toEqual([
    'v1.2.0 (33)',
    'User ID: 7',
    'a@b.example - India',
    'Android 14, Acme (One)',
  ]);
});

test('what is not known is left out', () => {
  // Empty text is how a device leaves a detail untold.
  const browser = { ...PHONE, systemName: 'Web', systemVersion: '', manufacturer: '' };
  expect(footerLines({ user: { phone: '+1' } }, browser).slice(1)).toEqual([
    'User ID: -',
    '+1',
    'Web (One)',
  ]);
  // The account and device lines come out empty and are dropped; the build and "User ID: -"
  // remain.
  expect(footerLines(null, { ...browser, systemName: '', model: '' })).toHaveLength(2);
});
