/* The phones behind the studio's previews, on the previews' own grid of 236 units. */
import { scenes } from '../../backend/content/art/places/scenes';
import {
  circle,
  clipped,
  group,
  line,
  linear,
  moved,
  rect,
  shape,
  times,
} from '../../backend/content/art/svg';
import { GLYPHS, type GlyphName } from '../../src/assets/icons/glyphs';

const WIDTH = 236;
/**
 * A frame of 236 × 191 units thus comes out at 944 × 764 pixels.
 */
const PIXELS_PER_UNIT = 4;
/** Where the previews expect the screen's edges. */
const SCREEN = { left: 7, right: 228.5 };
/** That of the band which a preview lays under its header. */
const GROUND = '#0D0D0D';
/**
 * Taller than any frame drawn here, so the picture's edge cuts the phone and just one of its ends
 * is seen.
 */
const BODY_HEIGHT = 480;

/**
 * Both parts are in pixels already: the content is scaled up, and the size is that of the finished
 * picture.
 */
type Picture = [content: string, size: { width: number; height: number }];

export const storyPreviewFrame = () => picture(191, phone(0, statusBar()));

/** A scene that darkens where the caption stands, and the first line of a story under it. */
export function introCaptionFrame(): Picture {
  // The clip is applied outside the move, so it counts in frame units. The scale of 236 / 800 =
  // 0.295 brings a scene 800 units wide to the full width.
  const scene = clipped('M0,53 H236 V161 H0 Z', moved(scenes.lighthouse(), 0, -26, WIDTH / 800));
  // Each stop is a colour, a place and an opacity. The shade is solid at both ends, which hides
  // the scene's cut edges, and nearly clear a tenth of the way down, at about y = 63.
  const shade = linear([
    [GROUND, 0, 1],
    [GROUND, 0.1, 0.1],
    [GROUND, 0.34, 0.66],
    [GROUND, 0.6, 0.82],
    [GROUND, 1, 1],
  ]);
  // It reaches down to 168 while the frame ends at 161, so its lower corners fall outside the
  // picture.
  const bubble =
    rect(22, 128, 128, 40, '#2A2A2A', 'rx="5"') +
    rect(30.5, 136, 108, 4, '#535454', 'rx="2"') +
    rect(30.5, 145, 92, 4, '#535454', 'rx="2"') +
    rect(30.5, 154, 100, 4, '#535454', 'rx="2"');
  // Later parts cover earlier ones: the shade has to follow the scene, and the bubble the shade.
  return picture(161, phone(0, scene + rect(0, 52, WIDTH, 109, shade) + bubble + statusBar()));
}

/** The lower end of a phone, with room for a card above its message field. */
export function introKeyboardFrame(): Picture {
  const field =
    rect(16.75, 108, 177, 19, '#232329', 'rx="9.5"') +
    text(26, 120, 'Message', 7, '#757776', 'start') +
    glyph('microphone', 178, 112.5, 10, '#919291') +
    circle(207.25, 117.5, 9.5, '#232329') +
    glyph('send', 203, 112.5, 10, '#F1F1F1');
  // The top lies at 212 - 480 = -268, so the screen ends at 205 and the casing at 211, just inside
  // the frame. The field and keys are placed in frame units and do not move with that top.
  return picture(212, phone(212 - BODY_HEIGHT, field + keyboard(132)));
}

function picture(height: number, content: string): Picture {
  return [
    moved(content, 0, 0, PIXELS_PER_UNIT),
    { width: WIDTH * PIXELS_PER_UNIT, height: height * PIXELS_PER_UNIT },
  ];
}

/**
 * Draws the casing from the outside in and clips the content to the screen. `top` shifts the body
 * alone; `onScreen` must already stand where the frame wants it.
 */
function phone(top: number, onScreen: string): string {
  const { left, right } = SCREEN;
  // The radius grows with the inset, which keeps the outlines parallel: 20 at the screen, 26 at
  // the outer edge.
  const body = (inset: number) =>
    rounded(
      left - inset,
      top + 7 - inset,
      right + inset,
      top + BODY_HEIGHT - 7 + inset,
      20 + inset,
    );
  const metal = linear(['#6A6C6B', '#404141', '#535454'], [0, 0, 1, 0]);
  // Each shape covers the middle of the one before, leaving 1.6 units of metal and 4.4 of black
  // around the screen.
  return (
    shape(body(6), metal) +
    shape(body(4.4), '#000000') +
    shape(body(0), GROUND) +
    clipped(body(0), onScreen)
  );
}

/**
 * Runs clockwise from the end of the upper left corner. Width and height must be at least twice
 * `r`, or the straight sides would run backwards.
 */
const rounded = (left: number, top: number, right: number, bottom: number, r: number) =>
  `M${left + r},${top} H${right - r} a${r},${r} 0 0 1 ${r},${r} V${bottom - r} a${r},${r} 0 0 1 ${-r},${r} H${left + r} a${r},${r} 0 0 1 ${-r},${-r} V${top + r} a${r},${r} 0 0 1 ${r},${-r} Z`;

function statusBar(): string {
  const ink = '#D4D5D5';
  // Each bar starts 1.3 higher and is 1.3 taller than the last, so all four stand on y = 20.4,
  // level with the battery's lower edge.
  const signal = times(4, (bar) =>
    rect(180 + bar * 2.8, 18.4 - bar * 1.3, 1.8, 2 + bar * 1.3, ink, 'rx=".6"'),
  );
  const battery =
    rect(196, 14.4, 12.5, 6, 'none', `rx="1.8" stroke="${ink}" stroke-width=".6" opacity=".6"`) +
    rect(197.1, 15.5, 8.4, 3.8, ink, 'rx="1"') +
    line('M209.7,16.7 v1.4', ink, 0.8, 'opacity=".6"');
  const camera = circle(117.75, 17, 3.8, '#000000') + circle(117.75, 17, 1.6, '#1B2333');
  return text(27, 20.2, '9:41', 7.5, ink, 'start', 700) + camera + signal + battery;
}

/**
 * Lays out the keys from a top of 0 and moves the whole block at the end, so the numbers inside do
 * not depend on `top`.
 */
function keyboard(top: number): string {
  const pitch = 21;
  const key = (x: number, row: number, width: number, label: string, fill = '#404141') =>
    rect(x, 4 + row * 16.5, width, 14, fill, 'rx="3"') +
    text(x + width / 2, 13.6 + row * 16.5, label, label.length > 1 ? 6 : 8, '#F1F1F1', 'middle');
  // Centres each row: ten keys start at x = 14, nine at 24.5 and seven at 45.5. A pitch of 21
  // leaves 2.5 between keys.
  const letters = ['qwertyuiop', 'asdfghjkl', 'zxcvbnm'].map((keys, row) =>
    times(keys.length, (index) =>
      key(119 + (index - keys.length / 2) * pitch, row, 18.5, keys.charAt(index)),
    ),
  );
  const dim = '#2C2D2D';
  const others =
    key(14, 2, 29, '', dim) +
    glyph('arrow-up', 24, 39.5, 9, '#D4D5D5') +
    key(192.5, 2, 29, '', dim) +
    glyph('arrow-left', 202.5, 39.5, 9, '#D4D5D5') +
    key(24.5, 3, 29, '123', dim) +
    key(56, 3, 123.5, '') +
    key(182, 3, 29, 'return', dim);
  return moved(rect(0, 0, WIDTH, 80, '#1C1C1C') + letters.join('') + others, 0, top);
}

/**
 * Glyphs are drawn on a grid of 24 units; `x` and `y` give the upper left corner of that grid.
 */
const glyph = (name: GlyphName, x: number, y: number, size: number, color: string) =>
  moved(shape(GLYPHS[name], color), x, y, size / 24);

/**
 * `y` is the baseline. The words go into the markup as they are, so they must not contain
 * characters that SVG reads as markup.
 */
function text(
  x: number,
  y: number,
  words: string,
  size: number,
  color: string,
  anchor: 'start' | 'middle',
  weight = 400,
): string {
  const face = `font-family="Arial, sans-serif" font-size="${size}" font-weight="${weight}"`;
  return group(
    `<text x="${x}" y="${y}" text-anchor="${anchor}">${words}</text>`,
    `${face} fill="${color}"`,
  );
}
