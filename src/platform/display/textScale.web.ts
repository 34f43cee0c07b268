import type * as onPhones from './textScale';

/** A phone's browser enlarges texts without a word, and whatever their size is asked for. */
export const textScale: typeof onPhones.textScale = measureTextScale();

export const cappedTextScale: typeof onPhones.cappedTextScale = (max) =>
  textScale > max ? { textSizeAdjust: `${100 * max}%` } : undefined;

function measureTextScale(): number {
  const page = globalThis.document?.body;
  if (!page) return 1;
  const probe = document.createElement('span');
  probe.style.fontSize = '100px';
  page.append(probe);
  const size = Number.parseFloat(getComputedStyle(probe).fontSize);
  probe.remove();
  return size ? size / 100 : 1;
}
