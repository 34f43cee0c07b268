/*
 * Takes two settings-like posts from signed-in users: the chat language, which is stored, and a
 * rating of the app, which only goes to the log. Both check the body first and answer with a bare
 * success.
 */
import { Hono } from 'hono';
import type { BackendDeps } from '../deps';
import { invalidParameter, readJsonObject } from '../http/errors';
import { isEventName } from '../realtime/clientEvents';

/** What users set about the app as a whole, and what they think of it. */
export function preferenceRoutes({ chatLanguages, requireUser, log }: BackendDeps): Hono {
  const app = new Hono();

  app.post('/v1/users/language/', requireUser, async (c) => {
    const { language } = await readJsonObject(c);
    // `choose` does the check and the storing in one call, so a false means that nothing was
    // saved.
    if (!chatLanguages.choose(c.get('user').userId, language)) {
      throw invalidParameter('Please choose one of the offered languages.');
    }
    return c.json({ success: true });
  });

  app.post('/v1/users/app-rating/', requireUser, async (c) => {
    const { rating, event } = await readJsonObject(c);
    if (!Number.isInteger(rating) || Number(rating) < 1 || Number(rating) > 5) {
      throw invalidParameter('A rating has one to five stars.');
    }
    // The event is optional, but one that is sent must be a known name before it gets into the log
    // line.
    if (event !== undefined && !isEventName(event)) {
      throw invalidParameter('event must be the name of an event.');
    }
    log(`User ${c.get('user').userId} rated the app: ${rating} of 5 (${event})`);
    return c.json({ success: true });
  });

  return app;
}
