/** @jest-environment node */
import { createHelplines } from './helplines';

// The 876 number begins with +1, but the +1 pattern leaves that area code out, so it gets the same
// general wording as the +49 number, which matches no pattern.
test.each([
  ['+919000000017', '112', /14416/],
  ['+447700900123', '999', /116 123/],
  ['+12125550123', '911', /988/],
  ['+18765550123', 'your local emergency number', /^a crisis line in your country$/],
  ['+4915112345678', 'your local emergency number', /^a crisis line in your country$/],
  [null, '112 in India, or your local emergency number', /14416 in India, or a crisis line/],
])('%s is told to call %s', (phone, emergency, crisis) => {
  const help = createHelplines()({ phone }, 'en');
  expect(help).toMatchObject({ emergency, crisis: expect.stringMatching(crisis) });
});

// Settings are spread over the wording chosen by phone, so a partial override replaces only the
// crisis line and 112 still comes from +91.
test('what the settings say holds for everybody', () => {
  const helpFor = createHelplines({ crisisHelp: { crisis: 'our own line' } });
  expect(helpFor({ phone: '+919000000017' }, 'en')).toMatchObject({
    emergency: '112',
    crisis: 'our own line',
  });
});
