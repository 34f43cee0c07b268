/*
 * Builds the picker's rows from `COUNTRIES`. A search filters the table by name, country code or
 * phone code and leaves the suggestions aside; without one, the suggestions come first, then the
 * header string, then the rest.
 */
import { COUNTRIES, type Country } from './countries';

export const ALL_COUNTRIES_HEADER = 'All Countries';

export type CountryListEntry = Country | typeof ALL_COUNTRIES_HEADER;

/** What the country picker lists: the suggestions above all others, or what the search finds. */
export function listCountries(
  searchText: string,
  suggestedCodes: readonly string[] = [],
): readonly CountryListEntry[] {
  // The trim only decides whether there is a search; the text itself keeps its spaces.
  if (searchText.trim()) return searchCountries(searchText.toLowerCase());
  if (suggestedCodes.length === 0) return COUNTRIES;

  // Keeps the order of the suggested codes. An unknown code yields an empty array, which `flatMap`
  // flattens away.
  const suggested = suggestedCodes.flatMap(
    (code) => COUNTRIES.find(({ country_code }) => country_code === code) ?? [],
  );
  const others = COUNTRIES.filter(({ country_code }) => !suggestedCodes.includes(country_code));
  return [...suggested, ALL_COUNTRIES_HEADER, ...others];
}

function searchCountries(text: string): Country[] {
  return COUNTRIES.filter(
    ({ name, country_code, phone_code }) =>
      name.toLowerCase().includes(text) ||
      country_code.toLowerCase().includes(text) ||
      phone_code.includes(text),
  );
}
