import type { Announce, EnterScreen } from './announce';

/** A screen reader follows only a status that was there before its text. */
const SETTLES_MS = 100;
/** Later it would only stand in the way of who reads to the end of the page. */
const STAYS_MS = 10_000;

let status: HTMLElement | undefined;

export const announce: Announce = (text) => {
  status ??= addStatus();
  const line = document.createElement('p');
  line.textContent = text;
  setTimeout(() => status?.append(line), SETTLES_MS);
  setTimeout(() => line.remove(), SETTLES_MS + STAYS_MS);
};

const appName = globalThis.document?.title ?? '';
/** The newest last, as one screen may come before another has gone. */
let shownTitles: readonly { title: string }[] = [];

/** The title also tells the page from others, in the browser's tabs and its history. */
export const enterScreen: EnterScreen = (title) => {
  announce(title);
  const entry = { title };
  showTitles([...shownTitles, entry]);
  return () => showTitles(shownTitles.filter((other) => other !== entry));
};

function showTitles(titles: typeof shownTitles): void {
  shownTitles = titles;
  const newest = titles.at(-1)?.title;
  document.title = newest ? `${newest} · ${appName}` : appName;
}

function addStatus(): HTMLElement {
  const added = document.createElement('div');
  added.setAttribute('role', 'status');
  // Of a status that is one piece, each new line would be read with all before it.
  added.setAttribute('aria-atomic', 'false');

  const host = document.createElement('div');
  host.style.cssText =
    'position: fixed; top: 0; width: 1px; height: 1px; overflow: hidden; opacity: 0';
  // Closed, so that a search in the page finds a text only where it is seen.
  host.attachShadow({ mode: 'closed' }).append(added);
  document.body.append(host);
  return added;
}
