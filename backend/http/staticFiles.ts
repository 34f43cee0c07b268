import { existsSync, statSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { serveStatic } from '@hono/node-server/serve-static';
import type { Context, MiddlewareHandler } from 'hono';
import { getMimeType } from 'hono/utils/mime';

const IMMUTABLE = 'public, max-age=31536000, immutable';
const HASHED_NAME = /[-.][0-9a-f]{16,}\.[a-z0-9.]+$/;
const LONGEST_SEGMENT = 255;
const COMPRESSED_EXTENSIONS = ['.html', '.js', '.css', '.json', '.map', '.svg', '.ttf', '.wasm'];

/**
 * The built browser app: text comes compressed, files named by their content are kept for good,
 * and an address that is no file opens the app, which finds the screen by itself.
 */
export function builtApp(folder: string): MiddlewareHandler {
  const root = path.resolve(folder);
  const otherFiles = serveStatic({
    root,
    allowPercentInPath: true,
    onFound: (file, c) => c.header('Cache-Control', cachingOf(file)),
  });

  return async (c, next) => {
    const file = fileAt(root, c.req.path);
    if (!file && !opensApp(root, c)) return next();
    const found = file ?? path.join(root, 'index.html');
    if (!COMPRESSED_EXTENSIONS.includes(path.extname(found))) return otherFiles(c, next);
    return existsSync(found) ? compressed.respond(c, found) : next();
  };
}

/** Not what asks for a missing file, lies below a file, or is too long to be any name. */
function opensApp(root: string, c: Context): boolean {
  const segments = c.req.path.split('/');
  if (segments.some(({ length }) => length > LONGEST_SEGMENT)) return false;
  if (fileAt(root, `/${segments[1]}`)) return false;
  return !path.extname(c.req.path) || c.req.header('accept')?.includes('text/html') === true;
}

const SLOW_MEDIA_MS = 2500;

/** Sample pictures and sounds, under their own prefix. With "?slow" a file takes its time. */
export function mediaFiles(prefix: string, folder: string): MiddlewareHandler {
  const serve = serveStatic({
    root: folder,
    rewriteRequestPath: (requested) => requested.slice(prefix.length),
    onFound: (file, c) => {
      c.header('Cache-Control', 'public, max-age=3600');
      if (file.endsWith('.m3u8')) c.header('Content-Type', 'application/vnd.apple.mpegurl');
    },
  });
  return async (c, next) => {
    if (c.req.query('slow') !== undefined) await sleep(SLOW_MEDIA_MS);
    return serve(c, next);
  };
}

type Encoding = 'br' | 'gzip' | 'identity';

/** Compresses each file once and keeps the result until the file changes. */
class CompressedFiles {
  private readonly bodies = new Map<string, Promise<Buffer>>();

  async respond(c: Context, file: string): Promise<Response> {
    const { mtimeMs, size } = statSync(file);
    const encoding = acceptedEncoding(c.req.header('accept-encoding') ?? '');
    const version = `${mtimeMs.toString(36)}-${size.toString(36)}`;
    const headers = {
      'Content-Type': getMimeType(file) ?? 'application/octet-stream',
      'Cache-Control': cachingOf(file),
      ETag: `"${version}-${encoding}"`,
      Vary: 'Accept-Encoding',
      ...(encoding !== 'identity' && { 'Content-Encoding': encoding }),
    };
    if (c.req.header('if-none-match') === headers.ETag) return c.body(null, 304, headers);
    const body = await this.bodyOf(file, encoding, version);
    return c.body(new Uint8Array(body), 200, headers);
  }

  private bodyOf(file: string, encoding: Encoding, version: string): Promise<Buffer> {
    const key = `${file} ${encoding} ${version}`;
    const known = this.bodies.get(key);
    if (known) return known;
    const body = encoded(file, encoding);
    this.bodies.set(key, body);
    body.catch(() => this.bodies.delete(key));
    return body;
  }
}

/** One for all backends of a process: the journeys start hundreds on the same files. */
const compressed = new CompressedFiles();

function acceptedEncoding(header: string): Encoding {
  const accepted = header.split(',').map((entry) => entry.trim().split(';')[0]);
  if (accepted.includes('br')) return 'br';
  return accepted.includes('gzip') ? 'gzip' : 'identity';
}

async function encoded(file: string, encoding: Encoding): Promise<Buffer> {
  if (encoding === 'identity') return readFile(file);
  const precompressed = `${file}${encoding === 'br' ? '.br' : '.gz'}`;
  if (existsSync(precompressed)) return readFile(precompressed);
  const content = await readFile(file);
  if (encoding === 'gzip') return promisify(gzip)(content);
  return promisify(brotliCompress)(content, {
    params: {
      [constants.BROTLI_PARAM_QUALITY]: 9,
      [constants.BROTLI_PARAM_SIZE_HINT]: content.length,
    },
  });
}

function cachingOf(file: string): string {
  return HASHED_NAME.test(path.basename(file)) ? IMMUTABLE : 'no-cache';
}

/** The file that a request path names, never one outside the folder. */
function fileAt(root: string, requestPath: string): string | null {
  const file = path.join(root, decoded(requestPath));
  if (!file.startsWith(root + path.sep)) return null;
  return existsSync(file) && statSync(file).isFile() ? file : null;
}

function decoded(requestPath: string): string {
  try {
    return decodeURIComponent(requestPath).replaceAll('\0', '');
  } catch {
    return requestPath;
  }
}
