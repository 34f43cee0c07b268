import { readFileSync } from 'node:fs';

/** A face of the app's, for whatever may load nothing: a drawing, or a page in a sandboxed frame. */
export function embeddedFace(name: 'archivo' | 'hanken-grotesk'): string {
  const file = require.resolve(
    `@fontsource-variable/${name}/files/${name}-latin-wght-normal.woff2`,
  );
  const source = `url(data:font/woff2;base64,${readFileSync(file, 'base64')})`;
  return `@font-face { font-family: ${name}; font-weight: 100 900; src: ${source}; }`;
}

/** Begins the style of a page that the backend writes. */
export const PAGE_FACES = `
  ${embeddedFace('archivo')}
  ${embeddedFace('hanken-grotesk')}
  h1 { font-family: archivo, system-ui, sans-serif; }`;
