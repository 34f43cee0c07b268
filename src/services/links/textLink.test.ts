import { baseUrl } from '@/config/buildConfig';
import { isFollowedInText } from './textLink';

test.each([
  ['https://en.wikipedia.org/wiki/Lamp?a=b#c', true],
  ['https://mirelo.com.evil.example/x', true],
  [`${baseUrl}/k/chat/captain-rook`, true],
  ['https://mirelo.com/k/chat/captain-rook', true],
  [`${baseUrl}/k/chat/x?_dl=app%3A%2F%2Fmirelo%2Fprofile%2Faccount-settings`, false],
  [`${baseUrl}/k/chat/x?a=b&_ddl=app%3A%2F%2Fmirelo%2Fprofile`, false],
  [`${baseUrl}/login/a-token`, false],
  [`${baseUrl}/k/profile/account-settings`, false],
  [`${baseUrl}/media/../login/a-token`, false],
  [`${baseUrl}/k/chat/../../login/a-token`, false],
  ['HTTPS://Mirelo.com/login/a-token', false],
  ['https://mirelo.com./login/a-token', false],
  ['https://mirelo.com:443/login/a-token', false],
  ['https://www.mirelo.com/login/a-token', false],
  ['https://mirelo.com\\login/a-token', false],
  ['https://a@mirelo.com/login/a-token', false],
  ['https://%6direlo.com/login/a-token', false],
  ['https://ｍirelo.com/login/a-token', false],
  ['https://abc.sng.link/x?_dl=app%3A%2F%2Fmirelo%2Fprofile', false],
  ['app://mirelo/chat/captain-rook', false],
  ['javascript:alert(1)', false],
])('%s can be followed: %s', (url, expected) => {
  expect(isFollowedInText(url)).toBe(expected);
});
