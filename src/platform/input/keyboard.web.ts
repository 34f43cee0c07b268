import type { KeyboardFacility } from './keyboardFacility';

const TEXT_TYPES = ['textarea', 'text', 'search', 'tel', 'email', 'url', 'number', 'password'];

/** Whoever goes from control to control by the tab key has a real keyboard, at a touch screen too. */
let isTabbing = false;

const noteTab = ({ key }: KeyboardEvent) => {
  isTabbing ||= key === 'Tab';
};
const notePress = () => {
  isTabbing = false;
};
globalThis.addEventListener?.('keydown', noteTab, true);
globalThis.addEventListener?.('pointerdown', notePress, true);

/**
 * Browsers tell nothing of their keyboard. It is up while a text field has the focus on a touch
 * screen; with a real keyboard nothing is in the way, and the field keeps its focus.
 */
export const keyboard: KeyboardFacility = {
  isVisible: () => typedField() !== null,

  height() {
    const viewport = globalThis.visualViewport;
    if (!viewport || !typedField()) return 0;
    return Math.max(Math.round(innerHeight - viewport.height * viewport.scale), 0);
  },

  dismiss: async () => typedField()?.blur(),

  addListener(event, listener) {
    let wasVisible = keyboard.isVisible();
    let timer: ReturnType<typeof setTimeout> | undefined;
    const check = () => {
      const isVisible = keyboard.isVisible();
      if (isVisible === wasVisible) return;
      wasVisible = isVisible;
      if (isVisible === (event === 'keyboardDidShow')) listener(keyboard.height());
    };
    // Between two fields the focus is nowhere for a moment.
    const checkSoon = () => {
      clearTimeout(timer);
      timer = setTimeout(check);
    };
    const listening = new AbortController();
    // A press on the field that has the focus brings the keyboard up as well.
    for (const name of ['focusin', 'focusout', 'click']) {
      document.addEventListener(name, checkSoon, { signal: listening.signal, capture: true });
    }
    return () => {
      listening.abort();
      clearTimeout(timer);
    };
  },
};

function typedField(): HTMLElement | null {
  if (isTabbing) return null;
  const field = document.activeElement;
  if (!(field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement)) return null;
  const takesText = TEXT_TYPES.includes(field.type) && !field.readOnly;
  return takesText && matchMedia('(pointer: coarse)').matches ? field : null;
}
