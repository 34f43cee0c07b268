import archivoLatinExt from '@fontsource-variable/archivo/files/archivo-latin-ext-wght-normal.woff2';
import archivoLatin from '@fontsource-variable/archivo/files/archivo-latin-wght-normal.woff2';
import hankenLatinExt from '@fontsource-variable/hanken-grotesk/files/hanken-grotesk-latin-ext-wght-normal.woff2';
import hankenLatin from '@fontsource-variable/hanken-grotesk/files/hanken-grotesk-latin-wght-normal.woff2';
import { FontFamily } from './typography';

const { archivo, basierCircle } = FontFamily;

/** One variable file holds every weight of a family, so each face names its own lightest weight. */
const FACES = [
  { name: archivo.regular, weight: 400, latin: archivoLatin, latinExt: archivoLatinExt },
  { name: archivo.semiBold, weight: 600, latin: archivoLatin, latinExt: archivoLatinExt },
  { name: archivo.bold, weight: 700, latin: archivoLatin, latinExt: archivoLatinExt },
  { name: archivo.extraBold, weight: 800, latin: archivoLatin, latinExt: archivoLatinExt },
  { name: basierCircle.regular, weight: 400, latin: hankenLatin, latinExt: hankenLatinExt },
  { name: basierCircle.medium, weight: 500, latin: hankenLatin, latinExt: hankenLatinExt },
  { name: basierCircle.semiBold, weight: 600, latin: hankenLatin, latinExt: hankenLatinExt },
];

const LATIN =
  'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+0304,U+0308,U+0329,' +
  'U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215,U+FEFF,U+FFFD';
const LATIN_EXT =
  'U+0100-02BA,U+02BD-02C5,U+02C7-02CC,U+02CE-02D7,U+02DD-02FF,U+0304,U+0308,U+0329,' +
  'U+1D00-1DBF,U+1E00-1E9F,U+1EF2-1EFF,U+2020,U+20A0-20AB,U+20AD-20C0,U+2113,U+2C60-2C7F,' +
  'U+A720-A7FF';

/** Text shows in the system's font until its face has arrived. */
export async function registerFonts(): Promise<void> {
  const style = document.createElement('style');
  style.textContent = FACES.flatMap(({ name, weight, latin, latinExt }) => [
    fontFace(name, weight, latin, LATIN),
    fontFace(name, weight, latinExt, LATIN_EXT),
  ]).join('\n');
  document.head.append(style);

  // Every screen needs these two files; the others wait for text that does.
  for (const face of [archivo.bold, basierCircle.regular]) {
    document.fonts?.load(`1em "${face}"`).catch(() => undefined);
  }
}

function fontFace(name: string, weight: number, url: string, range: string): string {
  return (
    `@font-face{font-family:"${name}";font-weight:${weight} 900;font-display:swap;` +
    `src:url("${url}") format("woff2");unicode-range:${range}}`
  );
}
