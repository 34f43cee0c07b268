import { decodeValue, readQuery } from '@/services/links/linkQuery';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';
import { linkedScreen } from './linkedScreens';
import { type LinkStack, resolveChatEntryPoint } from './linkTargets';

/** Their slug is all that follows; that of the others is one word. */
const WITH_WHOLE_PATH = ['chat', 'read', 'tutorial', 'tab'];

/**
 * The stack that a link's path (what follows its prefix) puts in the place of the current one. The
 * navigation kit resolves the paths that get none here. A link's slug is read as it is written,
 * that of an address which the app wrote itself `isEncoded`.
 */
export function pathRoutes(
  path: string,
  userConfig: UserConfig | null,
  isEncoded = false,
): LinkStack | null {
  const [location = ''] = path.split('?');
  const [keyword = ''] = location.split('/');
  const rest = location.slice(keyword.length + 1);
  const isWhole = WITH_WHOLE_PATH.includes(keyword);
  const written = isWhole ? rest : rest.replace(/\/$/, '');
  if (!isWhole && written.includes('/')) return null;
  const slug = isEncoded ? (decodeValue(written) ?? written) : written;
  const queryParams = decodedQuery(path.slice(location.length + 1));
  const screen = linkedScreen(keyword, {
    slug,
    queryParams,
    entryPoint: resolveChatEntryPoint(path, queryParams.source),
    userConfig,
    avatar: null,
  });
  return screen?.byPath ? { routes: screen.byPath, homeTab: screen.homeTab } : null;
}

function decodedQuery(query: string): Record<string, string> {
  const pairs = Object.entries(readQuery(query));
  return Object.fromEntries(pairs.map(([name, value]) => [name, decodeValue(value) ?? value]));
}
