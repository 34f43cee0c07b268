/*
 * Answers with the whole content, one slice of it or a 416, depending on the inclusive offsets
 * that are read from the Range header.
 */
import type { Context } from 'hono';

/** The content, or the one range of it that was asked for: without that a player cannot seek. */
export function rangedResponse(c: Context, content: Uint8Array, contentType: string): Response {
  const size = content.length;
  const headers = { 'Content-Type': contentType, 'Accept-Ranges': 'bytes' };
  const range = readRange(c.req.header('range') ?? '', size);
  if (!range) return c.body(new Uint8Array(content), 200, headers);

  const { first, last } = range;
  // A start beyond the end comes out this way: of 100 bytes, "bytes=200-" gives 200 and 99.
  if (first > last) return c.body(null, 416, { 'Content-Range': `bytes */${size}` });
  return c.body(new Uint8Array(content.subarray(first, last + 1)), 206, {
    ...headers,
    'Content-Range': `bytes ${first}-${last}/${size}`,
  });
}

function readRange(header: string, size: number): { first: number; last: number } | null {
  // Several ranges or another unit do not match, and the whole content is sent.
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(header) ?? [];
  // Of 100 bytes, "bytes=10-" gives 10 to 99, and "bytes=-30" the last 30, 70 to 99.
  if (from) return { first: Number(from), last: Math.min(to ? Number(to) : size, size - 1) };
  return to ? { first: Math.max(0, size - Number(to)), last: size - 1 } : null;
}
