import type * as onPhones from './textScale';

/** A phone's browser enlarges texts without a word, and whatever their size is asked for. */
export const textScale: typeof onPhones.textScale = measureTextScale();

function measureTextScale(): number {
  const probe = document.createElement('span');
  probe.style.fontSize = '100px';
  document.body.append(probe);
  const size = Number.parseFloat(getComputedStyle(probe).fontSize);
  probe.remove();
  return size ? size / 100 : 1;
}
