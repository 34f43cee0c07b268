import type { Files } from './files';

/** A page keeps no files: pictures come from their address, through the browser's own cache. */
export const files: Files = {
  cacheFolder: null,
  stat: async () => null,
  list: async () => [],
  async remove() {},
  move: unsupported,
  download: unsupported,
  sha256: unsupported,
};

async function unsupported(): Promise<never> {
  throw new Error('A browser has no files of the app');
}
