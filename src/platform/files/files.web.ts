import { toHex } from '@/values/binaryText';
import type { Files } from './files';

const openFiles = () => caches.open('mirelo-files');

/**
 * A page keeps its few files in the browser's cache storage, where `public/index.html` can read
 * them before the app has loaded. Only secure pages have it. Pictures that are merely to be cached
 * come from their address, through the browser's own cache.
 */
export const files: Files = {
  cacheFolder: null,

  async stat(path) {
    const file = await find(path);
    if (!file) return null;
    return { size: (await file.blob()).size, modifiedAt: Number(file.headers.get('modified-at')) };
  },

  async list(folder) {
    const kept = globalThis.caches ? await (await openFiles()).keys() : [];
    return kept
      .map(({ url }) => decodeURI(new URL(url).pathname))
      .filter((path) => path.startsWith(`${folder}/`))
      .map((path) => path.slice(folder.length + 1));
  },

  async remove(path) {
    if (globalThis.caches) await (await openFiles()).delete(path);
  },

  async move(from, to) {
    await (await openFiles()).put(to, await read(from));
    await files.remove(from);
  },

  async download(url, path, { timeoutMs }) {
    const answer = await fetch(url, { signal: AbortSignal.timeout(timeoutMs) });
    if (answer.ok) {
      const headers = { 'modified-at': String(Date.now()) };
      await (await openFiles()).put(path, new Response(await answer.blob(), { headers }));
    }
    return answer.status;
  },

  async sha256(path) {
    return toHex(await crypto.subtle.digest('SHA-256', await (await read(path)).arrayBuffer()));
  },
};

const find = async (path: string) => globalThis.caches && (await openFiles()).match(path);

async function read(path: string): Promise<Response> {
  const file = await find(path);
  if (!file) throw new Error(`No file at ${path}`);
  return file;
}
