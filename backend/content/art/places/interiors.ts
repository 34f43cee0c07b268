/*
 * Draws the indoor scenes, each a function that returns a string of SVG. A scene starts with its
 * backdrop and adds layers towards the viewer, so the order of the parts decides what covers what.
 * The helpers above draw single props around their own origin, and moved or placed sets them into
 * the scene with a scale and a turn.
 */
import { circle, ellipse, group, line, linear, moved, rect, shape, times } from '../svg';
import { backdrop, bokeh, glow, moon, motes, placed, stars } from './scenery';

/**
 * Twelve wedges, 30 degrees apart and each about 15 wide, so rays and gaps are equally broad.
 */
const rays = (x: number, y: number, color: string) =>
  times(12, (index) => moved(shape('M0,0 L-190,-1400 H190 Z', color), x, y, 1, index * 30));

const beam = (color: string) =>
  shape(
    'M-14,0 L-170,1000 H170 L14,0 Z',
    linear([
      [color, 0, 0.75],
      [color, 1, 0],
    ]),
  ) +
  glow(0, 0, 110, color) +
  circle(0, 0, 22, '#FFFFFF');

const bulbs = (y: number) =>
  line(`M0,${y} Q400,${y + 160} 800,${y}`, '#3A1A20', 4) +
  times(11, (index) => {
    // Follows the wire, a curve that sags by half of the 160 given to its control point. At index
    // 5 the term is 3.2 * 25 = 80, just that sag, and the 10 lets the bulb hang below it. A new
    // sag needs a new factor.
    const [x, drop] = [index * 80, y + 10 + 3.2 * index * (10 - index)];
    return glow(x, drop, 50, '#FFE9A0', 0.8) + circle(x, drop, 11, '#FFF8D8');
  });

/**
 * The strips start at -60, so their round upper ends lie outside the picture and only the scallops
 * at y 130 show.
 */
const awning = (one: string, other: string) =>
  times(8, (index) => rect(index * 100, -60, 100, 190, index % 2 ? one : other, 'rx="50"'));

/**
 * Every tooth is turned by 30 degrees, and each third one brings a spoke, which makes four at
 * right angles.
 */
const gear = (color: string) =>
  times(12, (index) =>
    moved(
      rect(-14, -118, 28, 36, color, 'rx="5"') + (index % 3 ? '' : rect(-7, -80, 14, 80, color)),
      0,
      0,
      1,
      index * 30,
    ),
  ) +
  circle(0, 0, 80, 'none', `stroke="${color}" stroke-width="28"`) +
  circle(0, 0, 22, color);

const pawn = (color: string) =>
  circle(0, -190, 44, color) +
  shape(
    'M-46,-146 H46 L24,-126 C24,-70 44,-44 70,-26 V0 H-70 V-26 C-44,-44 -24,-70 -24,-126 Z',
    color,
  );

/**
 * The origin is the foot, so a cupcake moved to a shelf's y stands on it.
 */
const cupcake = (color: string) =>
  shape('M-36,-44 H36 L26,0 H-26 Z', '#C8844A') +
  ellipse(0, -50, 44, 20, color) +
  ellipse(0, -72, 28, 18, color) +
  circle(0, -94, 9, '#D82C4A');

const brassLamp = (color: string) =>
  line('M0,-500 V-60', '#3A1A14', 4) +
  glow(0, 0, 130, color, 0.7) +
  shape(
    'M0,-70 L42,-20 L30,40 L0,66 L-30,40 L-42,-20 Z',
    color,
    'stroke="#F2C25A" stroke-width="6"',
  ) +
  ellipse(0, 0, 13, 26, '#FFF8D8');

export const interiors = {
  // The outer beams are turned by 18 degrees in opposite directions, so both lean towards the
  // middle.
  concert: () =>
    backdrop('#120A34', '#2C1C78', '#5A2CA0') +
    moved(beam('#4AE0FF'), 110, 80, 1, -18) +
    moved(beam('#FF6AB8'), 690, 80, 1, 18) +
    moved(beam('#FFE9A0'), 400, 50) +
    bokeh(30, 3, ['#4AE0FF', '#FF6AB8'], 1100),

  // The count grows with the square of the distance from the middle column: 6 there, but 28.5 at
  // the edges, so the garlands part like a curtain.
  wedding: () =>
    backdrop('#7A1038', '#C82C54', '#F0803C') +
    times(13, (column) =>
      times(6 + Math.abs(column - 6) ** 2 / 1.6, (row) =>
        circle(column * 64 + 16, row * 32, 18, (row + column) % 3 ? '#FFA81F' : '#FFDC4A'),
      ),
    ) +
    motes(24, 7, '#FFF0B8'),

  // The dark layer deepens towards the floor. The bulbs follow it, so that it doesn't dim them.
  circus: () =>
    backdrop('#FFE9C8', '#E8A878') +
    rays(400, -40, '#C82C3C') +
    rect(
      0,
      0,
      800,
      1200,
      linear([
        ['#2A0818', 0, 0],
        ['#2A0818', 1, 0.85],
      ]),
    ) +
    bulbs(110) +
    bulbs(330),

  comic: () =>
    backdrop('#FFD83C', '#FF8A2C') +
    group(rays(400, 620, '#FFF3A0'), 'opacity=".6"') +
    placed(
      () =>
        shape(
          'M10,-70 L-40,10 H-4 L-16,70 L40,-16 H4 Z',
          '#E8343C',
          'stroke="#24141F" stroke-width="5"',
        ),
      [
        [130, 220, 1.7, -20],
        [680, 270, 1.3, 24],
      ],
    ),

  // Eight columns by twelve rows. Adding the row number shifts every other row by one square; as
  // eight is even, index % 2 alone would give stripes.
  chess: () =>
    backdrop('#3A6070', '#12242E') +
    times(96, (index) =>
      (index + Math.floor(index / 8)) % 2
        ? rect((index % 8) * 100, Math.floor(index / 8) * 100, 100, 100, '#D8ECEC', 'opacity=".16"')
        : '',
    ) +
    glow(400, 480, 480, '#D8FFF8', 0.45) +
    moved(pawn('#F5ECD8'), 90, 930, 1.7) +
    moved(pawn('#0A141C'), 720, 930, 1.7),

  // The last part is an atom: one flat ellipse drawn three times, 60 degrees apart.
  classroom: () =>
    backdrop('#E8C890', '#B8844E') +
    rect(
      24,
      50,
      752,
      800,
      linear(['#2A6450', '#1A4438']),
      'rx="10" stroke="#8C5630" stroke-width="22"',
    ) +
    line(
      'M90,290 L230,120 V290 Z M206,290 v-24 h24 M330,170 h60 M360,140 v60 M430,160 h50 M430,184 h50 M80,480 q30,-90 60,0 t60,0 M670,470 l50,50 m0,-50 l-50,50',
      '#F5F5E8',
      6,
      'opacity=".8"',
    ) +
    times(3, (index) =>
      moved(
        ellipse(0, 0, 90, 32, 'none', 'stroke="#FFE08A" stroke-width="5"'),
        630,
        210,
        1,
        index * 60,
      ),
    ),

  nightTrain: () =>
    backdrop('#6A2A24', '#34141A') +
    rect(
      60,
      90,
      680,
      720,
      linear(['#101C4C', '#3A5CA0']),
      'rx="90" stroke="#D8A04A" stroke-width="18"',
    ) +
    moved(stars(70, 13, 600), 100, 120, 0.75) +
    moon(610, 230, 48) +
    times(6, (index) =>
      line(`M${index % 2 ? 600 : 90},${380 + index * 62} h110`, '#FFE0A0', 5, 'opacity=".6"'),
    ) +
    rect(0, 850, 800, 350, '#1F5A4A', 'rx="50"'),

  // The dial has thirteen marks, about 27.7 degrees apart, so the divisor and the count must
  // change together.
  clockTower: () =>
    backdrop('#2A1810', '#6E4220', '#2A1810') +
    glow(400, 380, 520, '#FFC870', 0.7) +
    circle(400, 380, 300, '#FFE9B8', 'stroke="#4A2A18" stroke-width="20"') +
    times(13, (index) =>
      moved(rect(-7, -276, 14, 50, '#4A2A18'), 400, 380, 1, (index * 360) / 13),
    ) +
    line('M400,170 V380 L250,250', '#4A2A18', 14) +
    placed(
      () => gear('#C88A34'),
      [
        [50, 90, 1.1],
        [770, 700, 1.2],
        [30, 780, 0.9],
        [750, 80, 0.7],
      ],
    ),

  // The shelf heights divided by 20 are 17, 29 and 41, all odd, so each shelf begins with a white
  // cupcake and alternates. A height that isn't a multiple of 20 would make the whole row white.
  bakery: () =>
    backdrop('#C8F0E4', '#84CCC0') +
    awning('#FFFFFF', '#F584A8') +
    [340, 580, 820]
      .map(
        (y) =>
          rect(0, y, 800, 16, '#FFF3E0') +
          times(6, (index) =>
            moved(cupcake((index + y / 20) % 2 ? '#FFF8EC' : '#F584A8'), 64 + index * 134, y),
          ),
      )
      .join(''),

  // The awning comes last, so that it covers the lamps' cords at the top.
  bazaar: () =>
    backdrop('#3A1430', '#8C3A2C', '#D8843A') +
    moved(brassLamp('#2CC8B8'), 110, 300, 1.3) +
    moved(brassLamp('#F0508A'), 690, 330, 1.4) +
    placed(
      () => brassLamp('#FFB03C'),
      [
        [270, 210, 0.8],
        [530, 200, 0.8],
        [60, 620, 0.9],
        [750, 660, 0.8],
      ],
    ) +
    awning('#F5D890', '#1F7C7C'),
};
