/*
 * Serves a handful of fixed text pages. A table holds their titles and paragraphs, and at setup
 * each entry becomes a GET route whose paragraphs are rendered once and reused. Only the
 * surrounding page is built per request, because the query can ask for the dark theme. The page
 * template is exported, so other pages can share its look.
 */
import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { PAGE_FACES } from './faces';

interface SitePage {
  title: string;
  paragraphs: string[];
}

/**
 * Each key is also the path: `faq` is served at `/faq`. A new entry needs no further code to get
 * its route.
 */
const PAGES: Record<string, SitePage> = {
  'privacy-policy': {
    title: 'Privacy policy',
    paragraphs: [
      'Mirelo keeps what it needs to run your chats: how you signed in, the profile that you create, your messages and how you use the app.',
      'Your messages are read by the characters that you write to, and by nobody else unless you report a chat.',
      'You can erase all your chats at any time, with Erase All Data in your account settings. To have the account itself deleted, write to support.',
    ],
  },
  'terms-of-service': {
    title: 'Terms of service',
    paragraphs: [
      'Characters in Mirelo are made by people and played by an AI. What they say is fiction, not advice.',
      'Be old enough for the stories that you open, and publish only what is yours and harms nobody.',
      'An account that breaks these terms can be closed.',
    ],
  },
  'refund-policy': {
    title: 'Refund policy',
    paragraphs: [
      'Something that you paid for and did not receive is refunded in full.',
      'Write to support within 30 days and name the day of the payment.',
    ],
  },
  faq: {
    title: 'Questions and answers',
    paragraphs: [
      'Are the characters real people? No, an AI plays every one of them.',
      'Why do I need a profile? Characters address you by your name and fit their stories to your age.',
      'Can I write a character of my own? Yes, in the studio.',
    ],
  },
  contact: {
    title: 'Contact',
    paragraphs: ['Write to support from the app: Profile, then Support.'],
  },
  about: {
    title: 'About Mirelo',
    paragraphs: ['Mirelo is a place to chat with AI characters and to play interactive stories.'],
  },
};

/** The maker's site, as far as the app links to it. */
export function siteRoutes(): Hono {
  const site = new Hono();
  for (const [path, { title, paragraphs }] of Object.entries(PAGES)) {
    // The `html` tag escapes plain strings, so paragraphs are text and cannot hold markup. What it
    // returns counts as escaped already and is not escaped again when nested.
    const content = html`${paragraphs.map((paragraph) => html`<p>${paragraph}</p>`)}`;
    // Only the exact value "true" forces dark; anything else, or no value, leaves the choice to
    // the reader's system.
    site.get(`/${path}`, (c) =>
      c.html(sitePage(title, content, c.req.query('useDarkTheme') === 'true')),
    );
  }
  return site;
}

/**
 * Pass `content` as a result of `html`, since a plain string would show its tags as text. `Canvas`
 * and `CanvasText` are system colours that follow `color-scheme`, so that one attribute switches
 * the whole page and the style needs no colours for each theme. `raw` puts the font rules in
 * unescaped, so it should only be given text that the backend writes itself.
 */
export function sitePage(title: string, content: ReturnType<typeof html>, isDark: boolean) {
  return html`<!doctype html>
    <html lang="en" style="color-scheme: ${isDark ? 'dark' : 'light dark'}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title} · Mirelo</title>
        <style>
          ${raw(PAGE_FACES)}
          html {
            background: Canvas;
            color: CanvasText;
          }
          body {
            max-width: 36rem;
            margin: 0 auto;
            padding: 2.5rem 1.5rem;
            font: 1rem / 1.6 hanken-grotesk, system-ui, sans-serif;
          }
          h1 {
            font-size: 1.6rem;
            line-height: 1.25;
          }
        </style>
      </head>
      <body>
        <h1>${title}</h1>
        ${content}
      </body>
    </html>`;
}
