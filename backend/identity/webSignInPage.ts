/*
 * Builds the whole sign-in page as one piece of HTML with its own styles and script. The link goes
 * into the picture and the anchor, while the watch key reaches the script by way of data-key. The
 * script asks the outcome route until it hears of an approval or an expiry; data-status on main
 * then lets the styles hide the picture and the anchor.
 */
import { html, raw } from 'hono/html';
import { renderSVG } from 'uqr';
import { PAGE_FACES } from '../site/faces';

/** Shows the code, and leads on to the app, signed in, once a phone has approved it. */
export function webSignInPage({ link, watchKey }: { link: string; watchKey: string }) {
  // The picture holds the link alone, so a phone that scans it does not learn the watch key.
  const code = renderSVG(link, { border: 2 });
  // The html tag escapes what is filled in, so the SVG and PAGE_FACES need raw to arrive as they
  // are. In the script, a failed request counts as pending and is repeated after a second, so a
  // short outage does not end the wait. The session is stored before location.replace, because
  // leaving the page ends the script; replace also keeps this page out of the history.
  return html`<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>Sign in to Mirelo</title>
    <style>
      ${raw(PAGE_FACES)}
      body {
        margin: 0;
        min-height: 100vh;
        display: grid;
        place-items: center;
        background: #0d0d0d;
        color: #f1f1f1;
        font: 16px/1.5 hanken-grotesk, system-ui, sans-serif;
      }
      main { width: min(20rem, 90vw); text-align: center; }
      h1 { font-size: 1.5rem; margin: 0 0 0.5rem; text-wrap: balance; }
      p { color: #a3a4a3; margin: 0 0 1.5rem; }
      a { color: #ff8a8e; }
      a:focus-visible { outline: 2px solid; outline-offset: 4px; }
      figure { margin: 0 0 1.5rem; padding: 0.75rem; border-radius: 1.25rem; background: #fff; }
      svg { display: block; width: 100%; }
      [data-status]:not([data-status='pending']) figure,
      [data-status]:not([data-status='pending']) .try { display: none; }
    </style>
  </head>
  <body>
    <main data-status="pending" data-key="${watchKey}">
      <h1 id="title">Sign in with your phone</h1>
      <p id="text" role="status">Scan this code while you are signed in to Mirelo there.</p>
      <figure role="img" aria-label="Sign-in code">${raw(code)}</figure>
      <p class="try">
        Signed in to Mirelo in this browser? <a href="${link}" target="_blank">Open the code's link</a>
      </p>
      <a href="/web-sign-in" id="again" hidden>Show a new code</a>
    </main>
    <script>
      const main = document.querySelector('main');
      const show = (status, title, text) => {
        main.dataset.status = status;
        document.getElementById('title').textContent = title;
        document.getElementById('text').textContent = text;
      };
      const ask = async () => {
        const answer = await fetch('/web-sign-in/outcome?key=' + main.dataset.key)
          .then((response) => response.json())
          .catch(() => ({ status: 'pending' }));
        if (answer.status === 'approved') {
          show('approved', 'Sign-in approved', 'Opening Mirelo …');
          // The app takes it from there (src/platform/identity/handedSession.web.ts).
          sessionStorage.setItem('handed-session', JSON.stringify(answer.session));
          location.replace('/');
        } else if (answer.status === 'expired') {
          show('expired', 'This code has expired', 'Nobody approved it in time.');
          document.getElementById('again').hidden = false;
        } else {
          setTimeout(ask, 1000);
        }
      };
      ask();
    </script>
  </body>
</html>`;
}
