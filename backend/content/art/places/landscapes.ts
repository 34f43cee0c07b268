/*
 * Builds outdoor scenes as strings of SVG markup. An entry of the exported map is a function
 * without arguments, so its drawing is put together when it is called. A scene is one long chain
 * of + that starts with a backdrop and then goes from far to near. SVG paints later elements over
 * earlier ones, so the order of the terms decides what hides what. Motifs such as fan or tree are
 * drawn around their own origin, then placed or moved puts them at a spot, size and angle.
 * Coordinates assume an area 800 wide and 1200 high.
 */
import { flower } from '../figures/costumes';
import { blurred, circle, ellipse, line, linear, moved, rect, seeded, shape, times } from '../svg';
import { backdrop, bokeh, cloud, glow, moon, motes, placed, rain, skyline, stars } from './scenery';

/**
 * The y given is the height at the left edge, not the crest: hills(860) starts at 860, passes 820
 * at x = 400 and ends at 840. The fill runs down to 1200 and hides whatever was drawn earlier
 * below the ridge.
 */
const hills = (y: number, color: string) =>
  shape(
    `M0,${y} C140,${y - 90} 260,${y - 20} 400,${y - 40} S660,${y - 110} 800,${y - 20} V1200 H0 Z`,
    color,
  );

/**
 * The relative steps add up to exactly 800 across (90 + 110 + 130 + 170 + 190 + 110), which puts
 * the closing vertical on the right edge. Summits rise well above y: the tallest is y - 280, so
 * peaks(800) reaches up to 520.
 */
const peaks = (y: number, color: string) =>
  shape(`M0,${y} l90,-190 l110,130 l130,-210 l170,230 l190,-240 l110,170 V1200 H0 Z`, color);

/**
 * Ripples look scattered without a random source: stepping by 263 and wrapping at 800 gives starts
 * of -40, 223, 486, 749, 212 and so on. The last one lies 362 below y, so a horizon lower than 838
 * would push ripples off the bottom.
 */
const sea = (y: number, top: string, bottom: string) =>
  rect(0, y, 800, 1200 - y, linear([top, bottom])) +
  times(14, (index) =>
    line(
      `M${((index * 263) % 800) - 40},${y + 24 + index * 26} q30,-14 60,0 t60,0`,
      '#FFFFFF',
      4,
      'opacity=".4"',
    ),
  );

/**
 * The halo has twice the radius and is painted first, so the disc covers its bright centre and
 * just the outer part shows.
 */
const planet = (x: number, y: number, r: number, light: string, dark: string) =>
  glow(x, y, r * 2, light, 0.35) + circle(x, y, r, linear([light, dark], [0, 0, 1, 1]));

/**
 * Seven leaves share a base at the origin and turn from -114 to 114 degrees in steps of 38, with
 * the middle one upright. The 114 is half of 6 * 38, so a new leaf count or step needs a new
 * offset.
 */
const fan = (color: string) =>
  times(7, (index) =>
    moved(
      shape('M0,0 C-50,-70 -36,-170 0,-230 C26,-160 30,-70 0,0 Z', color),
      0,
      0,
      1,
      index * 38 - 114,
    ),
  );

/** Two trees that meet overhead, and what falls from them. */
function canopy(colors: readonly string[], seed: number): string {
  // One generator feeds both the foliage and the falling leaves. Changing the 130, or the number
  // of draws per circle, therefore also rearranges the 40 leaves that follow.
  const random = seeded(seed);
  const colorOf = (index: number) => colors[index % colors.length] ?? '';
  return (
    line('M30,1200 C70,700 10,400 190,140 M780,1200 C730,700 800,400 620,120', '#4A2A30', 44) +
    times(130, (index) => {
      // Drawn before the height because the height depends on it: foliage may hang down to 130 in
      // the middle but to 410 at the sides, which leaves an arch open between the trees.
      const x = random() * 800;
      return circle(
        x,
        random() * (130 + Math.abs(x - 400) * 0.7),
        22 + random() * 34,
        colorOf(index),
        'opacity=".9"',
      );
    }) +
    times(40, (index) =>
      moved(
        ellipse(0, 0, 12, 6, colorOf(index)),
        random() * 800,
        300 + random() * 700,
        1,
        random() * 180,
      ),
    )
  );
}

/**
 * Faces right, with the eye at x = 18 and the tail behind x = -28.
 */
const fish = (color: string) =>
  ellipse(0, 0, 36, 20, color) +
  shape('M-28,0 l-30,-22 v44 Z', color) +
  circle(18, -4, 4, '#10243C');

/**
 * The origin is the neck where bulb and wall meet. The bulb rises 190 above it and the wall drops
 * 700 below, so a place given to this motif sets the neck and not the foot.
 */
const dome = (color: string) =>
  shape('M-70,0 C-130,-90 -30,-130 0,-190 C30,-130 130,-90 70,0 V700 H-70 Z', color) +
  line('M0,-190 v-36', color, 6) +
  shape('M-24,130 V70 Q0,26 24,70 V130 Z', '#FFD98A');

const lantern = () =>
  glow(0, 0, 120, '#FFB04A', 0.6) +
  shape('M-36,-40 Q0,-60 36,-40 L26,44 H-26 Z', linear(['#F0703C', '#FFE9A0'])) +
  ellipse(0, 44, 26, 7, '#FFF8D8');

/**
 * Lamps fill two rows of four: index % 4 gives x = -45, -15, 15, 45, and the first four indexes go
 * to the upper row. The mast hangs 700 down from the lamps.
 */
const floodlight = () =>
  line('M0,0 V700', '#16244C', 12) +
  glow(0, 0, 220, '#FFFFFF', 0.7) +
  times(8, (index) => circle((index % 4) * 30 - 45, index < 4 ? -16 : 16, 13, '#FFFFFF'));

/**
 * The darker triangle shares the apex and right corner with the lighter one and covers its right
 * part, which reads as a face in shade. The base lies on y = 0.
 */
const pyramid = () =>
  shape('M-200,0 L0,-250 L200,0 Z', '#E8A04E') + shape('M50,0 L0,-250 L200,0 Z', '#B8683A');

/**
 * The foot is at the origin, so a place is a point on the ground. The crown reaches down to -42
 * and overlaps the trunk, which ends at -60.
 */
const tree = () => line('M0,0 V-60', '#3C5C50', 6) + ellipse(0, -84, 30, 42, '#3A7860');

const ship = () =>
  shape(
    'M-110,0 H120 L80,50 H-76 Z M-6,-10 V-230 L110,-20 Z M-20,-14 V-190 L-104,-20 Z',
    '#10242E',
  );

export const landscapes = {
  // The ring is an open curve whose two ends lie about 130 from the centre, right on the rim of
  // the big planet, so its missing part seems to pass behind. Radius, ring ends and the shared
  // centre 560,210 have to change together.
  orbit: () =>
    backdrop('#05061E', '#141C56', '#2C3C8C') +
    stars(220, 21, 1200) +
    planet(560, 210, 130, '#FFDCA0', '#B8603C') +
    moved(
      line(
        'M-126,-30 C-380,10 -200,64 0,52 C200,40 380,-40 122,-46',
        '#FFE9C4',
        16,
        'opacity=".85"',
      ),
      560,
      210,
      1,
      -16,
    ) +
    planet(110, 330, 32, '#BFE6FF', '#4A6FBA'),

  // Within the tilted group the light beam comes first and the saucer last, so the saucer hides
  // both the top of the beam and the lower half of the cabin.
  nebula: () =>
    backdrop('#1C0838', '#5A1670', '#C23A8C') +
    glow(140, 260, 420, '#FF6AB8', 0.6) +
    stars(180, 33, 1200) +
    planet(110, 130, 60, '#8CF0E0', '#2A6FA8') +
    moved(
      shape(
        'M-40,10 L-130,420 H130 L40,10 Z',
        linear([
          ['#E8FFB8', 0, 0.6],
          ['#E8FFB8', 1, 0],
        ]),
      ) +
        circle(0, -20, 44, '#BFF0FF') +
        ellipse(0, 0, 110, 28, '#D8D0F0'),
      650,
      170,
      1,
      -12,
    ),

  // The three rings are centred on the mast top at 680,200 with radii 40, 80 and 120, and fade
  // from 0.8 to 0.55 to 0.3. A fifth ring would get a negative opacity.
  mars: () =>
    backdrop('#3A1830', '#B8482E', '#F5A05A') +
    stars(50, 9, 300) +
    planet(150, 150, 18, '#BFE6FF', '#3A7FD0') +
    peaks(800, '#A83C2A') +
    hills(900, '#6E2420') +
    line('M680,860 V200 M630,860 L680,260 L730,860', '#3A1420', 9) +
    times(3, (index) =>
      circle(
        680,
        200,
        40 + index * 40,
        'none',
        `stroke="#FFE0B0" stroke-width="5" opacity="${0.8 - index * 0.25}"`,
      ),
    ),

  moonField: () =>
    backdrop('#10184A', '#3A48A0', '#9CA0E0') +
    stars(120, 14, 900) +
    moon(400, 400, 310, '#FFE9A8') +
    cloud(90, 820, 1.5, '#B8BCF0') +
    cloud(730, 760, 1.3, '#CCD0FA'),

  // The blur wraps the two light bands alone. The mountains come afterwards, so they stay sharp
  // and cut off the glow.
  aurora: () =>
    backdrop('#04142C', '#0C3A56', '#2A7A8C') +
    stars(130, 17, 700) +
    blurred(
      line('M-60,380 C160,60 420,420 860,80', '#4AF5B0', 110, 'opacity=".75"') +
        line('M-60,180 C240,-40 480,240 860,-20', '#B07AFF', 70, 'opacity=".6"'),
      30,
    ) +
    peaks(860, '#9CCCE4') +
    hills(960, '#E4F4FF'),

  // Each shaft of light is 70 wide at the surface and 110 at its lower end, and leans left on the
  // way down.
  reef: () =>
    backdrop('#4AD8E0', '#1478B0', '#0A2860') +
    times(5, (index) =>
      shape(`M${index * 190},0 h70 l-150,900 h-110 Z`, '#FFFFFF', 'opacity=".09"'),
    ) +
    bokeh(30, 6, ['#FFFFFF'], 1000) +
    placed(
      () => fish('#FFB04A'),
      [
        [130, 220, 1.3],
        [230, 130, 0.9],
        [80, 380, 0.8],
        [690, 300, 1.1],
      ],
    ) +
    placed(
      () => fan('#F0708A'),
      [
        [30, 960, 1.2],
        [790, 900, 1.1],
      ],
    ),

  // The trunk ends at 690,190, the same point at which the crown of leaves is placed, so the two
  // must move together.
  beach: () =>
    backdrop('#3AB0E8', '#A8E8F0', '#FFE9B8') +
    glow(170, 200, 300, '#FFF8D0') +
    circle(170, 200, 70, '#FFF8D8') +
    sea(680, '#1FC0C8', '#0E78A8') +
    line('M790,1100 C790,700 760,400 690,190', '#8C5A36', 30) +
    moved(fan('#1F9460'), 690, 190, 1.05, -20),

  monsoonSea: () =>
    backdrop('#16303A', '#3A7470', '#D8D890') +
    cloud(150, 130, 1.8, '#12262E') +
    cloud(680, 90, 1.6, '#1C3A42') +
    line('M660,130 l-40,90 h46 l-50,120', '#FFF8C0', 8) +
    sea(760, '#1F6A66', '#0A2830') +
    placed(ship, [
      [90, 740, 0.9, -6],
      [730, 750, 0.6, 5],
    ]) +
    rain(120, 8, '#FFFFFF'),

  blossom: () =>
    backdrop('#9CD0F5', '#FFE4EC', '#FFC8D8') +
    hills(860, '#A8D098') +
    canopy(['#FFB0CC', '#FF8AB4', '#FFD8E6'], 3),

  autumn: () =>
    backdrop('#FFE9B0', '#F8C070', '#C86A3A') +
    hills(860, '#A8522C') +
    canopy(['#E8702C', '#C8402A', '#F5A83C'], 12),

  // Stalks run from -20 to 1220, past both edges, and lean by -14, 0 or 14. The 7 wide dash gaps
  // form the joints, and dash lengths from 150 to 220 keep them from lining up. Butt caps matter:
  // round caps on strokes this thick would close the gaps.
  bamboo: () =>
    backdrop('#E8F8C0', '#8CCC84', '#2A7A5A') +
    times(11, (index) =>
      line(
        `M${index * 78 + 10},-20 l${(index % 3) * 14 - 14},1240`,
        index % 2 ? '#3A9458' : '#74BC6C',
        index % 2 ? 34 : 20,
        `style="stroke-linecap:butt" stroke-dasharray="${150 + index * 7} 7"`,
      ),
    ) +
    placed(
      () => fan('#26784A'),
      [
        [40, 60, 0.8, 140],
        [760, 120, 0.7, -130],
      ],
    ),

  // Each tier grows by 52 on both sides, so all stay centred on x = 400. They are 82 high but 80
  // apart, and the overlap of 2 avoids seams. The doorway ends at 212, exactly the bottom of the
  // top tier.
  jungle: () =>
    backdrop('#F5E8A0', '#5AB080', '#0E4438') +
    times(8, (index) =>
      rect(
        330 - index * 52,
        130 + index * 80,
        140 + index * 104,
        82,
        index % 2 ? '#5E8462' : '#729670',
      ),
    ) +
    rect(374, 150, 52, 62, '#FFE28A') +
    placed(
      () => fan('#0E5238'),
      [
        [0, 120, 1.3, 110],
        [800, 160, 1.2, -110],
        [20, 900, 1.3, 30],
        [790, 880, 1.3, -30],
      ],
    ) +
    motes(20, 5, '#FFF3A8'),

  // A slightly larger bloom turned by 30 degrees lies under the main one, so its petals can show
  // between those in front. The imported flower takes a scale as its third argument, unlike the
  // local function of that name in scenes.ts.
  sunflowers: () =>
    backdrop('#3A84D8', '#A8D8F5', '#FFF3C4') +
    cloud(160, 190, 1.1, '#FFFFFF') +
    cloud(680, 310, 0.8, '#FFFFFF') +
    hills(800, '#5A9C44') +
    placed(
      () =>
        line('M0,0 V300', '#2E7038', 7) +
        moved(flower(0, 0, 1.1, '#F5A81F'), 0, 0, 1, 30) +
        flower(0, 0, 1, '#FFD23C', '#5A3018'),
      [
        [70, 560, 2],
        [740, 600, 2.1],
        [130, 780, 1.5],
        [680, 810, 1.6],
        [20, 900, 1.8],
        [790, 920, 1.6],
      ],
    ),

  pyramids: () =>
    backdrop('#1F7C9C', '#F5C878', '#F08A4A') +
    glow(400, 330, 420, '#FFF3C4') +
    circle(400, 330, 150, '#FFF0B8') +
    placed(pyramid, [
      [90, 820, 1.4],
      [730, 820, 1.1],
    ]) +
    hills(880, '#D8843E'),

  palace: () =>
    backdrop('#4A2C84', '#E0709A', '#FFC890') +
    stars(40, 2, 260) +
    placed(
      () => dome('#B04C84'),
      [
        [400, 400, 1.7],
        [200, 420, 0.9],
        [600, 420, 0.9],
      ],
    ) +
    placed(
      () => dome('#742C6C'),
      [
        [60, 560, 1],
        [740, 560, 1],
      ],
    ),

  lanterns: () =>
    backdrop('#0C1238', '#3A2058', '#A8443C') +
    motes(40, 19, '#FFC070') +
    skyline(960, 140, '#22143A', '#FFC98A', 7) +
    placed(lantern, [
      [120, 170, 1.3, -6],
      [360, 110, 0.7],
      [660, 200, 1.5, 7],
      [520, 290, 0.6],
      [70, 470, 0.9],
      [740, 520, 0.8],
      [250, 310, 0.55],
      [90, 730, 0.6],
    ]),

  // The windows are placed by hand over the towers and the gable of the silhouette, so a change to
  // that path means moving them too.
  manor: () =>
    backdrop('#101C34', '#24506A', '#5A9C9C') +
    stars(70, 25, 500) +
    moon(640, 170, 74, '#E8FFE8') +
    hills(860, '#12283A') +
    shape(
      'M10,860 V330 L80,130 L150,330 V400 L250,270 L360,400 V860 Z M620,860 V520 L710,400 L800,520 V860 Z',
      '#0E1A2E',
    ) +
    placed(
      () => shape('M-18,30 V-10 Q0,-40 18,-10 V30 Z', '#FFD070'),
      [
        [80, 370, 1],
        [80, 520, 1],
        [250, 370, 0.8],
        [720, 570, 1],
      ],
    ),

  // The stand and the pitch are painted over the lower masts. Crowd lights keep their centres
  // between 610 and 820, and the pitch, drawn last, covers any halo that spills below 840.
  stadium: () =>
    backdrop('#0A1440', '#2450A0', '#6AA8E0') +
    placed(floodlight, [
      [120, 190, 1.2],
      [680, 190, 1.2],
    ]) +
    shape('M0,540 Q400,660 800,540 V900 H0 Z', '#1A2458') +
    motes(70, 4, '#FFE9B8', [610, 820]) +
    rect(0, 840, 800, 360, linear(['#4AB858', '#1F7040'])),

  sunrisePark: () =>
    backdrop('#F0707A', '#FFB870', '#FFF0B8') +
    glow(130, 560, 420, '#FFFBE0') +
    cloud(620, 170, 1.2, '#FFD8B8') +
    cloud(130, 280, 0.7, '#FFE4C8') +
    skyline(820, 300, '#D8788A', '#FFF3D0', 31) +
    hills(900, '#3A8C6A'),

  // The sun is centred on the horizon at 660 and drawn before the sea, which hides its lower half.
  // Its reflection is nine flat ellipses that shrink from 92 to 36 in half width and fade from 0.9
  // to 0.26 as they come nearer.
  sunriseSea: () =>
    backdrop('#54589C', '#E07C90', '#FFC48A', '#FFF0C4') +
    glow(470, 660, 460, '#FFF4D0') +
    circle(470, 660, 84, '#FFFBEA') +
    cloud(150, 540, 0.6, '#FFB8A8', 0.7) +
    cloud(690, 500, 0.45, '#FFD0B8', 0.8) +
    sea(660, '#F2A890', '#2E6488') +
    times(9, (index) =>
      ellipse(
        470,
        676 + index * 24,
        92 - index * 7,
        5,
        '#FFFBEA',
        `opacity="${0.9 - index * 0.08}"`,
      ),
    ),

  // Trees are placed in two groups, each right after the land it stands on. The first group
  // therefore lies behind the nearest hill and the second in front of it.
  sunriseLand: () =>
    backdrop('#6C74B8', '#F09488', '#FFCC8C', '#FFF2C8') +
    glow(260, 700, 460, '#FFF6D8') +
    circle(260, 720, 84, '#FFFBEA') +
    cloud(610, 580, 0.6, '#FFDCC4', 0.8) +
    cloud(90, 540, 0.4, '#FFE4D0', 0.8) +
    hills(780, '#E8B498') +
    shape('M0,790 C120,840 260,850 420,800 S660,740 800,790 V1200 H0 Z', '#9CB490') +
    placed(tree, [
      [640, 800, 0.5],
      [690, 790, 0.7],
      [120, 850, 0.6],
    ]) +
    hills(900, '#4C8C70') +
    placed(tree, [
      [70, 870, 1.2],
      [560, 860, 0.9],
    ]),

  sunriseDunes: () =>
    backdrop('#7C6CB0', '#F0A088', '#FFD8A0', '#FFF4D4') +
    glow(560, 650, 440, '#FFF8E0') +
    circle(560, 660, 84, '#FFFDF0') +
    shape('M0,760 C160,660 300,740 440,700 S690,640 800,700 V1200 H0 Z', '#F0B07C') +
    shape('M0,820 C220,720 380,860 560,780 S740,740 800,770 V1200 H0 Z', '#D88C64') +
    shape('M0,900 C180,850 420,960 800,840 V1200 H0 Z', '#A8625C'),

  // The bars across the sun thicken from 6 to 26 downwards. Grid lines spread from 66 apart at the
  // horizon to 260 at the bottom, with index 6 nearly upright. Rows follow the square of the index
  // (720, 725, 740, 765), which gives the perspective; from index 10 on they fall below the area,
  // but the slanted line of the same step is still needed.
  neon: () =>
    backdrop('#0C0428', '#3A0C64', '#E02C94') +
    stars(60, 8, 400) +
    circle(400, 400, 280, linear(['#FFE45A', '#FF3C9C'])) +
    times(5, (index) => rect(0, 290 + index * 62, 800, 6 + index * 5, '#34095C')) +
    rect(0, 720, 800, 480, '#14063A') +
    times(13, (index) =>
      line(
        `M${index * 66},720 L${index * 260 - 1160},1200 M0,${720 + index ** 2 * 5} H800`,
        '#3CE8FF',
        3,
      ),
    ),
};
