import type { Context } from 'hono';
import { invalidParameter } from './errors';

/** A page's number or size from the query; undefined when it is not given. */
export function readCount(c: Context, name: string): number | undefined {
  const text = c.req.query(name);
  if (text === undefined) return undefined;
  if (!/^[1-9]\d{0,5}$/.test(text)) throw invalidParameter(`${name} is a whole number from 1.`);
  return Number(text);
}
