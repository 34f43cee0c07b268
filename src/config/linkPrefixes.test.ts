import { expo } from '../../app.json';
import { LINK_PREFIXES } from './linkPrefixes';

// As in a phone build, which has no page of its own.
jest.mock('./buildConfig', () => ({ baseUrl: '' }));
jest.mock('./origins', () => ({}));

test.each(LINK_PREFIXES)('phones hand links that begin with %s to the app', (prefix) => {
  const [scheme = '', host = ''] = prefix.split(/:?\/+/);
  if (!scheme.startsWith('http')) return expect(expo.scheme).toContain(scheme);
  expect(expo.android.intentFilters.flatMap(({ data }) => data)).toContainEqual({ scheme, host });
  expect(expo.ios.associatedDomains).toContain(`applinks:${host}`);
});
