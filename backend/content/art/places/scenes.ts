/*
 * Collects the scenes under one map and derives the type of valid scene names from it. Landscapes
 * and interiors are spread in first, and the richer scenes follow with the motifs they use, such
 * as candles, bats or ferns, defined as functions below. A scene is drawn when its function is
 * called, and its terms run from back to front because later SVG elements cover earlier ones.
 * Motifs are mostly drawn around an origin of their own and then moved into place, while fittings
 * that belong on both sides are drawn once on the left and go through bothSidesOfScene.
 */
import {
  blurred,
  bothSides,
  circle,
  ellipse,
  group,
  line,
  linear,
  moved,
  rect,
  seeded,
  shape,
  times,
} from '../svg';
import { interiors } from './interiors';
import { landscapes } from './landscapes';
import {
  backdrop,
  bokeh,
  cloud,
  glow,
  moon,
  motes,
  placed,
  rain,
  skyline,
  stars,
  WIDTH,
} from './scenery';

/**
 * Spread order matters: a scene written below replaces one of the same name from either imported
 * map.
 */
export const scenes = {
  ...landscapes,
  ...interiors,

  // The shooting star is two strokes that meet at 560,110 with the same slope, the fainter one
  // being its tail. In the dome, the dark slit comes before the telescope so that the tube seems
  // to stick out of it. The dome group follows the skyline and stands in front of the houses.
  observatory: () =>
    backdrop('#0F0F3A', '#2A2168', '#6C3F86', '#E0876F') +
    blurred(
      line('M-80,640 C200,420 420,260 900,-20', '#B79CFF', 130, 'opacity=".26"') +
        line('M-80,620 C220,400 440,230 900,-40', '#FFD9E8', 40, 'opacity=".3"'),
      34,
    ) +
    stars(150, 4, 760) +
    moon(172, 190, 52) +
    line('M560,110 l120,64', '#FFFFFF', 3, 'opacity=".8"') +
    line('M470,62 l90,48', '#FFFFFF', 2, 'opacity=".3"') +
    shape(
      'M0,800 C140,730 260,770 400,720 C560,670 680,760 800,710 L800,1200 L0,1200 Z',
      '#4B2D70',
    ) +
    skyline(880, 110, '#34215C', '#FFC98A', 11) +
    moved(
      shape('M-130,0 C-130,-176 130,-176 130,0 Z', linear(['#7A5BB5', '#3C2870'], [0, 0, 1, 1])) +
        shape('M-8,-131 L44,-125 L58,0 L4,0 Z', '#1A1240') +
        line('M26,-52 L108,-190', '#D9C3FF', 17) +
        line('M92,-164 L112,-198', '#FFE7B8', 24) +
        rect(-142, 0, 284, 26, '#5A3F97', 'rx="6"') +
        rect(-120, 26, 240, 300, '#3C2870'),
      640,
      640,
      1.05,
    ),

  // Both beams and the glow start from the lamp at 640,330, so moving the tower means changing
  // that point in each. The long beam is transparent at its far left end and strongest at the
  // lamp. The rocks precede the water, which hides their foot. The pale crest lines repeat the
  // upper edge of the two water shapes, so a changed wave has to be edited twice.
  lighthouse: () =>
    backdrop('#0B2233', '#17465A', '#3F7C83', '#8DB3A1') +
    cloud(140, 150, 1.5, '#0F2E40', 0.9) +
    cloud(610, 110, 1.7, '#123748', 0.9) +
    cloud(380, 270, 1.3, '#1B4C5E', 0.7) +
    blurred(
      shape(
        'M640,330 L-120,150 L-120,430 Z',
        linear(
          [
            ['#FFE9A8', 0, 0],
            ['#FFE9A8', 1, 0.85],
          ],
          [0, 0, 1, 0],
        ),
      ),
      9,
    ) +
    shape('M640,330 L860,270 L860,410 Z', '#FFE9A8', 'opacity=".35"') +
    glow(640, 330, 180, '#FFE9A8', 0.9) +
    shape('M596,372 L684,372 L712,800 L568,800 Z', linear(['#F4EDE0', '#A9B6B4'], [0, 0, 1, 0])) +
    shape(
      'M591,450 L689,450 L695,530 L586,530 Z M580,620 L701,620 L706,700 L575,700 Z',
      '#D8473F',
    ) +
    rect(586, 356, 108, 18, '#23353F', 'rx="4"') +
    rect(606, 300, 68, 58, '#FFF3C4') +
    line('M622,300 V358 M640,300 V358 M658,300 V358', '#23353F', 4) +
    shape('M596,302 C604,250 676,250 684,302 Z', '#B8332F') +
    shape(
      'M470,810 C520,740 600,770 640,750 C720,740 760,790 830,780 L830,1200 L430,1200 Z',
      '#152C38',
    ) +
    shape(
      'M-20,800 C80,760 150,830 260,796 C380,760 440,840 560,806 C680,776 740,830 820,800 L820,1200 L-20,1200 Z',
      linear(['#2F7480', '#123646']),
    ) +
    line(
      'M-20,800 C80,760 150,830 260,796 C380,760 440,840 560,806 C680,776 740,830 820,800',
      '#DDF3EA',
      6,
      'opacity=".75"',
    ) +
    shape(
      'M-20,900 C100,860 200,930 320,894 C460,856 560,930 820,884 L820,1200 L-20,1200 Z',
      linear(['#1F5566', '#0C2836']),
    ) +
    line(
      'M-20,900 C100,860 200,930 320,894 C460,856 560,930 820,884',
      '#DDF3EA',
      5,
      'opacity=".5"',
    ) +
    rain(130, 8, '#D7F1F5'),

  // The string of lights goes over the rain and the houses, and the awning comes last, covering
  // the top edge with ten scalloped strips of 80 that fill the width of 800.
  rainyStreet: () =>
    backdrop('#2A1738', '#5B2B52', '#B1505A', '#F09A62') +
    skyline(760, 420, '#3A1D45', '#FFC27A', 5) +
    bokeh(26, 9, ['#FFB45E', '#FF7A6B', '#FFE0A0', '#E56AA0'], 900) +
    rain(120, 3, '#FFE3D0') +
    line('M-20,250 C200,330 600,330 820,240', '#24122F', 4) +
    times(9, (index) => {
      const x = 20 + index * 95;
      // Follows the sag of the cable by a sine instead of reading the curve: 262 at both ends and
      // 314 in the middle, where the cable is at about 309. The 8 is the number of bulbs less one,
      // so it changes with the count.
      const y = 262 + Math.sin((index / 8) * Math.PI) * 52;
      // The added 16 and 18 hang the bulb and its halo just below the cable.
      return glow(x, y + 18, 62, '#FFC964', 0.8) + circle(x, y + 16, 11, '#FFF0C2');
    }) +
    times(10, (index) =>
      shape(
        `M${index * 80},0 h80 v120 a40,34 0 0 1 -80,0 Z`,
        linear(index % 2 ? ['#C8403F', '#8F2A38'] : ['#FFE6C4', '#E3AE8A']),
      ),
    ),

  // The blurred haze sits between two rows of houses, so it tints the far row and leaves the near
  // one crisp. The four rings of the sign are centred on x = 95, the middle of its board, and
  // spaced 60 apart from 380 to 560.
  noirCity: () =>
    backdrop('#120F2A', '#2C2056', '#6B2F6F', '#C4526B') +
    moon(600, 210, 84, '#FFD7C2') +
    skyline(820, 520, '#241A48', '#FFB070', 21) +
    blurred(rect(0, 520, WIDTH, 120, '#C4526B', 'opacity=".3"'), 40) +
    skyline(980, 470, '#17112F', '#7CE0DA', 33) +
    glow(96, 470, 190, '#FF4F8B', 0.5) +
    rect(58, 330, 74, 280, '#1D1236', 'rx="14"') +
    rect(66, 338, 58, 264, 'none', 'rx="10" stroke="#FF6FA0" stroke-width="5"') +
    times(4, (index) =>
      circle(95, 380 + index * 60, 17, 'none', 'stroke="#FFD1E0" stroke-width="5"'),
    ) +
    rain(170, 14, '#CFE8FF'),

  // Depth comes from the order: pale trunks, then blurred light shafts, then the two dark trunks
  // at the sides, then leaves and ground. The trunks in the back widen from 42 at the top to 66 at
  // the bottom. The side trunks stop at 900, and the ground drawn after them covers their lower
  // ends.
  forest: () =>
    backdrop('#0C2B2B', '#17584C', '#4E9464', '#CBD68A') +
    glow(420, 330, 420, '#F4F2B0', 0.75) +
    times(9, (index) =>
      shape(
        `M${index * 100 - 20},0 L${index * 100 + 22},0 L${index * 100 + 34},1200 L${index * 100 - 32},1200 Z`,
        '#2F7357',
        'opacity=".55"',
      ),
    ) +
    blurred(
      shape(
        'M300,-40 L420,-40 L230,900 L-40,900 Z M520,-40 L600,-40 L640,900 L440,900 Z',
        '#FFFBD0',
        'opacity=".2"',
      ),
      12,
    ) +
    shape('M-10,0 L96,0 C84,300 100,620 150,900 L-10,900 Z', linear(['#0D3A34', '#0A2A29'])) +
    shape('M810,0 L690,0 C712,320 690,640 640,900 L810,900 Z', linear(['#0D3A34', '#0A2A29'])) +
    shape(
      'M-20,-20 H820 V90 C760,170 700,90 640,150 C580,60 500,130 440,80 C380,140 300,70 250,120 C180,60 120,170 60,120 C30,170 0,150 -20,170 Z',
      '#0A2F2B',
    ) +
    shape(
      'M0,860 C160,800 300,880 440,830 C600,790 700,860 800,820 L800,1200 L0,1200 Z',
      linear(['#1C5B45', '#0B2A28']),
    ) +
    mushrooms() +
    motes(26, 17, '#FFF59A', [160, 900]),

  // The same airship appears at full size and at 0.36 to suggest distance. The last big cloud ends
  // its gradient in #B85868, the colour of the block below, so the join does not show; the two
  // colours have to stay equal.
  skyHarbour: () =>
    backdrop('#54366F', '#C0546B', '#F58F5D', '#FFD68C') +
    glow(250, 560, 420, '#FFEFB0', 0.9) +
    circle(250, 560, 74, '#FFF6D6') +
    cloud(90, 330, 1.1, '#E58477', 0.7) +
    cloud(700, 470, 1.3, '#F0A07C', 0.8) +
    airship(570, 235, 1) +
    airship(150, 170, 0.36) +
    cloud(160, 740, 1.9, linear(['#FFD9B0', '#F0987A'])) +
    cloud(640, 800, 2.2, linear(['#FFE4BF', '#E8846F'])) +
    cloud(330, 930, 2.6, linear(['#FFC79C', '#B85868'])) +
    shape('M0,980 H800 V1200 H0 Z', '#B85868') +
    line('M300,300 q14,-14 26,0 q12,-14 26,0 M370,350 q10,-10 19,0 q9,-10 19,0', '#5A2A4C', 4),

  // Window positions sit in two parallel lists, one for x and one for y, read by the same index:
  // the third window is at 664,320. The count of 4 must match both lists, since a further index
  // would fall back to 0,0. The castle comes before the near ridge, which can then overlap it.
  dragonKeep: () =>
    backdrop('#2A0F24', '#7B2430', '#D9583B', '#FFB35E') +
    glow(520, 480, 420, '#FFD27A', 0.8) +
    cloud(160, 210, 1.4, '#5A1B30', 0.7) +
    cloud(660, 150, 1.2, '#5A1B30', 0.7) +
    shape(
      'M330,780 L470,520 L520,560 L600,430 L700,580 L820,640 L820,1200 L330,1200 Z',
      linear(['#6A2336', '#3A1226']),
    ) +
    shape(
      'M520,470 V330 h26 v24 h20 v-24 h26 v24 h20 v-24 h26 v140 Z M640,500 V270 L672,210 L704,270 V520 Z M480,520 V400 L502,356 L524,400 V520 Z',
      '#45162B',
    ) +
    times(4, (index) =>
      rect(
        [548, 592, 664, 496][index] ?? 0,
        [400, 400, 320, 430][index] ?? 0,
        12,
        24,
        '#FFCB6B',
        'rx="6"',
      ),
    ) +
    shape(
      'M-20,720 L110,560 L200,660 L290,590 L460,820 L460,1200 L-20,1200 Z',
      linear(['#54192F', '#2A0D20']),
    ) +
    shape('M0,900 C200,850 420,930 800,870 L800,1200 L0,1200 Z', '#230A1B') +
    motes(46, 23, '#FFC15A', [200, 1100]),

  // The shelves stand at both sides, and the round window is drawn over their inner edges. Glass
  // of radius 158 on a disc of 176 leaves a frame of 18. The crossbars span exactly that glass,
  // 242 to 558 and 142 to 458, and follow the moon so that they pass in front of it. Different
  // seeds keep the two bookcases from holding the same books.
  library: () =>
    backdrop('#1E1B45', '#3A2C5E', '#6B3F55') +
    bookcase(-30, 0, 3) +
    bookcase(560, 0, 7) +
    circle(400, 300, 176, '#2A1F48') +
    circle(400, 300, 158, linear(['#1B2C6B', '#6F5BB0'])) +
    stars(26, 31, 420).replaceAll('<circle', '<circle clip-path="circle(158px at 400px 300px)"') +
    moon(440, 270, 38) +
    line('M400,142 V458 M242,300 H558', '#2A1F48', 12) +
    glow(400, 820, 460, '#FFB763', 0.5) +
    placed(candle, [
      [248, 560, 0.9],
      [560, 500, 1],
      [300, 190, 0.6],
      [520, 640, 0.7],
    ]) +
    motes(18, 5, '#FFE2A0', [300, 1000]),

  // The faint bricks fall into three rows of four, with shifts by index % 3 and index % 2 to break
  // the grid: index 5 lands at 250,500. The garden shapes are cut to the inner arch, 236 to 564,
  // so they need no clipping. The jars stand on y = 720, the top of the ledge, and take their
  // colour by position in the list.
  courtyard: () =>
    backdrop('#F3B56B', '#E08A4E', '#B4573A') +
    times(12, (index) =>
      rect(
        (index % 4) * 230 - 60 + (index % 3) * 40,
        90 + Math.floor(index / 4) * 300 + (index % 2) * 110,
        96,
        24,
        '#FFD79A',
        'rx="8" opacity=".22"',
      ),
    ) +
    shape('M210,720 V330 C210,160 590,160 590,330 V720 Z', '#8F3F33') +
    shape(
      'M236,720 V336 C236,190 564,190 564,336 V720 Z',
      linear(['#7CC6C9', '#CFE9C6', '#FFE9B0']),
    ) +
    shape('M236,600 C300,540 360,590 420,550 C480,520 520,560 564,530 V720 H236 Z', '#5FA06B') +
    shape('M236,650 C320,610 420,660 564,600 V720 H236 Z', '#3E8058') +
    line('M400,226 V720 M236,430 H564', '#8F3F33', 10) +
    bothSidesOfScene(hangingPlant()) +
    rect(0, 720, 800, 26, '#7A3429') +
    [60, 150, 640, 730]
      .map((x, index) =>
        jar(x, 720, ['#D8473F', '#F0B43C', '#7FA344', '#C96A2B'][index] ?? '#FFFFFF'),
      )
      .join('') +
    blurred(shape('M560,0 L800,0 L800,300 L300,1200 L0,1200 Z', '#FFF0B8', 'opacity=".2"'), 30) +
    motes(16, 12, '#FFF3C4', [100, 900]),

  // The camels are placed with their feet near the far ridge and drawn before the middle dune. The
  // lighter slope starts with the same curve as the edge of that dune, so both paths change
  // together.
  dunes: () =>
    backdrop('#3A2360', '#93406F', '#EE7F62', '#FFC67D') +
    stars(60, 6, 380) +
    glow(400, 430, 470, '#FFDFA0', 0.8) +
    circle(400, 430, 168, linear(['#FFF0C4', '#FFB774'])) +
    shape(
      'M-10,650 C150,560 280,640 420,600 C580,560 690,630 820,580 L820,1200 L-10,1200 Z',
      linear(['#D3685F', '#9C3F5C']),
    ) +
    placed(camel, [
      [110, 607, 1],
      [168, 598, 0.92],
      [222, 600, 0.96],
      [640, 590, 0.7],
      [684, 592, 0.66],
    ]) +
    shape(
      'M-10,760 C180,640 330,790 500,720 C620,670 720,740 820,690 L820,1200 L-10,1200 Z',
      linear(['#B14B5C', '#6A2A55']),
    ) +
    shape(
      'M-10,760 C180,640 330,790 500,720 C400,800 200,800 -10,900 Z',
      '#E98A66',
      'opacity=".6"',
    ) +
    shape(
      'M-10,930 C220,800 420,960 820,850 L820,1200 L-10,1200 Z',
      linear(['#7A3058', '#3A1A44']),
    ),

  // Tiles are laid eight to a row, 102 by 92 apart and 94 by 84 in size, which leaves joints of 8.
  // Pans hang from y = 108, the lower edge of the rail at 92 with a height of 16. The worktop
  // follows the flames and covers the part of their glow that falls below 800.
  kitchen: () =>
    backdrop('#3A1D1A', '#7A3A24', '#C4672F') +
    times(40, (index) =>
      rect(
        (index % 8) * 102 - 4,
        250 + Math.floor(index / 8) * 92,
        94,
        84,
        index % 3 ? '#A8552F' : '#B8663A',
        'rx="8" opacity=".55"',
      ),
    ) +
    glow(400, 700, 460, '#FFB04E', 0.85) +
    rect(-10, 92, 820, 16, '#2A1414', 'rx="8"') +
    [
      [90, 1, 0],
      [220, 0.8, 0],
      [580, 0.85, 1],
      [700, 1.05, 1],
    ]
      .map(([x = 0, scale = 1]) => moved(pan(), x, 108, scale))
      .join('') +
    [
      [40, 760],
      [150, 800],
      [640, 790],
      [750, 750],
    ]
      .map(([x = 0, y = 0]) => moved(flame(), x, y, 1.5))
      .join('') +
    blurred(
      line(
        'M200,640 C150,540 260,480 200,370 M620,640 C680,540 570,470 640,360',
        '#FFF0DC',
        30,
        'opacity=".3"',
      ),
      14,
    ) +
    rect(0, 800, 800, 400, linear(['#3A1D1A', '#1F0E10'])) +
    motes(20, 2, '#FFD27A', [300, 900]),

  // The flower rows mix numbers with a colour string, so an element may be either type; Number and
  // String narrow it again for flower. Flowers follow the ground because their stems reach down
  // into it.
  greenhouse: () =>
    backdrop('#9FE0D2', '#5DB5A4', '#2B7A72', '#164C4E') +
    glow(560, 180, 360, '#FFF7C8', 0.9) +
    line(
      'M400,-20 L-40,300 M400,-20 L840,300 M400,-20 V900 M-40,300 H840 M120,180 V900 M680,180 V900 M-40,560 H840',
      '#E9FBF3',
      9,
      'opacity=".65"',
    ) +
    placed(fern, [
      [60, 640, 1.5, -18],
      [180, 720, 1.2, 14],
      [650, 700, 1.3, -12],
      [760, 620, 1.6, 16],
    ]) +
    bothSidesOfScene(hangingPlant()) +
    shape('M0,860 C200,810 600,820 800,860 V1200 H0 Z', linear(['#1B5B50', '#0D3336'])) +
    [
      [70, 860, '#FF8A7A'],
      [730, 850, '#FFC65C'],
      [160, 900, '#FFE9A0'],
      [650, 905, '#FF9FB4'],
    ]
      .map(([x = 0, y = 0, color]) => flower(Number(x), Number(y), String(color)))
      .join('') +
    motes(18, 44, '#FDFBD0', [120, 900]),

  // The bars of the window come after the moon, so they cross it, and the bats come after the
  // bars, so they fly on this side of the glass. The curtain is written for the left side alone
  // and mirrored. Candles come last and stand in front of the curtains.
  gothicHall: () =>
    backdrop('#160A24', '#35123F', '#5E1A3C') +
    shape('M170,860 V360 C170,220 300,110 400,50 C500,110 630,220 630,360 V860 Z', '#0E0618') +
    shape(
      'M196,860 V366 C196,240 312,140 400,84 C488,140 604,240 604,366 V860 Z',
      linear(['#3E1E6B', '#A03A66', '#F08A62']),
    ) +
    moon(470, 300, 74, '#FFE3D0') +
    line('M400,84 V860 M196,400 H604 M196,620 H604 M298,150 V860 M502,150 V860', '#0E0618', 10) +
    bats() +
    bothSidesOfScene(
      shape(
        'M-20,-20 H150 C170,240 120,470 70,640 C60,800 90,960 60,1200 H-20 Z',
        linear(['#A3203C', '#4A0D2A'], [0, 0, 1, 0]),
      ) +
        line(
          'M50,0 C60,260 30,480 20,700 M104,0 C118,230 84,420 50,600',
          '#3A0A22',
          9,
          'opacity=".6"',
        ) +
        shape('M34,628 h56 v18 h-56 Z', '#E8B75C'),
    ) +
    placed(candle, [
      [206, 700, 0.8],
      [594, 700, 0.8],
      [150, 760, 1],
      [650, 760, 1],
    ]),

  // The snow caps reuse the three summits of the far range (360,230, 150,380 and 600,430), so a
  // moved peak needs its cap moved. Banks of cloud lie between the ranges and soften their feet.
  // The flags are drawn after the cord they hang from.
  himalaya: () =>
    backdrop('#1C3C74', '#4F7FB8', '#F2B7A0', '#FFE3BC') +
    glow(620, 420, 360, '#FFF0CC', 0.85) +
    shape(
      'M-20,720 L150,380 L240,480 L360,230 L520,520 L600,430 L820,720 V1200 H-20 Z',
      linear(['#7E97C8', '#C9B4C8']),
    ) +
    shape(
      'M360,230 L300,356 L338,340 L360,380 L392,336 L430,372 Z M150,380 L108,464 L146,450 L172,478 L204,440 Z M600,430 L560,480 L600,474 L640,484 Z',
      '#FFF6EC',
    ) +
    shape('M360,230 L520,520 L470,640 L380,420 Z', '#5C74AC', 'opacity=".5"') +
    cloud(140, 690, 1.7, '#FFE9DC', 0.95) +
    cloud(560, 710, 2, '#FFF1E4', 0.95) +
    shape(
      'M-20,820 L120,690 L230,770 L330,700 L470,850 L640,720 L820,830 V1200 H-20 Z',
      linear(['#3F5C92', '#24406F']),
    ) +
    cloud(330, 900, 2.6, linear(['#F7E4DC', '#A9B3D2']), 0.9) +
    rect(0, 960, 800, 240, '#2C4674') +
    line('M-20,190 C220,320 560,300 820,130', '#FFF3E0', 3) +
    times(13, (index) => {
      const x = 10 + index * 62;
      // Approximates the cord, as the curve itself is not evaluated. The sine gives the sag and
      // the last term lifts the flags after index 8, where the cord climbs to the right: index 6
      // gives 270, and index 12 gives about 170 instead of 222.
      const y = 204 + Math.sin((index + 1.2) / 4.6) * 66 - Math.max(0, index - 8) * 13;
      // Five colours repeat in order, so index 5 is blue again.
      const color = ['#2F73C9', '#FFF6EC', '#D8473F', '#3D9A62', '#F2BE3F'][index % 5] ?? '#FFFFFF';
      // The upper edge tilts down by 4 on the way to the right, then up by 6 from index 8 on, to
      // go with the rise of the cord.
      return shape(`M${x},${y} l40,${index > 7 ? -6 : 4} l-4,46 l-34,-3 Z`, color, 'opacity=".95"');
    }),
};

/**
 * Taken from the keys of the merged map, so adding or renaming a scene changes this type without
 * further edits.
 */
export type SceneName = keyof typeof scenes;

/**
 * Takes content in scene coordinates for the left half and repeats it on the right.
 */
function bothSidesOfScene(content: string) {
  // Relies on bothSides mirroring about x = 0: the content is shifted left by half the width,
  // mirrored, and the pair is shifted back. Something at x = 78 goes to -322, gets a twin at 322
  // and ends up at 78 and 722.
  return group(bothSides(moved(content, -WIDTH / 2, 0)), `transform="translate(${WIDTH / 2} 0)"`);
}

/**
 * The stem is drawn before the cap, whose lower edge covers its top. The stem goes 16 below the
 * origin, so it sinks a little under the y given in the list.
 */
function mushrooms() {
  return [
    [90, 880, 1],
    [150, 905, 0.7],
    [690, 870, 1.1],
    [630, 900, 0.6],
  ]
    .map(([x = 0, y = 0, scale = 1]) =>
      moved(
        glow(0, -26, 80, '#FFB36B', 0.35) +
          rect(-9, -28, 18, 44, '#F6E3C4', 'rx="8"') +
          shape(
            'M-42,-22 C-40,-70 40,-70 42,-22 C20,-14 -20,-14 -42,-22 Z',
            linear(['#FF8660', '#C23F46']),
          ) +
          circle(-16, -40, 6, '#FFE9D0') +
          circle(12, -46, 7, '#FFE9D0') +
          circle(24, -30, 4, '#FFE9D0'),
        x,
        y,
        scale,
      ),
    )
    .join('');
}

/**
 * The nose points right and the fins sit at the left end. The struts run 2 into the cabin, which
 * is painted after them and hides their ends; the four portholes then sit 28 apart along it.
 */
function airship(x: number, y: number, scale: number) {
  return moved(
    shape(
      'M-150,0 C-130,-78 120,-84 160,0 C120,74 -130,70 -150,0 Z',
      linear(['#F6D9A6', '#B4554F']),
    ) +
      line(
        'M-148,0 C-60,-16 70,-16 158,0 M-130,-34 C-50,-52 60,-54 136,-32 M-130,32 C-50,46 60,46 136,30',
        '#7B3145',
        4,
        'opacity=".5"',
      ) +
      shape('M-150,0 L-204,-50 L-196,0 L-204,46 Z', '#8C3447') +
      line('M-60,58 L-44,104 M70,58 L54,104', '#4A2038', 5) +
      shape('M-72,102 H88 L64,146 H-50 Z', '#5C2A3C') +
      times(4, (index) => circle(-36 + index * 28, 120, 7, '#FFE08A')),
    x,
    y,
    scale,
  );
}

function bookcase(x: number, y: number, seed: number) {
  // Width, height and colour are drawn in this order for each book, row by row. A change to one
  // shelf therefore reshuffles the books that come after it.
  const random = seeded(seed);
  const colors = ['#B5483F', '#D98E3C', '#3E7C78', '#5B4A9C', '#8C3B66', '#E2C48A'];
  const shelves = times(7, (row) => {
    let at = 12;
    let books = '';
    // Fills the shelf until the next book would start at 240 or beyond, so the number of books
    // varies from row to row.
    while (at < 240) {
      const width = 14 + random() * 18;
      // Stays below 120, while 136 is free between two boards 150 apart and 14 thick, so a book
      // cannot touch the board above.
      const height = 78 + random() * 42;
      const color = colors[Math.floor(random() * colors.length)] ?? '#FFFFFF';
      // The second rectangle is a pale band 12 below the top of the book and inset by 3 on each
      // side, so it fits even the narrowest spine of 14.
      books +=
        rect(at, row * 150 + 138 - height, width, height, color, 'rx="3" opacity=".85"') +
        rect(at + 3, row * 150 + 150 - height, width - 6, 5, '#FFE2A8', 'opacity=".6"');
      at += width + 2;
    }
    return books + rect(0, row * 150 + 138, 270, 14, '#4A2A3E');
  });
  // The back panel has to precede the shelves, or it would cover the books.
  return moved(rect(0, 0, 270, 1100, '#2A1838') + shelves, x, y);
}

/**
 * The origin lies inside the wax, which goes from -36 to 56, so a place is not the foot: at 560
 * with scale 0.9 the candle ends at about 610. The flame overlaps the tip of the wick by 2.
 */
const candle = () =>
  glow(0, -62, 110, '#FFC766', 0.75) +
  rect(-13, -36, 26, 92, linear(['#FFF3DC', '#D9A88A']), 'rx="6"') +
  line('M0,-36 V-46', '#3A2030', 3) +
  shape('M0,-92 C20,-66 16,-46 0,-44 C-16,-46 -18,-64 0,-92 Z', linear(['#FFF7C8', '#FF9A3D']));

/**
 * Stems fan out by their lean: the tip is at 78 + lean * 1.7 and rises with the amount of lean, so
 * 0 ends at 286 and 46 at about 222. The leaves are set by hand near those tips and do not follow
 * if the lean values change. The shape stays near the left edge because bothSidesOfScene mirrors
 * it.
 */
const hangingPlant = () =>
  line('M78,-10 V150', '#5A2A22', 4) +
  shape('M40,150 H116 L104,206 H52 Z', linear(['#E58B5A', '#A84A38'])) +
  [-46, -24, 0, 24, 46]
    .map((lean, index) =>
      line(
        `M78,152 C${78 + lean},${120 - index * 3} ${78 + lean * 1.8},${190} ${78 + lean * 1.7},${286 - Math.abs(lean) * 1.4}`,
        index % 2 ? '#3F8A58' : '#2C6E4C',
        11,
      ),
    )
    .join('') +
  [
    [8, 236],
    [34, 270],
    [122, 268],
    [150, 232],
    [78, 284],
  ]
    .map(([x = 0, y = 0]) => ellipse(x, y, 13, 20, '#5CA866'))
    .join('');

/**
 * The base is at y, so a jar stands on the line it is given. The half transparent glass is drawn
 * first and the filling over it, which keeps the filling at full colour.
 */
function jar(x: number, y: number, color: string) {
  return moved(
    rect(-32, -92, 64, 92, '#FFF3DC', 'rx="14" opacity=".5"') +
      rect(-26, -62, 52, 56, color, 'rx="10"') +
      rect(-28, -108, 56, 20, '#7A3429', 'rx="6"') +
      line('M-18,-76 V-22', '#FFFFFF', 5, 'opacity=".6"'),
    x,
    y,
  );
}

/**
 * A single outline facing right, with the feet on y = 0. The inner step up to -18 cuts the gap
 * between the legs.
 */
const camel = () =>
  shape(
    'M-24,0 V-26 C-26,-40 -16,-42 -10,-40 C-6,-54 6,-54 10,-40 C18,-42 20,-36 22,-44 C24,-54 30,-58 38,-54 L38,-48 C32,-48 30,-40 28,-32 C26,-24 22,-22 20,-20 V0 H15 V-18 H-16 V0 Z',
    '#5B2450',
  );

/**
 * Hangs down from the origin, where the rail is. The inner disc runs its gradient from dark to
 * light, opposite to the outer one, and so looks hollow.
 */
const pan = () =>
  line('M0,0 V84', '#5A2A22', 9) +
  circle(0, 138, 58, linear(['#F2A468', '#9C4A2E'], [0, 0, 1, 1])) +
  circle(0, 138, 44, linear(['#B8603A', '#E08B56'], [0, 0, 1, 1])) +
  line('M-30,112 C-20,98 -6,94 6,96', '#FFE0BC', 6, 'opacity=".8"');

/**
 * The origin is the foot of the fire, and the small bright core is laid over the larger flame.
 */
const flame = () =>
  glow(0, -40, 110, '#FF9A3D', 0.6) +
  shape(
    'M0,-96 C40,-50 46,-4 0,0 C-46,-4 -36,-40 -18,-56 C-18,-40 -6,-44 0,-96 Z',
    linear(['#FFC15A', '#E5482E']),
  ) +
  shape('M2,-50 C20,-28 20,-4 0,-2 C-20,-4 -14,-22 -6,-30 C-4,-22 0,-30 2,-50 Z', '#FFF0B0');

/**
 * Seven pairs of fronds climb in steps of 32 while their reach shrinks from 100 to 40. Tips climb
 * by 33 instead, so the upper fronds point up more steeply: the lowest tip is 8 above its base,
 * the top one 14. The stem bends to one side and stays outside bothSides, or it would appear
 * twice.
 */
const fern = () =>
  line('M0,120 C-6,40 0,-40 10,-130', '#1E6B56', 9) +
  bothSides(
    times(7, (index) =>
      shape(
        `M0,${100 - index * 32} C40,${60 - index * 32} ${84 - index * 7},${62 - index * 32} ${100 - index * 10},${92 - index * 33} C60,${100 - index * 32} 30,${112 - index * 32} 0,${100 - index * 32} Z`,
        index % 2 ? '#2F8A68' : '#3FA077',
      ),
    ),
  );

/**
 * Takes scene coordinates for the centre of the bloom, with the stem hanging 90 below. Six petals
 * at steps of 60 degrees close the circle, and the disc in the middle comes last to cover their
 * inner ends.
 */
function flower(x: number, y: number, color: string) {
  return (
    line(`M${x},${y} v90`, '#2F8A68', 7) +
    times(6, (index) => moved(ellipse(0, -20, 11, 17, color), x, y, 1, index * 60)) +
    circle(x, y, 10, '#FFF3C4')
  );
}

/**
 * The outline is symmetrical about x = 0, so the position given for each bat is its middle, and
 * the scale alone suggests how far away it is.
 */
const bats = () =>
  [
    [300, 250, 1],
    [350, 330, 0.6],
    [250, 440, 0.7],
    [545, 460, 0.8],
  ]
    .map(([x = 0, y = 0, scale = 1]) =>
      moved(
        shape(
          'M0,6 C-8,-6 -20,-8 -44,-20 C-40,-6 -44,2 -50,10 C-38,6 -30,8 -26,16 C-18,8 -8,10 0,20 C8,10 18,8 26,16 C30,8 38,6 50,10 C44,2 40,-6 44,-20 C20,-8 8,-6 0,6 Z',
          '#1A0A28',
        ),
        x,
        y,
        scale,
      ),
    )
    .join('');
