/*
 * Greets the user by name on a page that the app opens in a web view. A signed-in request first
 * trades the wanted link for a random token, of which the database keeps only the hash, the holder
 * and the expiry. The page then takes the token from the fragment of its address and sends it to
 * `/web-studio/visitor`, which answers with the name.
 */
import { randomBytes } from 'node:crypto';
import { Hono } from 'hono';
import { html } from 'hono/html';
import type { BackendDeps } from '../deps';
import { originOf } from '../http/caller';
import { ApiError, readJsonObject } from '../http/errors';
import { bearerToken, hashOfToken } from '../identity/tokens';
import { sitePage } from '../site/site';

/** Longer than the 55 minutes for which the app keeps one. */
const TOKEN_LIFETIME_MS = 60 * 60_000;

/** A page that the app opens signed in. Its token says who is looking, and opens nothing else. */
export function webStudioRoutes({ database, requireUser, users }: BackendDeps): Hono {
  // Has to run before the statements below are prepared, as SQLite refuses to prepare one for a
  // table that does not exist. The cascade removes the tokens when their user's row is deleted.
  database.exec(`
    CREATE TABLE IF NOT EXISTS web_view_tokens (
      token_hash TEXT PRIMARY KEY,
      user_id INTEGER NOT NULL REFERENCES users (user_id) ON DELETE CASCADE,
      expires_at INTEGER NOT NULL
    ) STRICT`);
  const insert = database.prepare('INSERT INTO web_view_tokens VALUES (?, ?, ?)');
  const forgetExpired = database.prepare('DELETE FROM web_view_tokens WHERE expires_at <= ?');
  const selectHolder = database
    .prepare<[string, number], number>(
      'SELECT user_id FROM web_view_tokens WHERE token_hash = ? AND expires_at > ?',
    )
    .pluck();
  const app = new Hono();

  app.post('/v1/users/auth/webview-token/', requireUser, async (c) => {
    const { required_link: link } = await readJsonObject(c);
    // The order counts: `new URL` throws on what `canParse` rejects, such as a relative link.
    if (typeof link !== 'string' || !URL.canParse(link) || new URL(link).origin !== originOf(c)) {
      return c.json({ success: false });
    }
    const token = randomBytes(32).toString('base64url');
    // Clearing up whenever a token is issued keeps the table small without a timer.
    forgetExpired.run(Date.now());
    insert.run(hashOfToken(token), c.get('user').userId, Date.now() + TOKEN_LIFETIME_MS);
    return c.json({ success: true, token });
  });

  app.get('/web-studio', (c) => c.html(PAGE));

  app.get('/web-studio/visitor', (c) => {
    const token = bearerToken(c.req.header('authorization')) ?? '';
    const userId = selectHolder.get(hashOfToken(token), Date.now());
    const user = userId === undefined ? null : users.byId(userId);
    if (!user) throw new ApiError(401, 'UNAUTHORIZED', 'Authentication required');
    c.header('Cache-Control', 'no-store');
    return c.json({ name: user.name });
  });

  return app;
}

/**
 * The script reads the token before `replaceState` drops the fragment, so it does not linger in
 * the address bar. `textContent` shows the name as text, even if it contains markup.
 */
const PAGE = sitePage(
  'Mirelo Studio',
  html`<p id="greeting" role="status"></p>
    <script>
      const token = new URLSearchParams(location.hash.slice(1)).get('mirelo_auth');
      history.replaceState(null, '', location.pathname);
      fetch('/web-studio/visitor', { headers: { Authorization: 'Bearer ' + token } })
        .then((response) => (response.ok ? response.json() : Promise.reject()))
        .then(({ name }) => 'Hello, ' + (name ?? 'writer') + '! You are signed in to the studio.')
        .catch(() => 'You are not signed in. Open the studio from your profile in the app.')
        .then((text) => (document.getElementById('greeting').textContent = text));
    </script>`,
  true,
);
