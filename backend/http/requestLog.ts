import type { MiddlewareHandler } from 'hono';
import { ApiError } from './errors';

/**
 * One line for each call. Only the path is named: queries, headers and bodies carry tokens,
 * one-time codes and phone numbers.
 */
export function requestLog(log: (line: string) => void): MiddlewareHandler {
  return async (c, next) => {
    const start = performance.now();
    await next();
    const elapsed = Math.round(performance.now() - start);
    const refusal = c.error instanceof ApiError ? ` ${c.error.code}` : '';
    log(`${c.req.method} ${c.req.path} ${c.res.status}${refusal} ${elapsed} ms`);
  };
}
