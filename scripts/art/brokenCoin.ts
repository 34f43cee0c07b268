/**
 * Builds the inside of an SVG picture from two copies of one coin, each clipped to its side of a
 * zigzag and then tilted away from the other.
 */
export const BROKEN_COIN = { width: 192, height: 212 };

/**
 * Both clips share these points, so the halves fit each other; the ends at y -20 and 232 lie
 * outside the picture.
 */
const CRACK = '104,-20 84,52 112,84 80,118 106,150 88,232';
const EMBLEM = 'M34 73V49.5c0-7.6 9.6-10.8 14.2-4.7L60 60.5l11.8-15.7C76.4 38.7 86 41.9 86 49.5V73';

/** The app's coin, cracked from top to bottom, with its halves falling apart. */
export function brokenCoin(): string {
  return `
    <clipPath id="left"><polygon points="-20,-20 ${CRACK} -20,232"/></clipPath>
    <clipPath id="right"><polygon points="212,-20 ${CRACK} 212,232"/></clipPath>
    <g transform="translate(-4 -2) rotate(-5 96 190)"><g clip-path="url(#left)">${coin()}</g></g>
    <g transform="translate(4 4) rotate(6 96 190)"><g clip-path="url(#right)">${coin()}</g></g>`;
}

function coin(): string {
  // The white copy is shifted by 4 to the right and up, which leaves the orange one showing as its
  // edge.
  const emblem = (color: string, shift: number) =>
    `<path d="${EMBLEM}" fill="none" stroke="${color}" stroke-width="12.5" stroke-linecap="round"
      stroke-linejoin="round" transform="translate(${22 + shift} ${35 - shift}) scale(1.2)"/>`;
  return [
    hexagon(74, 110, '#E1671A'),
    hexagon(74, 102, '#FFED22'),
    hexagon(62, 100, '#E1671A'),
    hexagon(60, 104, '#FFBB00'),
    emblem('#E1671A', 0),
    emblem('#FFFFFF', 4),
  ].join('');
}

/** Its outline rounds the corners. */
function hexagon(radius: number, centreY: number, color: string): string {
  // Index 0 is the top: radius 60 round y 104 gives 96,44.
  const corners = Array.from({ length: 6 }, (_, index) => {
    const angle = (index * Math.PI) / 3;
    return `${96 + radius * Math.sin(angle)},${centreY - radius * Math.cos(angle)}`;
  });
  return `<polygon points="${corners.join(' ')}" fill="${color}" stroke="${color}" stroke-width="20" stroke-linejoin="round"/>`;
}
