import { getConnInfo } from '@hono/node-server/conninfo';
import type { Context, MiddlewareHandler } from 'hono';
import { ApiError } from './errors';

/** The address under which the caller reaches this server; phones need whole addresses. */
export function originOf(c: Context): string {
  return new URL(c.req.url).origin;
}

/** The whole address of a picture, sound or video that is kept by its path on this server. */
export function mediaUrl(origin: string, path: string | null): string | null {
  return path === null ? null : origin + path;
}

/** The caller's network address. */
export function addressOf(c: Context): string | null {
  return getConnInfo(c).remote.address?.replace('::ffff:', '') ?? null;
}

export function isThisMachine(c: Context): boolean {
  const address = addressOf(c);
  return address === '::1' || address?.startsWith('127.') === true;
}

/** Stands before the routes for developers. */
export const onlyThisMachine: MiddlewareHandler = async (c, next) => {
  if (!isThisMachine(c)) {
    throw new ApiError(403, 'FORBIDDEN', 'Only the machine that runs the backend may do this.');
  }
  await next();
};
