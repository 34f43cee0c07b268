/*
 * Shows a PDF inside a small HTML page that fills the window. The `url` parameter is reduced to a
 * path on this server, and only that path reaches the page, without the query or fragment of the
 * address given. An address that does not qualify gets a 400 answer.
 */
import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { originOf } from '../http/caller';
import { ApiError } from '../http/errors';
import { PAGE_FACES } from '../site/faces';

/** A page round a PDF. It takes only this server's media, so nobody can show theirs under our name. */
export function documentViewerRoutes(): Hono {
  return new Hono().get('/document-viewer', (c) => {
    const path = ownDocumentPath(c.req.query('url') ?? '', originOf(c));
    if (!path) throw new ApiError(400, 'INVALID_PARAM', 'Only documents of this server are shown.');
    return c.html(viewerPage(path, c.req.query('embedded') === 'true'));
  });
}

function ownDocumentPath(address: string, origin: string): string | null {
  if (!URL.canParse(address)) return null;
  const url = new URL(address);
  // Tests the parsed address, in which `..` is already resolved: `/media/../x.pdf` has become
  // `/x.pdf` and fails. The origin covers scheme, host and port together.
  return url.origin === origin && /^\/media\/.+\.pdf$/.test(url.pathname) ? url.pathname : null;
}

function viewerPage(path: string, isEmbedded: boolean) {
  // These parameters ask the browser's PDF viewer to hide its toolbar and side panes and to fit
  // the page to the width.
  const view = isEmbedded ? '#toolbar=0&navpanes=0&view=FitH' : '';
  return html`<!doctype html>
    <html lang="en" style="color-scheme: dark">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>Document · Mirelo</title>
        <style>
          ${raw(PAGE_FACES)}
          body {
            margin: 0;
            background: #0d0d0d;
            font: 1rem / 1.6 hanken-grotesk, system-ui, sans-serif;
          }
          object {
            display: block;
            width: 100vw;
            height: 100vh;
          }
          p {
            margin: 0;
            padding: 40vh 2rem 0;
            text-align: center;
          }
        </style>
      </head>
      <body>
        <object data="${path}${view}" type="application/pdf" aria-label="Document">
          <p>
            This browser shows no documents inside a page.<br />
            <a href="${path}" target="_blank">Open the document</a>
          </p>
        </object>
      </body>
    </html>`;
}
