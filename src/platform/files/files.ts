import { CryptoDigestAlgorithm, digest } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import { toHex } from '@/values/binaryText';

export interface FileStatus {
  size: number;
  /** Milliseconds since the epoch. */
  modifiedAt: number;
}

export interface Files {
  /** The system empties this folder when it needs the room. Null in a browser. */
  readonly cacheFolder: string | null;
  /** Null when there is no such file. */
  stat(path: string): Promise<FileStatus | null>;
  /** The names in a folder; none when there is no such folder. */
  list(folder: string): Promise<string[]>;
  remove(path: string): Promise<void>;
  /** Replaces what stands at the destination. */
  move(from: string, to: string): Promise<void>;
  /** Stores the body of a successful answer, and returns the HTTP status of any. */
  download(url: string, path: string, options: { timeoutMs: number }): Promise<number>;
  /** In lower-case hexadecimal digits. */
  sha256(path: string): Promise<string>;
}

/** Files of the app's own. Paths are absolute and carry no scheme. */
export const files: Files = {
  cacheFolder: pathOf(Paths.cache.uri),

  async stat(path) {
    const { exists, size, modificationTime } = fileAt(path).info();
    return exists ? { size: size ?? 0, modifiedAt: modificationTime ?? 0 } : null;
  },

  async list(folder) {
    const directory = new Directory(uriOf(folder));
    return directory.exists ? directory.list().map(({ name }) => name) : [];
  },

  async remove(path) {
    const file = fileAt(path);
    if (file.exists) file.delete();
  },

  async move(from, to) {
    await fileAt(from).move(fileAt(to), { overwrite: true });
  },

  async download(url, path, { timeoutMs }) {
    const control = new AbortController();
    const timer = setTimeout(() => control.abort(), timeoutMs);
    try {
      const answer = await fetch(url, { signal: control.signal });
      if (answer.ok) {
        const file = fileAt(path);
        file.create({ intermediates: true, overwrite: true });
        file.write(new Uint8Array(await answer.arrayBuffer()));
      }
      return answer.status;
    } finally {
      clearTimeout(timer);
    }
  },

  async sha256(path) {
    return toHex(await digest(CryptoDigestAlgorithm.SHA256, await fileAt(path).bytes()));
  },
};

const fileAt = (path: string) => new File(uriOf(path));

function uriOf(path: string): string {
  return `file://${path.split('/').map(encodeURIComponent).join('/')}`;
}

function pathOf(uri: string): string {
  return decodeURIComponent(uri.replace(/^file:\/\//, '')).replace(/\/$/, '');
}
