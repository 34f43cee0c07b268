import archivoLatinExt from '@fontsource-variable/archivo/files/archivo-latin-ext-wght-normal.woff2';
import archivoLatin from '@fontsource-variable/archivo/files/archivo-latin-wght-normal.woff2';
import hankenLatinExt from '@fontsource-variable/hanken-grotesk/files/hanken-grotesk-latin-ext-wght-normal.woff2';
import hankenLatin from '@fontsource-variable/hanken-grotesk/files/hanken-grotesk-latin-wght-normal.woff2';
import signs from '@/assets/signs/signs.woff2';
import { FontFamily } from './typography';

const { archivo, basierCircle } = FontFamily;

/** One variable file holds every weight of a family, so each face names its own lightest weight. */
const ARCHIVO = { latin: archivoLatin, latinExt: archivoLatinExt };
const HANKEN = { latin: hankenLatin, latinExt: hankenLatinExt };

/** `standInSize` makes the system's plain face, regular or bold, run as wide as the app's. */
const FACES = [
  { name: archivo.regular, weight: 400, files: ARCHIVO, standInSize: 98 },
  { name: archivo.semiBold, weight: 600, files: ARCHIVO, standInSize: 95 },
  { name: archivo.bold, weight: 700, files: ARCHIVO, standInSize: 98 },
  { name: archivo.extraBold, weight: 800, files: ARCHIVO, standInSize: 103 },
  { name: basierCircle.regular, weight: 400, files: HANKEN, standInSize: 100 },
  { name: basierCircle.medium, weight: 500, files: HANKEN, standInSize: 101 },
  { name: basierCircle.semiBold, weight: 600, files: HANKEN, standInSize: 95 },
];

/** The plain faces of the common systems, as `local` knows them. */
const SYSTEM_REGULAR = localFonts('Arial', 'ArialMT', 'Liberation Sans', 'Helvetica', 'Roboto');
const SYSTEM_BOLD = localFonts(
  'Arial Bold',
  'Arial-BoldMT',
  'Liberation Sans Bold',
  'Helvetica Bold',
  'Roboto Bold',
);

/** Where the system has no emoji of its own. Safari, which has, cannot draw those of this file. */
const EMOJI = `${localFonts('Apple Color Emoji', 'Segoe UI Emoji', 'Noto Color Emoji')},url("${signs}") format("woff2") tech(color-COLRv1)`;

/** The signs in the app's own texts. They are all that the file has of Noto Color Emoji. */
const SIGNS = 'U+25B6,U+2764,U+FE0F,U+1F30A,U+1F355,U+1F389,U+1F3B5,U+1F4F7,U+1F525,U+1F972';

const LATIN =
  'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+0304,U+0308,U+0329,' +
  'U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215,U+FEFF,U+FFFD';
const LATIN_EXT =
  'U+0100-02BA,U+02BD-02C5,U+02C7-02CC,U+02CE-02D7,U+02DD-02FF,U+0304,U+0308,U+0329,' +
  'U+1D00-1DBF,U+1E00-1E9F,U+1EF2-1EFF,U+2020,U+20A0-20AB,U+20AD-20C0,U+2113,U+2C60-2C7F,' +
  'U+A720-A7FF';

/** Text shows in the system's plain font until its face has arrived. */
export async function registerFonts(): Promise<void> {
  const style = document.createElement('style');
  // Of the rules for one face the last that has a character draws it: the stand-in comes first.
  style.textContent = FACES.flatMap(({ name, weight, files, standInSize }) => [
    fontFace(
      name,
      weight,
      `src:${weight < 600 ? SYSTEM_REGULAR : SYSTEM_BOLD};size-adjust:${standInSize}%`,
    ),
    fontFace(name, weight, `src:url("${files.latin}") format("woff2");unicode-range:${LATIN}`),
    fontFace(
      name,
      weight,
      `src:url("${files.latinExt}") format("woff2");unicode-range:${LATIN_EXT}`,
    ),
    // The stand-in for a sign would be an empty box: better nothing for that moment.
    fontFace(name, weight, `src:${EMOJI};unicode-range:${SIGNS};font-display:block`),
  ]).join('\n');
  document.head.append(style);

  // Every screen needs these two files; the others wait for text that does.
  document.head.append(...[archivoLatin, hankenLatin].map(preloadLink));
}

/** Loading by the face's name would also look its stand-in up among the system's fonts, and wait. */
function preloadLink(href: string): HTMLLinkElement {
  const link = Object.assign(document.createElement('link'), { rel: 'preload', as: 'font', href });
  link.crossOrigin = 'anonymous';
  return link;
}

function fontFace(name: string, weight: number, source: string): string {
  return `@font-face{font-family:"${name}";font-weight:${weight} 900;font-display:swap;${source}}`;
}

function localFonts(...names: string[]): string {
  return names.map((name) => `local("${name}")`).join(',');
}
