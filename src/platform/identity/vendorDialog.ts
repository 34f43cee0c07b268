import { openLayer } from '@/platform/input/backPress';
import { identityRequest } from './identityRequest';

/** What the window of another vendor contains; `close` ends it with a result. */
type Content<T> = (close: (result: T) => void) => (Node | string)[];

interface VendorDialogOptions<T> {
  label: string;
  css: string;
  /** The result of the Escape key, of the back button and of a press beside the window. */
  dismissed: T;
  content: Content<T>;
}

/** Shows a window that belongs to another vendor, above the whole app. */
export function openVendorDialog<T>(options: VendorDialogOptions<T>): Promise<T> {
  return new Promise((resolve) => {
    const close = (result: T) => {
      releaseBack();
      dialog.close();
      dialog.remove();
      resolve(result);
    };
    const dialog = element('dialog', {
      className: 'vendor-dialog',
      ariaLabel: options.label,
      oncancel: (event) => {
        event.preventDefault();
        close(options.dismissed);
      },
      // Its keys are not for what lies beneath.
      onkeydown: (event) => event.stopPropagation(),
      onclick: ({ target }) => {
        if (target === dialog) close(options.dismissed);
      },
    });
    const releaseBack = openLayer({ onBack: () => close(options.dismissed), isInWindow: true });
    dialog.append(
      element('style', { textContent: BASE_CSS + options.css }),
      // The window itself takes the focus: none of its choices is made yet.
      element(
        'div',
        { className: 'vendor-dialog-panel', tabIndex: -1, autofocus: true },
        ...options.content(close),
      ),
    );
    document.body.append(dialog);
    dialog.showModal();
  });
}

/** A request of such a window. It gives up by itself, since the app waits for the window. */
export const vendorRequest = <T>(path: string, body?: Record<string, string>): Promise<T> =>
  identityRequest<T>(path, body, AbortSignal.timeout(REQUEST_DEADLINE_MS));

const REQUEST_DEADLINE_MS = 15_000;

export function element<K extends keyof HTMLElementTagNameMap>(
  tag: K,
  properties: Partial<HTMLElementTagNameMap[K]> = {},
  ...children: (Node | string)[]
): HTMLElementTagNameMap[K] {
  const created = Object.assign(document.createElement(tag), properties);
  created.append(...children);
  return created;
}

/**
 * A press on the dialog itself counts as one beside the window, so the panel has the padding. It
 * scrolls too: a dialog that could would follow its focus while it rises, and cut off its top.
 */
const BASE_CSS = `
  .vendor-dialog { border: 0; padding: 0; background: none; width: min(100vw, 430px);
    max-width: none; max-height: none; overflow: visible;
    color: #1f1f1f; font: 400 14px/20px system-ui, sans-serif; }
  .vendor-dialog::backdrop { background: rgb(0 0 0 / 0.6); }
  .vendor-dialog button { font: inherit; color: inherit; border: 0; background: none;
    cursor: pointer; }
  .vendor-dialog button:focus-visible { outline: 2px solid #1a73e8; outline-offset: 2px; }
  .vendor-dialog-panel { box-sizing: border-box; max-height: calc(100dvh - 32px);
    overflow-y: auto; outline: none; }
  @media (prefers-reduced-motion: no-preference) {
    .vendor-dialog-panel { animation: vendor-dialog-in 180ms ease-out; }
    @keyframes vendor-dialog-in { from { opacity: 0; transform: translateY(16px); } }
  }
`;
