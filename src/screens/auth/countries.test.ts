/*
 * Checks the shape of the country table and the lists that the picker builds from it. The expected
 * counts and codes are tied to the real table, so adding or removing a country means updating
 * them.
 */
import { COUNTRIES, findCountryByPhoneCode, getDefaultCountry } from './countries';
import { ALL_COUNTRIES_HEADER, type CountryListEntry, listCountries } from './countryList';

test('the table is complete, sorted and without doubles', () => {
  expect(COUNTRIES).toHaveLength(197);
  const names = COUNTRIES.map(({ name }) => name);
  // The default `sort()` compares UTF-16 code units and not by locale, so a name that began with
  // "Å" would have to stand after Z.
  expect(names).toEqual([...names].sort());
  expect(new Set(COUNTRIES.map(({ country_code }) => country_code)).size).toBe(197);
  for (const { phone_code, phone_length } of COUNTRIES) {
    expect(phone_code).toMatch(/^\+(1-\d{3}|\d{1,3})$/);
    expect(phone_length).toBeGreaterThanOrEqual(6);
    expect(phone_length).toBeLessThanOrEqual(11);
  }
});

test('the default country and the look-up by phone code', () => {
  expect(getDefaultCountry()).toEqual({
    name: 'India',
    flag: '🇮🇳',
    country_code: 'IN',
    phone_code: '+91',
    phone_length: 10,
  });
  expect(findCountryByPhoneCode('+1')?.name).toBe('Canada');
  expect(findCountryByPhoneCode('+1-876')?.name).toBe('Jamaica');
  expect(findCountryByPhoneCode('91')).toBeUndefined();
});

const codes = (entries: readonly CountryListEntry[]) =>
  entries.map((entry) => (typeof entry === 'string' ? entry : entry.country_code));

test('suggested countries stand once, above the others', () => {
  // A blank search counts as none, and the unknown code 'nowhere' is dropped.
  const listed = codes(listCountries(' ', ['US', 'nowhere', 'IN']));
  expect(listed.slice(0, 4)).toEqual(['US', 'IN', ALL_COUNTRIES_HEADER, 'AF']);
  // 197 countries and the header make 198: the two suggested ones are moved up, not repeated.
  expect(listed).toHaveLength(198);
  // `toBe` checks identity: without suggestions the table itself comes back, not a copy.
  expect(listCountries('')).toBe(COUNTRIES);
});

// A search ignores the suggestion 'IN' and lists no header. The space in 'india ' is part of the
// search, so nothing matches.
test.each([
  ['jama', ['JM']],
  ['+99', ['AZ', 'GE', 'KG', 'TJ', 'TM', 'UZ']],
  ['xk', ['XK']],
  ['india ', []],
])('a search for "%s"', (text, found) => {
  expect(codes(listCountries(text, ['IN']))).toEqual(found);
});
