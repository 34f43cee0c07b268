import type { Context } from 'hono';

/** The address under which the caller reaches this server; phones need whole addresses. */
export function originOf(c: Context): string {
  return new URL(c.req.url).origin;
}
