/*
 * Draws a fox, an owl and a robot as complete figures, and a small dragon to be set beside a
 * person. Each complete figure is built in groups of markup, such as body, clothing and head,
 * which the return line joins from back to front. Heads are drawn upright round the origin and
 * only then moved, enlarged and tilted as a whole, so eyes, hats and highlights stay in line. Fox
 * and owl share the TORSO outline with the people and clip shadows to the outline they darken. No
 * state is kept between calls.
 */
import {
  blurred,
  bothSides,
  circle,
  clipped,
  ellipse,
  group,
  line,
  linear,
  moved,
  radial,
  rect,
  shape,
  times,
} from '../svg';
import { INK, TORSO } from './person';

// Like the people, creatures have the middle of their face at the origin.

export function fox(): string {
  // One fill serves the ears, face and tail, so a new colour here recolours all three alike.
  const fur = linear(['#F79A4B', '#D9602F']);
  // Used both to fill the face and to clip its shadow. Keeping one constant for the two is what
  // stops the shadow spilling past the cheeks when the outline changes.
  const face =
    'M0,-112 C62,-116 108,-78 122,-18 C132,30 116,62 74,92 C44,116 22,150 0,150 C-22,150 -44,116 -74,92 C-116,62 -132,30 -122,-18 C-108,-78 -62,-116 0,-112 Z';
  // Three layers, from outer fur to dark inside to pale tuft, drawn for the side with positive x
  // and paired later by bothSides. The base reaches down to y -40, well inside the face, which is
  // painted afterwards and hides it.
  const ear =
    shape('M30,-98 C56,-190 104,-222 128,-226 C146,-170 142,-96 112,-40 Z', fur) +
    shape('M58,-98 C74,-154 102,-186 120,-196 C128,-152 122,-104 104,-66 Z', '#5A2430') +
    shape(
      'M62,-92 C74,-128 92,-146 104,-152 C108,-120 104,-92 96,-70 Z',
      '#FFD9B8',
      'opacity=".75"',
    );
  // The shadow runs out to x 320 on purpose, since the clip trims it to the body. The collar and
  // the leaf clasp follow outside the clip and may overlap the shoulders. Joining with an empty
  // string matters, as an array turned into text would otherwise gain commas.
  const cloak = [
    shape(TORSO, linear(['#2F7D5B', '#123F3A'])),
    clipped(
      TORSO,
      shape('M60,190 C120,300 150,480 130,780 L320,780 L320,190 Z', '#0E3330', 'opacity=".45"') +
        line(
          'M-120,300 C-150,430 -130,560 -160,760 M110,310 C150,440 120,560 150,760',
          '#0E3330',
          9,
          'opacity=".55"',
        ),
    ),
    shape(
      'M-150,246 C-100,190 -70,186 0,200 C70,186 100,190 150,246 C90,322 40,300 0,330 C-40,300 -90,322 -150,246 Z',
      linear(['#3F9A6C', '#1E5F4C']),
    ),
    shape('M0,316 C34,290 40,256 0,232 C-40,256 -34,290 0,316 Z', '#F4C95A') +
      line(
        'M0,240 V310 M0,262 L16,252 M0,262 L-16,252 M0,284 L18,272 M0,284 L-18,272',
        '#B9822E',
        4,
      ),
  ].join('');
  // From 74,92 down to the chin and up the other side this repeats the curves of the face outline,
  // so that the white meets the edge exactly. Change both paths together.
  const white = shape(
    'M0,28 C34,16 92,2 126,10 C122,52 96,76 74,92 C44,116 22,150 0,150 C-22,150 -44,116 -74,92 C-96,76 -122,52 -126,10 C-92,2 -34,16 0,28 Z',
    '#FFF1E0',
  );
  // The group is flipped by its scale, so the iris offset of 2 lands at x 58 and -58. The glint
  // stays outside the group and is not flipped: it sits at 51 and -61, to the left in both eyes,
  // as from one light. The eye shape appears again as a clip to keep the iris inside the lids.
  const eyes = [1, -1]
    .map(
      (side) =>
        group(
          shape('M-28,8 C-14,-20 18,-22 32,-10 C22,16 -8,22 -28,8 Z', '#FFE9A8') +
            clipped(
              'M-28,8 C-14,-20 18,-22 32,-10 C22,16 -8,22 -28,8 Z',
              circle(2, -2, 17, linear(['#6B3A12', '#E0912E'])) + ellipse(2, -2, 6, 12, INK),
            ) +
            line('M-30,9 C-14,-22 18,-24 36,-12', INK, 7),
          `transform="translate(${side * 56} -6) scale(${side} 1)"`,
        ) + circle(side * 56 - 5, -13, 5, '#FFFFFF'),
    )
    .join('');
  // Ears come before the face so that it covers their bases, and the white fur follows the shadow
  // so that it is not darkened. The monocle is last and must share the centre of the eye at 56,
  // -6; moving the eyes means moving it too.
  const head = [
    bothSides(ear),
    shape(face, fur),
    clipped(
      face,
      shape('M40,-130 C96,-40 70,90 10,160 L180,160 L180,-130 Z', '#A8402A', 'opacity=".28"'),
    ),
    white,
    bothSides(shape('M118,8 C146,20 150,40 168,52 C136,56 120,70 96,76 Z', '#FFF1E0')),
    eyes,
    bothSides(line('M30,-52 C48,-64 70,-62 82,-50', '#8C3322', 9)),
    shape('M-26,84 C-20,70 20,70 26,84 C20,104 8,110 0,110 C-8,110 -20,104 -26,84 Z', INK),
    ellipse(-8, 84, 8, 4, '#FFFFFF', 'opacity=".6"'),
    line('M0,110 V120 M-34,118 C-20,134 -6,132 0,120 C8,134 28,132 40,110', INK, 5),
    monocle(56, -6),
  ].join('');
  // The white tip repeats the two corner points of the fur, 226,262 and 250,330, so that no gap
  // opens where the colours meet.
  const tail =
    shape(
      'M170,760 C330,700 350,470 250,330 C300,320 250,250 226,262 C150,330 230,520 120,700 Z',
      fur,
    ) +
    shape(
      'M226,262 C250,250 300,320 250,330 C262,372 240,384 214,360 C196,320 204,290 226,262 Z',
      '#FFF1E0',
    );
  const ruff = shape(
    'M-78,60 C-110,120 -120,180 -104,236 L-66,212 L-44,262 L0,226 L44,262 L66,212 L104,236 C120,180 110,120 78,60 Z',
    linear(['#C2532E', '#FFF1E0', '#F2D3B4']),
  );
  // The tail lies behind everything. The ruff covers the top of the cloak, and the head comes last
  // to hide the ruff's upper edge, so the head can be tilted without showing a join at the neck.
  return tail + cloak + ruff + moved(head, 0, 14, 1.08, -5);
}

/**
 * The chain is placed relative to the centre of the lens and starts at its rim: for 56, -6 it runs
 * from 90,22 to 70,224. This is a constant, not a hoisted function, so fox can run only once the
 * module has been evaluated up to here; the same holds for owl with mortarboard and robot with
 * sprout.
 */
const monocle = (x: number, y: number) =>
  circle(x, y, 43, '#FFF6D0', 'opacity=".16"') +
  circle(x, y, 43, 'none', 'stroke="#F4C95A" stroke-width="7"') +
  line(
    `M${x + 34},${y + 28} C${x + 60},${y + 90} ${x + 40},${y + 170} ${x + 14},${y + 230}`,
    '#F4C95A',
    4,
  );

export function owl(): string {
  const feathers = linear(['#A9764F', '#6B4434']);
  // The two tufts at x 122 and -122 belong to the outline itself, so the owl needs no separate
  // ears. The same path clips the shading of the face.
  const head =
    'M0,-138 C46,-138 74,-150 122,-188 C128,-140 142,-110 142,-50 C142,60 84,124 0,124 C-84,124 -142,60 -142,-50 C-142,-110 -128,-140 -122,-188 C-74,-150 -46,-138 0,-138 Z';
  // Written out for each side instead of mirrored, so that highlights can fall the same way: the
  // large one sits at x 48 and -68, left of both pupils. The pupils, at 56 against 58 for the
  // iris, lean slightly towards the beak. Twelve ticks at 30 degree steps fill the circle between
  // radius 44 and 58, and the gold ring is painted over their outer ends.
  const eyes = [1, -1]
    .map(
      (side) =>
        circle(side * 58, -22, 62, '#F6DDB8') +
        times(12, (index) =>
          moved(line('M0,-58 V-44', '#D0A27A', 4), side * 58, -22, 1, index * 30),
        ) +
        circle(side * 58, -22, 38, linear(['#F08A24', '#FFD257'])) +
        circle(side * 56, -20, 22, INK) +
        circle(side * 58 - 10, -32, 8, '#FFFFFF') +
        circle(side * 58 + 8, -10, 4, '#FFFFFF', 'opacity=".7"') +
        shape(
          `M${side * 58 - 42},-44 C${side * 58 - 24},-74 ${side * 58 + 24},-74 ${side * 58 + 42},-44 C${side * 58 + 20},-56 ${side * 58 - 20},-56 ${side * 58 - 42},-44 Z`,
          '#8A5B40',
        ) +
        circle(side * 58, -22, 57, 'none', 'stroke="#E9C46A" stroke-width="8"'),
    )
    .join('');
  // Odd rows of feathers shift left by 12, half a feather's width, to overlap like tiles: row 0
  // starts at x -62, row 1 at -74. The rows run wider than the shirt front, and the robe panels
  // painted after them cover the excess. The bow stays outside the clip.
  const gown = [
    shape(TORSO, linear(['#3D3A7C', '#1E1B4A'])),
    clipped(
      TORSO,
      shape('M-74,200 L0,470 L74,200 Z', '#F6DDB8') +
        times(5, (row) =>
          times(6, (column) =>
            shape(
              `M${-62 + column * 25 - (row % 2) * 12},${246 + row * 34} q12,22 24,0`,
              '#C79468',
              'opacity=".7"',
            ),
          ),
        ) +
        shape(
          'M-90,190 C-110,330 -40,460 0,560 L-60,780 L-300,780 V190 Z M90,190 C110,330 40,460 0,560 L60,780 L300,780 V190 Z',
          linear(['#4A468F', '#211E50']),
        ) +
        line('M-90,190 C-110,330 -40,460 0,560 C40,460 110,330 90,190', '#E9C46A', 9) +
        shape('M90,190 C130,300 150,480 130,780 L320,780 L320,190 Z', '#14123A', 'opacity=".4"'),
    ),
    shape(
      'M0,232 L-62,200 C-78,220 -78,252 -62,272 Z M0,232 L62,200 C78,220 78,252 62,272 Z',
      '#D8473F',
    ),
    circle(0, 234, 15, '#B8332F'),
  ].join('');
  // The shading is clipped to the head and laid down before the eyes, which therefore keep their
  // full brightness. The hat belongs to this group so that it follows the tilt of the head, and
  // comes last to cover the crown.
  const face = [
    shape(head, feathers),
    clipped(
      head,
      shape('M50,-200 C110,-60 90,60 20,140 L200,140 L200,-200 Z', '#4A2B2A', 'opacity=".3"') +
        shape(
          'M0,-138 C30,-100 30,-60 0,-20 C-30,-60 -30,-100 0,-138 Z',
          '#F6DDB8',
          'opacity=".55"',
        ),
    ),
    eyes,
    line('M-8,-30 C-4,-36 4,-36 8,-30', '#E9C46A', 8),
    shape(
      'M-20,14 C-12,2 12,2 20,14 C16,44 6,60 0,66 C-6,60 -16,44 -20,14 Z',
      linear(['#FFC55C', '#D9802E']),
    ),
    line('M-6,18 C-6,30 -4,40 0,50', '#FFF0C2', 4, 'opacity=".8"'),
    mortarboard(),
  ].join('');
  const ruff = shape(
    'M-112,40 C-130,150 -120,220 -70,262 H70 C120,220 130,150 112,40 Z',
    '#7A4E3A',
  );
  // Unlike the fox's ruff, this one goes under the clothing, so the gown covers it where they
  // overlap. The face is lowered by 66 and enlarged, so its coordinates cannot be compared
  // directly with those of the gown.
  return ruff + gown + moved(face, 0, 66, 1.16, 4);
}

/**
 * Drawn round its own origin and then raised by 146 to the top of the head. The board covers the
 * upper part of the skull cap, the tassel starts 6 above the end of its cord so that they join,
 * and the button at 0, -40 hides where the cord begins.
 */
const mortarboard = () =>
  moved(
    shape('M-84,-34 C-60,-14 60,-14 84,-34 V16 C50,34 -50,34 -84,16 Z', '#1E1B4A') +
      shape('M0,-86 L160,-40 L0,6 L-160,-40 Z', linear(['#4A468F', '#2B2868'])) +
      line('M0,-40 C60,-30 110,-24 128,-10 V46', '#E9C46A', 6) +
      shape('M116,40 h24 l6,46 h-36 Z', '#E9C46A') +
      circle(0, -40, 8, '#E9C46A'),
    0,
    -146,
    0.94,
  );

export function robot(): string {
  // Shared by the trunk, arms and head, which keeps them looking like one material.
  const metal = linear(['#FFF6E6', '#CFE3DA', '#8FB8B0'], [0.1, 0, 0.9, 1]);
  // The robot has its own trunk and does not use TORSO. The trace on the screen is written in
  // relative steps that add up to 120 across and 0 down, so it starts at x -60 and ends at 60 on
  // the same height, y 366. A changed step needs another to balance it, or the trace leaves the
  // middle of the screen.
  const body = [
    shape('M-190,300 C-190,230 -110,214 0,214 C110,214 190,230 190,300 L214,800 H-214 Z', metal),
    shape(
      'M70,214 C150,240 150,520 140,800 H214 L190,300 C190,250 150,226 70,214 Z',
      '#5E9490',
      'opacity=".45"',
    ),
    bothSides(
      circle(206, 330, 50, linear(['#F79A6B', '#C9563F'])) +
        rect(186, 360, 58, 300, metal, 'rx="29"'),
    ),
    rect(-84, 300, 168, 130, '#1D4A4C', 'rx="26"'),
    line('M-60,366 h28 l14,-34 l22,66 l18,-46 l10,14 h28', '#8CF5C9', 7),
    circle(-60, 470, 13, '#F2BE3F') +
      circle(-20, 470, 13, '#F2705C') +
      circle(20, 470, 13, '#8CF5C9'),
    rect(-46, 176, 92, 50, '#5E8B88', 'rx="12"'),
    line('M-40,192 H40 M-40,208 H40', '#2B5A5A', 5),
  ].join('');
  // The clip path rebuilds the rounded rectangle before it by hand: with a radius of 108, the
  // corner at x 152 and y -150 starts its curve at 44 and ends it at -42. Resize both together, or
  // the shadow will miss the edge. The blurred glow goes under the sharp eyes, and the white
  // glints are placed singly, each 8 left of its eye's centre.
  const head = [
    line('M0,-150 V-186', '#7FA8A2', 9),
    sprout(),
    bothSides(rect(140, -52, 34, 78, linear(['#F79A6B', '#C9563F']), 'rx="15"')),
    rect(-152, -150, 304, 288, metal, 'rx="108"'),
    clipped(
      'M-44,-150 H44 A108,108 0 0 1 152,-42 V30 A108,108 0 0 1 44,138 H-44 A108,108 0 0 1 -152,30 V-42 A108,108 0 0 1 -44,-150 Z',
      shape('M60,-150 C130,-60 120,60 40,138 H170 V-150 Z', '#5E9490', 'opacity=".3"'),
    ),
    rect(-122, -98, 244, 186, linear(['#123B45', '#0B2530']), 'rx="74"'),
    blurred(bothSides(ellipse(54, -14, 30, 38, '#7CF7D4', 'opacity=".7"')), 12),
    bothSides(ellipse(54, -14, 23, 32, linear(['#E9FFF6', '#6FF0CB']))),
    circle(-62, -26, 7, '#FFFFFF') + circle(46, -26, 7, '#FFFFFF'),
    line('M-22,40 C-10,56 12,56 24,38', '#8CF5C9', 8),
    blurred(bothSides(ellipse(86, 34, 15, 9, '#FF8F7A', 'opacity=".9"')), 4),
    line('M-96,-50 C-86,-78 -62,-88 -36,-90', '#FFFFFF', 9, 'opacity=".35"'),
  ].join('');
  // The body rises by 26 to bring the neck up to the head, which is painted over it and hides the
  // join even when tilted.
  return moved(body, 0, -26) + moved(head, 0, 10, 1.08, 6);
}

/**
 * Both leaves start at 0, -184, just below the top of the stalk that the head draws up to y -186.
 * Moving the stalk means moving these starting points too.
 */
const sprout = () =>
  shape(
    'M0,-184 C10,-240 60,-262 104,-250 C96,-204 50,-176 0,-184 Z',
    linear(['#A5DD6C', '#3F9A5C']),
  ) +
  shape(
    'M0,-184 C-8,-226 -46,-246 -84,-236 C-78,-200 -42,-176 0,-184 Z',
    linear(['#C6EE86', '#57AE60']),
  ) +
  line(
    'M4,-186 C30,-214 60,-232 92,-242 M-4,-186 C-26,-206 -50,-222 -74,-230',
    '#2F7D4C',
    4,
    'opacity=".7"',
  );

/** Small enough for a shoulder; it looks to the right. */
export const dragon = () =>
  [
    line('M-30,120 C-120,150 -150,90 -128,40 C-116,18 -96,26 -100,44', '#3B8C86', 17),
    shape(
      'M-18,30 C-96,-20 -140,-10 -170,-66 C-118,-74 -96,-60 -80,-70 C-50,-62 -10,-30 6,14 Z',
      linear(['#F7B55C', '#D9603F']),
    ),
    line(
      'M-14,24 C-70,-16 -110,-40 -160,-62 M-30,14 C-60,-20 -74,-44 -80,-68',
      '#9C3B33',
      5,
      'opacity=".6"',
    ),
    shape(
      'M-46,126 C-70,60 -40,6 6,-18 C10,-66 44,-92 82,-84 C116,-78 140,-56 146,-34 C130,-16 100,-14 78,-16 C70,20 74,60 50,126 Z',
      linear(['#6FD0BC', '#2C7A7C']),
    ),
    shape(
      'M22,126 C46,70 40,20 60,-18 C74,-12 78,-14 78,-16 C70,20 74,60 50,126 Z',
      '#FFE7B0',
      'opacity=".85"',
    ),
    shape(
      'M44,-84 C30,-112 10,-122 -10,-122 C4,-106 12,-88 22,-66 Z M66,-86 C60,-112 46,-128 28,-136 C36,-116 40,-100 46,-82 Z',
      '#FFE7B0',
    ),
    circle(84, -54, 15, '#FFF3B8') + ellipse(87, -54, 6, 13, INK) + circle(81, -60, 4, '#FFFFFF'),
    line('M68,-72 C80,-80 94,-78 102,-70', '#1E5F62', 6),
    circle(132, -44, 3.5, '#1E5F62'),
    line('M104,-24 C120,-22 134,-26 144,-34', '#1E5F62', 4),
    circle(
      150,
      -22,
      40,
      radial([
        ['#FFB347', 0, 0.9],
        ['#FFB347', 1, 0],
      ]),
    ),
  ].join('');
