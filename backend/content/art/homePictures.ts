/*
 * Composes the pictures of the home page as SVG content, each with the frame that says which part
 * is shown and at what size. Characters are looked up by slug and placed by figure, and poster,
 * banner, tile and nudge set them or a bell on their backgrounds. The result is a record by file
 * name, ready to be rasterised. A slug without a portrait throws, and then no picture is returned
 * at all.
 */
import { FEATURED_BOTS } from '../../home/showcase';
import { figureOf, groundOf, portraitOf } from './figures/portraits';
import { archivo } from './lettering';
import { glow, stars } from './places/scenery';
import type { Frame } from './rasterise';
import { circle, clipped, line, linear, moved, rect, shape } from './svg';

/**
 * The order counts: gradients start with the light one, and the banner writes its button in the
 * dark one.
 */
type Colors = readonly [light: string, dark: string];

interface Picture {
  frame: Frame;
  content: string;
}

/**
 * The scale changes only the size in pixels, never the coordinates of the drawing: a tile is drawn
 * on 400 by 500 and comes out at 240 by 300.
 */
const frameOf = (width: number, height: number, scale = 1): Frame => ({
  width: width * scale,
  height: height * scale,
  view: `0 0 ${width} ${height}`,
});

const figure = (slug: string, x: number, y: number, scale: number) =>
  figureOf(portraitOf(slug), [x, y, scale]);

/** The posters, banners, tiles and the notification card of home, by the name of their file. */
export function homePictures(): Record<string, Picture> {
  // A bot that is featured in several lists is drawn once for each, but Object.fromEntries keeps
  // one poster per name.
  const posters = Object.values(FEATURED_BOTS)
    .flat()
    .map((slug) => [`poster-${slug}`, poster(slug)]);
  return {
    ...Object.fromEntries(posters),
    'banner-challenges': banner(
      ['#5B2BD0', '#1C0F4A'],
      ['Can you', 'outwit them?'],
      'Play a challenge',
      figure('professor-hoot', 915, 215, 0.6) + figure('fennick-riddle-fox', 700, 235, 0.66),
    ),
    'banner-studio': banner(
      ['#E2493B', '#5A0F2A'],
      ['Write your', 'own story'],
      'Open the studio',
      figure('pip-garden-robot', 915, 235, 0.58) + figure('gul-paints-the-day', 700, 215, 0.66),
    ),
    'tile-stories': tile('ember-and-the-dragon', ['#FF9A4D', '#B3261E']),
    'tile-friends': tile('bao-takes-it-slow', ['#6FDB9A', '#16734F']),
    'tile-games': tile('fennick-riddle-fox', ['#A583FF', '#4425A8']),
    'tile-novels': tile('the-book-that-reads-you', ['#FFD25E', '#C06A12']),
    'tile-romance': tile('kabir-after-rain', ['#FF8FB3', '#B01E5A']),
    'tile-mystery': tile('zoya-case-no-9', ['#6FA8FF', '#24358F']),
    'tile-about': tile('pip-garden-robot', ['#56D6DB', '#11637A']),
    'tile-help': tile('nani-tara', ['#F0A78A', '#8C3B4A']),
    nudge: nudge(),
  };
}

/** Its letters are lines, since a tab's badge can load no font. */
export const NEW_BADGE = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 54 36">${rect(4, 6, 50, 24, '#EA292D', 'rx="12"')}${line('M13 23V13l7 10V13M31 13h-6v10h6m-6-5h5M34.5 13l2.7 10 3-9 3 9 2.7-10', '#FFFFFF', 2.2)}</svg>\n`;

/** The face stands high, and the foot is dark: a carousel lays its title there. */
function poster(slug: string): Picture {
  const night = '#0B0A14';
  // One colour throughout, with only its opacity rising. On the rectangle from y 700 to 1140 it
  // reaches 0.62 at about 898 and is solid from 1074, so the scene fades out before the lower
  // edge, which is at 1140 because the view starts at 140.
  const dusk = linear([
    [night, 0, 0],
    [night, 0.45, 0.62],
    [night, 0.85, 1],
  ]);
  const content =
    groundOf(portraitOf(slug)) + figure(slug, 400, 540, 1.2) + rect(0, 700, 800, 440, dusk);
  return { frame: { width: 800, height: 1000, view: '0 140 800 1000' }, content };
}

function banner(
  colors: Colors,
  [first, second]: [string, string],
  action: string,
  figures: string,
): Picture {
  const text = (
    words: string,
    x: number,
    y: number,
    size: number,
    fill: string,
    anchor = 'start',
  ) =>
    `<text x="${x}" y="${y}" font-family="Archivo" font-weight="800" font-size="${size}" fill="${fill}" text-anchor="${anchor}">${words}</text>`;
  // archivo() brings the font that the texts name. The gradient runs from the top right to the
  // bottom left, so the white words stand on its dark end and the figures on the light one. The
  // label is anchored at 236, the middle of a button that starts at 56 and is 360 wide.
  const content =
    archivo() +
    rect(0, 0, 1040, 400, linear(colors, [1, 0, 0, 1])) +
    moved(stars(60, 4, 310), 0, 0, 1.3) +
    glow(800, 220, 380, '#FFFFFF', 0.3) +
    figures +
    text(first, 56, 124, 74, '#FFFFFF') +
    text(second, 56, 204, 74, '#FFFFFF') +
    rect(56, 256, 360, 80, '#FFFFFF', 'rx="40"') +
    text(action, 236, 308, 34, colors[1], 'middle');
  return { frame: frameOf(1040, 400), content };
}

/** A character whose head rises above a coloured card. */
function tile(slug: string, colors: Colors): Picture {
  // Square at the top and rounded by 64 at the bottom, like the card. The figure may rise above
  // the card, which begins at 130, but is cut off along its lower corners.
  const outline = 'M0,0 H400 V436 A64,64 0 0 1 336,500 H64 A64,64 0 0 1 0,436 Z';
  const card = rect(0, 130, 400, 370, linear(colors), 'rx="64"');
  return {
    frame: frameOf(400, 500, 0.6),
    content: card + clipped(outline, figure(slug, 200, 250, 0.72)),
  };
}

/** The middle stays calm: the card's text lies on it. */
function nudge(): Picture {
  // Drawn around its own origin, so that it can be scaled and tilted as one. The clapper comes
  // first and is half hidden by the bell; the red dot lies on top.
  const bell =
    circle(0, 78, 22, '#E59A1F') +
    shape(
      'M0,-88 C-48,-88 -64,-46 -64,-8 C-64,30 -76,44 -88,56 Q-92,72 -74,72 H74 Q92,72 88,56 C76,44 64,30 64,-8 C64,-46 48,-88 0,-88 Z',
      linear(['#FFE28A', '#FFB52E']),
    ) +
    circle(58, -62, 26, '#EA292D');
  const content =
    rect(0, 0, 480, 860, linear(['#5B2BD0', '#1C0F4A'])) +
    stars(70, 9, 860) +
    glow(350, 110, 200, '#FFD98A', 0.45) +
    moved(bell, 350, 110, 0.72, 14);
  return { frame: frameOf(480, 860), content };
}
