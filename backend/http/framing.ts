import type { MiddlewareHandler } from 'hono';

/** Other people's pages could lay the app under a disguise, and have its buttons pressed. */
export const onlyOwnFrames: MiddlewareHandler = async (c, next) => {
  await next();
  c.header('X-Frame-Options', 'SAMEORIGIN');
};
