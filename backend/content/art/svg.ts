/** A colour, or a gradient that is defined beside the shape that it fills. */
export type Paint = string | { definition: string; reference: string };
export type Stop = string | readonly [color: string, offset: number, opacity?: number];

/**
 * Shared by every drawing of the run and never reset, so gradients, clips and filters keep
 * different ids when drawings are joined in one SVG. The ids therefore depend on what was drawn
 * before.
 */
let definitions = 0;

/**
 * The id is needed twice, in the element and in the reference to it, so the caller passes a
 * function that receives it.
 */
function define(create: (id: string) => string): { definition: string; reference: string } {
  definitions += 1;
  const id = `d${definitions}`;
  return { definition: create(id), reference: `url(#${id})` };
}

/**
 * Bare colours are spread evenly by position: three of them get 0, 0.5 and 1. Math.max keeps a
 * single colour from dividing zero by zero; it gets offset 0.
 */
const stopsOf = (stops: readonly Stop[]) =>
  stops
    .map((stop, index) => {
      const [color, offset, opacity = 1] =
        typeof stop === 'string' ? [stop, index / Math.max(1, stops.length - 1)] : stop;
      return `<stop offset="${offset}" stop-color="${color}" stop-opacity="${opacity}"/>`;
    })
    .join('');

/** From top to bottom unless a direction is given, in the unit square of the shape. */
export function linear(stops: readonly Stop[], [x1, y1, x2, y2] = [0, 0, 0, 1]): Paint {
  // The numbers are fractions of the filled shape's bounding box, so [0, 0, 1, 0] runs from its
  // left edge to its right.
  return define(
    (id) =>
      `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stopsOf(stops)}</linearGradient>`,
  );
}

export function radial(stops: readonly Stop[], [cx, cy, r] = [0.5, 0.5, 0.5]): Paint {
  // With the default radius of 0.5 the last stop falls on the edge of a circle that it fills.
  return define(
    (id) =>
      `<radialGradient id="${id}" cx="${cx}" cy="${cy}" r="${r}">${stopsOf(stops)}</radialGradient>`,
  );
}

/**
 * Puts a gradient's definition right before the shape, so the returned text can be placed anywhere
 * without a separate list of definitions. A plain colour passes straight through.
 */
function painted(paint: Paint, draw: (fill: string) => string): string {
  return typeof paint === 'string'
    ? draw(paint)
    : `<defs>${paint.definition}</defs>${draw(paint.reference)}`;
}

/**
 * Here and in the helpers below, "more" is put into the tag as it is, so it must be written as
 * finished attributes.
 */
export const shape = (d: string, fill: Paint, more = '') =>
  painted(fill, (color) => `<path d="${d}" fill="${color}" ${more}/>`);

/**
 * Takes a plain colour only, since a gradient's definition would not be written out here.
 */
export const line = (d: string, stroke: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

export const circle = (x: number, y: number, r: number, fill: Paint, more = '') =>
  painted(fill, (color) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${color}" ${more}/>`);

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: Paint, more = '') =>
  painted(
    fill,
    (color) => `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${color}" ${more}/>`,
  );

export const rect = (x: number, y: number, width: number, height: number, fill: Paint, more = '') =>
  painted(
    fill,
    (color) =>
      `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${color}" ${more}/>`,
  );

export const group = (content: string, more = '') => `<g ${more}>${content}</g>`;

/**
 * SVG applies the list from the right: scale, then turn, then move. So x and y are not scaled:
 * with x = 0.8 and a scale of 0.42, a point at 26 lands at 11.72.
 */
export const moved = (content: string, x: number, y: number, scale = 1, degrees = 0) =>
  group(content, `transform="translate(${x} ${y}) rotate(${degrees}) scale(${scale})"`);

/** The drawing and its mirror image left of the axis x = 0. */
export const bothSides = (content: string) => content + group(content, 'transform="scale(-1 1)"');

/**
 * The outline uses the same coordinates as the content, because the clip applies inside any
 * transform put round the result.
 */
export function clipped(d: string, content: string): string {
  const clip = define((id) => `<clipPath id="${id}"><path d="${d}"/></clipPath>`);
  return `<defs>${clip.definition}</defs>${group(content, `clip-path="${clip.reference}"`)}`;
}

export function blurred(content: string, deviation: number): string {
  // The filter's area reaches half the drawing's size beyond each side, as the blur would
  // otherwise be cut off in a straight line.
  const filter = define(
    (id) =>
      `<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="${deviation}"/></filter>`,
  );
  return `<defs>${filter.definition}</defs>${group(content, `filter="${filter.reference}"`)}`;
}

/** Light that catches one edge of everything in the drawing; dx and dy point away from it. */
export function rimLit(content: string, color: string, dx: number, dy: number, strength = 0.8) {
  // Cuts a shifted copy of the silhouette out of the silhouette, which leaves a strip on the side
  // facing the light: with dx = 4 and dy = 0, 4 units along the left edge. The strip is softened,
  // coloured, cut back to the silhouette so that no glow leaks out, and laid over the drawing. The
  // sRGB setting matters because filters otherwise calculate in linear light, which would change
  // the blending.
  const filter = define(
    (
      id,
    ) => `<filter id="${id}" x="-10%" y="-10%" width="120%" height="120%" color-interpolation-filters="sRGB">
      <feOffset in="SourceAlpha" dx="${dx}" dy="${dy}" result="moved"/>
      <feComposite in="SourceAlpha" in2="moved" operator="out" result="edge"/>
      <feGaussianBlur in="edge" stdDeviation="2.2" result="soft"/>
      <feFlood flood-color="${color}" flood-opacity="${strength}"/>
      <feComposite in2="soft" operator="in"/>
      <feComposite in2="SourceAlpha" operator="in" result="light"/>
      <feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="light"/></feMerge>
    </filter>`,
  );
  return `<defs>${filter.definition}</defs>${group(content, `filter="${filter.reference}"`)}`;
}

/** Always the same "random" numbers from 0 to 1, so that a drawing can be made again. */
export function seeded(seed: number): () => number {
  // Adding 1 keeps seed 0 from starting at state 0, where every number would be 0.
  let state = seed * 7919 + 1;
  return () => {
    // The product stays below 2 to the power of 53, so it is exact and the sequence is the same on
    // each run. Seed 3 starts at 23758, and its first number is about 0.534.
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
}

/**
 * The index starts at 0, and a count of 0 gives an empty string. The pieces are joined without a
 * separator, which suits both SVG elements and parts of a path.
 */
export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');
