/**
 * Draws the pictures of a challenge as SVG fragments, without the `svg` element round them. Small
 * helpers return pieces of markup, which the exported functions join in painting order, later
 * pieces covering earlier ones. Gradients are found by id, so fragments that share a document need
 * different ids. Their stops are spread evenly, three colours at 0, 0.5 and 1, so a list needs at
 * least two.
 */
const gradient = (id: string, colors: readonly string[], direction = 'x2="1" y2="0"') =>
  `<linearGradient id="${id}" ${direction}>${colors
    .map((color, index) => `<stop offset="${index / (colors.length - 1)}" stop-color="${color}"/>`)
    .join('')}</linearGradient>`;

const DOWNWARDS = 'x2="0" y2="1"';

/**
 * The path reaches 1 from the origin in four directions, so `size` is half the width: 26 gives a
 * star 52 across.
 */
const sparkle = (x: number, y: number, size: number, color: string) =>
  `<path transform="translate(${x} ${y}) scale(${size})" fill="${color}" d="M0-1Q.15-.15 1 0 .15.15 0 1-.15.15-1 0-.15-.15 0-1Z"/>`;

/**
 * Centred on the origin, so that the tilt turns it about its own middle before it is moved.
 */
const snippet = (x: number, y: number, tilt: number, color: string) =>
  `<rect x="-11" y="-5" width="22" height="10" rx="3" fill="${color}" transform="translate(${x} ${y}) rotate(${tilt})"/>`;

/**
 * Maps x to 480 - x, so 158 is drawn again at 322. It fits only a picture 480 wide, and an id
 * within the half would occur twice.
 */
const mirrored = (half: string) => `${half}<g transform="translate(480 0) scale(-1 1)">${half}</g>`;

/** In 480 × 420. */
export function cup(): string {
  // Six pairs climb the left side on a circle of 168 round 240,225: from 32°, at the lower left,
  // to 97°, a little above the centre's height. They shrink from 1 to 0.75 on the way.
  const leaves = Array.from({ length: 6 }, (_, step) => {
    const leaf = (tilt: number, color: string) =>
      `<path d="M0 0C-15-12-13-34 0-48 13-34 15-12 0 0Z" fill="${color}" transform="rotate(${tilt})"/>`;
    // Transforms work from right to left: the upright leaf is scaled, laid on its side, pushed out
    // to the circle and swung to its place, so that it points along the curve to the next one.
    return `<g transform="translate(240 225) rotate(${32 + step * 13}) translate(0 168) rotate(-90) scale(${1 - step * 0.05})">${leaf(-38, '#06C270')}${leaf(24, '#34E89F')}</g>`;
  }).join('');

  // The handles come before the bowl, which covers their ends at 158,98 and 183,204.
  return `
    ${gradient('gold', ['#F5A623', '#FFE98A', '#FFCF3F', '#E8900C'])}
    ${gradient('rim', ['#FFD95A', '#FFF6C4', '#FFDD66', '#F2A91E'])}
    ${gradient('plinth', ['#7A4521', '#4A2610'], DOWNWARDS)}
    ${mirrored(leaves)}
    ${mirrored('<path d="M158 98h-38c-14 0-18 10-17 22 4 48 34 76 80 84" fill="none" stroke="#EFA31C" stroke-width="18" stroke-linecap="round"/>')}
    <path d="M222 244h36c0 34 8 56 34 74H188c26-18 34-40 34-74Z" fill="url(#gold)"/>
    <path d="M146 66h188c2 110-24 192-94 192S144 176 146 66Z" fill="url(#gold)"/>
    <path d="M146 76h188v14H146Z" fill="#C97708" opacity=".35"/>
    <rect x="134" y="52" width="212" height="28" rx="14" fill="url(#rim)"/>
    <rect x="208" y="250" width="64" height="18" rx="9" fill="url(#rim)"/>
    <path d="M170 106c2 44 10 80 28 106" fill="none" stroke="#FFFBE6" stroke-width="9" stroke-linecap="round" opacity=".7"/>
    <path d="m240 116 13 27 29 4-21 21 5 29-26-14-26 14 5-29-21-21 29-4Z" fill="#DE8507" stroke="#DE8507" stroke-width="8" stroke-linejoin="round"/>
    <rect x="176" y="312" width="128" height="20" rx="8" fill="url(#rim)"/>
    <rect x="160" y="328" width="160" height="60" rx="12" fill="url(#plinth)"/>
    <rect x="202" y="346" width="76" height="24" rx="6" fill="url(#gold)"/>
    ${sparkle(78, 58, 26, '#FFF2B0')}${sparkle(404, 48, 20, '#FFE354')}${sparkle(448, 128, 13, '#FFF2B0')}${sparkle(240, 22, 14, '#FFF2B0')}
    ${snippet(150, 20, 30, '#FF8A8E')}${snippet(334, 20, -35, '#7FB4FF')}${snippet(30, 126, -50, '#63F7B8')}`;
}

/** A judge's hammer coming down, in 480 × 360. */
export function hammer(): string {
  // Drawn level round the origin, so that one rotation of -22° tilts it all and lifts the handle's
  // far end. The handle comes first and disappears behind the head.
  const head = `
    <rect x="30" y="-15" width="232" height="30" rx="15" fill="url(#handle)"/>
    <rect x="196" y="-20" width="76" height="40" rx="20" fill="url(#handle)"/>
    <rect x="36" y="-21" width="24" height="42" rx="7" fill="#F2A91E"/>
    <rect x="-46" y="-66" width="92" height="132" fill="url(#wood)"/>
    <rect x="-49" y="-20" width="98" height="40" rx="6" fill="url(#brass)"/>
    <rect x="-57" y="-94" width="114" height="40" rx="15" fill="url(#wood)"/>
    <rect x="-57" y="54" width="114" height="40" rx="15" fill="url(#wood)"/>
    <path d="M-46-50h92M-46 50h92" stroke="#5E1A0D" stroke-width="8" opacity=".45"/>`;

  return `
    ${gradient('wood', ['#A23B1C', '#EE8A52', '#C9562A', '#84280F'])}
    ${gradient('handle', ['#EE8A52', '#B5481F', '#84280F'], DOWNWARDS)}
    ${gradient('brass', ['#E8900C', '#FFF0A8', '#FFCF3F', '#D47E08'])}
    <rect x="84" y="310" width="272" height="36" rx="16" fill="url(#wood)"/>
    <rect x="112" y="282" width="216" height="36" rx="14" fill="url(#wood)"/>
    <path d="M114 314h212" stroke="#5E1A0D" stroke-width="7" opacity=".45"/>
    <g transform="translate(194 160) rotate(-22)">${head}</g>
    <path d="m122 252-40-22M96 280H52M316 250l36-24M344 278l44-6" stroke="#F96E59" stroke-width="11" stroke-linecap="round"/>
    ${sparkle(62, 176, 18, '#FFD099')}${sparkle(402, 206, 14, '#FFD099')}`;
}

/** Light that falls from the top and has faded at the other edges, in 480 × 320. */
export function glow(color: string): string {
  // The transform halves the width and keeps the centre at 0.5, so the light reaches zero at the
  // left and right edges as well as at the bottom.
  return `
    <radialGradient id="glow" cx=".5" cy="0" r="1" gradientTransform="translate(.25 0) scale(.5 1)">
      <stop stop-color="${color}" stop-opacity=".5"/>
      <stop offset=".5" stop-color="${color}" stop-opacity=".16"/>
      <stop offset="1" stop-color="${color}" stop-opacity="0"/>
    </radialGradient>
    <rect width="480" height="320" fill="url(#glow)"/>`;
}

/** Half rings that spread from the middle of the top edge, in 675 × 375. */
export function rings(): string {
  // The circles have no `cy`, so they centre on y 0 and their upper halves are cut off. Stroke
  // opacity falls from 0.26 to 0.08; two more rings would take it below zero.
  return [130, 200, 270, 334]
    .map(
      (radius, step) =>
        `<circle cx="337.5" r="${radius}" fill="#34E89F" fill-opacity=".045" stroke="#63F7B8" stroke-width="2" stroke-opacity="${0.26 - step * 0.06}"/>`,
    )
    .join('');
}
