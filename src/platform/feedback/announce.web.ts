import type { Announce } from './announce';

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

export const announceScreen = announce;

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
