/*
 * Combines a colour set with a haircut into the `Hair` that `person` draws. The outlines are SVG
 * path data whose origin is the middle of the face, with y growing downwards. `back` is painted
 * before neck and outfit and `front` over the face, so a cut can frame the head from both sides.
 * Several cuts share a front by spreading it and differ in `back`.
 */
import type { Hair } from './person';

type Cut = Pick<Hair, 'back' | 'front' | 'strands'>;

/**
 * `light` colours sheen and strands; `dark` ends the gradients and is the default brow colour.
 */
const HAIR_COLORS = {
  black: { color: '#2A1A30', light: '#8A6AA8', dark: '#150D1C' },
  brown: { color: '#6B3A26', light: '#C98A5A', dark: '#3A1E18' },
  ginger: { color: '#D9512C', light: '#FFB06A', dark: '#8C2A24' },
  blond: { color: '#EDB95A', light: '#FFF0B8', dark: '#B07432' },
  silver: { color: '#E4E2EE', light: '#FFFFFF', dark: '#9C9CBA' },
  pink: { color: '#F0609A', light: '#FFC0DA', dark: '#A02C6C' },
  teal: { color: '#1FB0A8', light: '#A8FFE8', dark: '#12607C' },
  violet: { color: '#7A4CD0', light: '#D0B0FF', dark: '#3E2484' },
};

/** A cloud of curls round this centre. */
const curls = (y: number, rx: number, ry: number) => {
  // Steps of 20 degrees need 19 points, since the last lands on the first and closes the ring: for
  // `curls(70, 176, 240)` both are 176,70.
  const points = Array.from({ length: 19 }, (_, index) => {
    const angle = (index * Math.PI) / 9;
    return `${Math.round(Math.cos(angle) * rx)},${Math.round(y + Math.sin(angle) * ry)}`;
  });
  // The separator puts an arc between neighbours; sweep flag 1 on this clockwise walk makes each
  // one bulge outwards.
  return `M${points.join(' A36,36 0 0 1 ')} Z`;
};

const SIDE_PART = {
  front:
    'M-34,-154 C-88,-130 -114,-70 -113,10 C-112,60 -126,110 -142,156 C-162,80 -162,-10 -146,-74 C-124,-158 -52,-190 10,-180 C94,-174 144,-112 148,-20 C152,50 150,104 140,156 C126,100 120,50 111,0 C99,-66 50,-112 -34,-154 Z',
  strands: [
    'M-20,-162 C60,-130 120,-70 130,60',
    'M0,-168 C92,-140 136,-60 140,90',
    'M-42,-158 C-112,-120 -134,-40 -134,90',
  ],
};
const MIDDLE_PART = {
  front:
    'M0,-140 C-62,-128 -102,-82 -108,-4 C-134,-30 -138,-84 -120,-122 C-92,-170 -40,-182 0,-176 C40,-182 92,-170 120,-122 C138,-84 134,-30 108,-4 C102,-82 62,-128 0,-140 Z',
  strands: ['M-8,-158 C-70,-146 -116,-90 -120,-40', 'M8,-158 C70,-146 116,-90 120,-40'],
};
/**
 * The lower edge lies near y = -56, just above the brows at y = -36; the notches show forehead.
 */
const FRINGE = {
  front:
    'M-104,-54 L-62,-58 L-52,-92 L-44,-56 L34,-56 L44,-90 L54,-58 L104,-54 C110,0 112,50 104,110 C160,90 158,30 152,-14 C154,-112 98,-184 0,-182 C-98,-184 -154,-112 -152,-14 C-158,30 -160,90 -104,110 C-112,50 -110,0 -104,-54 Z',
  strands: [
    'M-40,-166 C-80,-130 -90,-90 -88,-62',
    'M40,-166 C80,-130 90,-90 88,-62',
    'M0,-170 V-66',
  ],
};
const LONG =
  'M0,-178 C-114,-182 -154,-92 -148,10 C-144,100 -182,150 -180,262 C-178,372 -112,404 -70,360 L70,360 C114,404 180,372 182,262 C184,150 146,100 148,10 C154,-92 114,-182 0,-178 Z';
const CHIN_LONG =
  'M0,-176 C-160,-176 -176,20 -150,140 C-90,176 90,176 150,140 C176,20 160,-176 0,-176 Z';
/**
 * Used with a back cloud for `afro` and alone for `curly`.
 */
const CURLY_FRONT =
  'M-108,-10 A34,34 0 0 1 -128,-80 A44,44 0 0 1 -92,-150 A50,50 0 0 1 -20,-182 A50,50 0 0 1 60,-172 A46,46 0 0 1 120,-118 A40,40 0 0 1 126,-54 A30,30 0 0 1 108,-10 L96,-70 A30,30 0 0 1 50,-88 A32,32 0 0 1 0,-94 A32,32 0 0 1 -50,-88 A30,30 0 0 1 -96,-70 Z';

/**
 * The bun arcs end .1 beside their start, because SVG drops an arc whose two ends coincide.
 * `satisfies` checks the cuts but keeps their names for `hair`.
 */
const CUTS = {
  long: { ...SIDE_PART, back: LONG },
  straight: { ...MIDDLE_PART, back: LONG },
  fringed: { ...FRINGE, back: LONG },
  waves: { ...SIDE_PART, back: curls(70, 176, 240) },
  bob: { ...FRINGE, back: CHIN_LONG },
  sideBob: { ...SIDE_PART, back: CHIN_LONG },
  bun: { ...MIDDLE_PART, back: 'M0,-130 a62,58 0 1 1 .1,0 Z' },
  twoBuns: { ...MIDDLE_PART, back: 'M-112,-92 a56,56 0 1 1 .1,0 Z M112,-92 a56,56 0 1 1 .1,0 Z' },
  ponytail: {
    ...MIDDLE_PART,
    back: 'M40,-160 C120,-260 236,-170 204,-20 C188,70 226,140 190,230 C110,150 150,10 100,-80 Z',
  },
  afro: { front: CURLY_FRONT, back: curls(-50, 184, 172) },
  curly: { front: CURLY_FRONT },
  spiky: {
    front:
      'M-110,6 L-140,-60 L-126,-76 L-150,-130 L-106,-138 L-104,-192 L-52,-176 L-14,-222 L20,-184 L82,-206 L88,-160 L146,-142 L126,-96 L142,-60 L110,6 L94,-74 L66,-54 L48,-92 L10,-52 L-8,-94 L-52,-58 L-62,-92 L-94,-66 Z',
    strands: ['M-10,-190 L10,-80', 'M-84,-160 L-56,-90', 'M70,-170 L66,-84'],
  },
  swept: {
    front:
      'M-110,0 C-138,-60 -132,-126 -96,-150 C-70,-206 40,-216 96,-168 C140,-140 136,-60 110,0 C108,-40 102,-64 90,-92 C50,-60 -20,-64 -60,-104 C-92,-84 -104,-50 -110,0 Z',
    strands: ['M-62,-124 C-20,-90 40,-84 84,-108', 'M-64,-146 C0,-170 70,-160 110,-110'],
  },
  short: {
    front:
      'M-110,4 C-130,-70 -122,-168 0,-170 C122,-168 130,-70 110,4 C106,-30 100,-64 86,-92 C40,-106 -40,-106 -86,-92 C-100,-64 -106,-30 -110,4 Z',
  },
} satisfies Record<string, Cut>;

/**
 * The two halves share no keys, so neither overwrites the other. A cut without `back`, such as
 * `short`, leaves it absent and `person` skips that layer.
 */
export const hair = (cut: keyof typeof CUTS, color: keyof typeof HAIR_COLORS): Hair => ({
  ...HAIR_COLORS[color],
  ...CUTS[cut],
});
