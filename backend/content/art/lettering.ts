import { readFileSync } from 'node:fs';

/** Lets a drawing write in Archivo: a picture loads no font from outside itself. */
export function archivo(): string {
  const file = require.resolve(
    '@fontsource-variable/archivo/files/archivo-latin-wght-normal.woff2',
  );
  const source = `url(data:font/woff2;base64,${readFileSync(file, 'base64')})`;
  return `<style>@font-face { font-family: Archivo; font-weight: 100 900; src: ${source}; }</style>`;
}

/** In a drawing that holds `archivo()`. */
export const words = (text: string, x: number, y: number, size: number, fill: string, more = '') =>
  `<text x="${x}" y="${y}" font-family="Archivo" font-size="${size}" fill="${fill}" ${more}>${text}</text>`;
