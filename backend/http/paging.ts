import type { Context } from 'hono';
import { invalidParameter } from './errors';

/** A page's number or size from the query; undefined when it is not given. */
export function readCount(c: Context, name: string): number | undefined {
  const text = c.req.query(name);
  if (text === undefined) return undefined;
  if (!/^[1-9]\d{0,5}$/.test(text)) throw invalidParameter(`${name} is a whole number from 1.`);
  return Number(text);
}

/** The page that is asked for, from 1, and its size, of which too much is cut to `largest`. */
export function readPage(c: Context, usual: number, largest: number) {
  return {
    page: readCount(c, 'page') ?? 1,
    size: Math.min(readCount(c, 'page_size') ?? usual, largest),
  };
}
