/*
 * Builds the table of characters, giving each one a scene name, a light and the SVG markup of a
 * figure. Human characters go through person, which receives skin, hair, face settings and
 * clothing as one description, while the fox, the owl and the robot come ready drawn from
 * creatures. Two entries add a prop to the finished person: the glass of tea and the dragon are
 * joined on after it, so they are painted in front. Nothing here puts a figure into its scene; an
 * entry only carries the parts side by side. No state is kept between entries, so one can be
 * changed without touching another.
 */
import type { SceneName } from '../places/scenes';
import {
  blurred,
  bothSides,
  circle,
  ellipse,
  line,
  linear,
  moved,
  rect,
  shape,
  times,
} from '../svg';
import { dragon, fox, owl, robot } from './creatures';
import { hair } from './hair';
import { garment, person, SKINS } from './person';
import {
  bandana,
  beard,
  braid,
  coins,
  constellation,
  earrings,
  fedora,
  freckles,
  furCollar,
  furHood,
  GOLD,
  goggles,
  hoop,
  jhumka,
  neckline,
  roundGlasses,
  shawl,
  souwester,
  starPin,
  stubble,
  teaGlass,
  woolHat,
  wrinkles,
} from './wardrobe';

/**
 * One character's picture, kept as separate parts rather than a finished image. The side of the
 * light is limited to two words, so a misspelt side fails to compile, but the colour and the
 * figure are plain strings and get no such check: a broken path or a bad hex value shows up only
 * when the picture is drawn. Among the people in cast, the side also agrees with the sign of turn:
 * 'left' goes with a negative turn such as -0.7, 'right' with a positive one such as 0.5. No type
 * enforces that pairing, so change the two together.
 */
export interface Portrait {
  /**
   * Names the background instead of holding its markup. The type comes in through an import type,
   * which is erased when compiled, so this reference alone does not load the scenes module at run
   * time. In cast no two entries share a scene, and so none of them sets the optional hue. An
   * entry that reuses a scene already taken would look like its neighbour unless it gave a hue of
   * its own, and nothing in the type demands one.
   */
  scene: SceneName;
  /** Turns the scene's colours by these degrees, so that it serves a second character. */
  hue?: number;
  /**
   * SVG markup joined from strings, where order is depth: whatever is added later covers what came
   * before. Positions count from the middle of the face, with y growing downwards, so a forehead
   * mark at y -62 sits above the centre and a coat button at y 330 far below it. Clothing details
   * often run down to y 780. Kabir's tea glass, placed at 178, 312, therefore lands to the right
   * of the face and at chest height, and it hides the coat behind it because it is joined on after
   * person.
   */
  figure: string;
  /** The scene's light on the figure, and the side from which it comes. */
  light: { color: string; from: 'left' | 'right' };
}

/**
 * Runs the drawing helpers again on each call and returns a new object, so a caller that needs the
 * table often should keep the result. Being a function also delays the drawing until the imported
 * modules have loaded. The keys are the characters' identifiers, and because the return type
 * accepts any string, renaming one breaks no lookup at compile time; an unknown key simply gives
 * undefined. The keys are not numeric, so listing the object follows the order in which the
 * entries are written.
 */
export function cast(): Record<string, Portrait> {
  // Repeated details come from times, whose index starts at 0: Kabir's three buttons fall at y
  // 290, 338 and 386, inside the placket that spans 240 to 430. Rook's fringe steps 17 across and
  // 4 down, from 158, 318 to 260, 342. Some colours are written twice and must change together,
  // such as the hair colour repeated in stubble or beard for Kabir, Rook and Ishaan. Hair paths
  // hold both halves of the head in one outline, so a change on one side needs the matching
  // change, with x negated, on the other.
  return {
    'meera-stargazer': {
      scene: 'observatory',
      light: { color: '#FFE3B0', from: 'left' },
      figure: person({
        skin: SKINS.wheat,
        hair: hair('long', 'black'),
        eyes: '#7A4E2C',
        expression: 'smile',
        lashes: true,
        jaw: 'slim',
        tilt: -5,
        turn: -0.7,
        outfit: garment(
          '#5A48A8',
          '#2C2468',
          constellation() + neckline(GOLD) + shawl('#E0709A', '#8C3C7C'),
        ),
        marks: circle(0, -62, 6, '#C8343F'),
        worn: earrings(hoop(GOLD)) + starPin(96, -108, 1) + starPin(124, -70, 0.6),
      }),
    },

    'the-last-lighthouse': {
      scene: 'lighthouse',
      light: { color: '#FFF0B8', from: 'right' },
      figure: person({
        skin: SKINS.fair,
        hair: {
          color: '#A5532F',
          light: '#EBA265',
          dark: '#6A2E26',
          back: 'M0,-120 C-126,-120 -152,-40 -146,60 C-142,120 -168,160 -146,226 C-120,260 -80,240 -64,210 L64,210 C84,244 124,258 148,224 C168,160 142,120 146,60 C152,-40 126,-120 0,-120 Z',
          front:
            'M-20,-110 C-80,-96 -110,-50 -112,20 C-116,70 -136,100 -148,130 C-166,60 -150,-40 -128,-90 C-80,-130 80,-130 128,-90 C150,-40 166,60 148,130 C134,100 116,70 112,20 C104,-40 60,-84 -20,-110 Z',
        },
        eyes: '#3E8C8A',
        expression: 'calm',
        lashes: true,
        tilt: 2,
        turn: 0.7,
        outfit: garment(
          '#F5C044',
          '#B9762A',
          line('M0,250 V780', '#A8621F', 7) +
            times(4, (index) => circle(-24, 330 + index * 90, 10, '#5B3A24')) +
            shape(
              'M-82,214 L-8,300 L-96,340 L-150,250 Z M82,214 L8,300 L96,340 L150,250 Z',
              '#FFD56B',
            ) +
            line('M-8,300 L-96,340 M8,300 L96,340', '#B9762A', 5),
        ),
        marks: freckles('#B5603F'),
        worn: souwester(),
      }),
    },

    'kabir-after-rain': {
      scene: 'rainyStreet',
      light: { color: '#FFCF8A', from: 'right' },
      figure:
        person({
          skin: SKINS.brown,
          hair: {
            color: '#2B1C24',
            light: '#8C6270',
            dark: '#140D13',
            front:
              'M-118,-6 C-140,-66 -136,-134 -88,-164 C-66,-198 -10,-202 18,-188 C66,-206 122,-168 128,-116 C144,-80 132,-36 118,-4 C114,-40 108,-62 98,-80 C84,-60 52,-66 30,-92 C16,-62 -24,-56 -48,-72 C-68,-66 -88,-78 -96,-96 C-106,-70 -112,-40 -118,-6 Z',
            strands: [
              'M-84,-152 C-66,-124 -54,-100 -46,-82',
              'M18,-182 C40,-140 62,-106 94,-90',
              'M-24,-186 C-10,-146 4,-118 22,-100',
              'M66,-180 C96,-150 112,-120 116,-70',
            ],
          },
          eyes: '#5A3520',
          brow: { color: '#1D1218', weight: 1.5, tilt: 3 },
          expression: 'warm',
          jaw: 'strong',
          tilt: 4,
          turn: 0.5,
          marks: stubble('#2B1C24'),
          outfit: garment(
            '#E8A33D',
            '#A85A26',
            rect(-16, 240, 32, 190, '#FFD893', 'opacity=".8"') +
              times(3, (index) => circle(0, 290 + index * 48, 7, '#8C4A22')) +
              shape(
                'M-300,330 C-180,250 -120,230 -84,216 C-70,330 -130,520 -160,780 H-300 Z',
                '#8C3548',
              ) +
              line('M-116,240 C-104,380 -160,560 -186,780', '#E0707A', 9, 'opacity=".7"') +
              line('M-170,262 C-166,400 -214,560 -236,780', '#5E2036', 8, 'opacity=".7"'),
          ),
          worn: roundGlasses('#3A2230'),
        }) + moved(teaGlass(), 178, 312, 1.05, -4),
    },

    'zoya-case-no-9': {
      scene: 'noirCity',
      light: { color: '#FF9AB8', from: 'left' },
      figure: person({
        skin: SKINS.wheat,
        hair: {
          color: '#221634',
          light: '#8C7CD8',
          dark: '#120B1F',
          back: 'M0,-176 C-118,-180 -158,-90 -152,0 C-150,70 -160,110 -150,150 C-120,176 -80,160 -60,140 L60,140 C80,160 120,176 150,150 C160,110 150,70 152,0 C158,-90 118,-180 0,-176 Z',
          front:
            'M-110,-56 C-70,-40 60,-40 112,-58 C114,0 110,60 120,146 C168,130 160,40 154,-10 C156,-110 100,-184 0,-180 C-100,-184 -156,-110 -154,-10 C-160,40 -168,130 -120,146 C-110,60 -114,0 -110,-56 Z',
          strands: [
            'M-60,-160 C-80,-120 -84,-80 -82,-52',
            'M0,-170 C-8,-120 -10,-80 -8,-48',
            'M56,-162 C76,-120 84,-80 84,-54',
            'M-126,-60 C-140,10 -138,80 -136,130',
            'M128,-60 C142,10 140,80 138,130',
          ],
        },
        eyes: '#4E7F6A',
        brow: { color: '#1A1026', weight: 1.1, tilt: 4 },
        expression: 'smirk',
        lids: 0.2,
        lashes: true,
        jaw: 'slim',
        tilt: -3,
        turn: -0.6,
        behind: shape(
          'M-166,300 C-190,190 -150,120 -96,130 L0,250 L96,130 C150,120 190,190 166,300 Z',
          '#1F6A72',
        ),
        outfit:
          garment(
            '#2E8C92',
            '#14444F',
            shape('M-70,206 L0,430 L70,206 Z', '#F7EBDD') +
              shape('M-14,262 L14,262 L26,420 L0,470 L-26,420 Z', '#B8334E') +
              line('M0,430 V780', '#0E343E', 7) +
              rect(-300, 600, 600, 46, '#1B5A63'),
          ) +
          shape(
            'M-62,190 L-150,236 L-176,330 L-96,350 L0,470 L-40,300 Z M62,190 L150,236 L176,330 L96,350 L0,470 L40,300 Z',
            linear(['#3FA6A6', '#1F6A72']),
          ),
        worn: fedora(),
      }),
    },

    'fennick-riddle-fox': {
      scene: 'forest',
      light: { color: '#FFF9B8', from: 'left' },
      figure: fox(),
    },

    'captain-rook': {
      scene: 'skyHarbour',
      light: { color: '#FFF0B8', from: 'left' },
      figure: person({
        skin: SKINS.deep,
        hair: {
          color: '#3A2226',
          light: '#A8685A',
          dark: '#1C1014',
          front:
            'M-118,20 C-140,-60 -128,-150 -60,-172 C-10,-190 70,-186 104,-150 C136,-110 134,-40 118,20 C112,-20 108,-56 96,-78 C40,-92 -40,-92 -96,-78 C-108,-56 -112,-20 -118,20 Z',
        },
        eyes: '#8A5A2C',
        brow: { color: '#1C1014', weight: 1.7, tilt: -3 },
        expression: 'grin',
        jaw: 'strong',
        tilt: -6,
        turn: -0.6,
        marks: beard('#3A2226', '#22141A'),
        outfit:
          garment(
            '#3B4C8C',
            '#1C2350',
            shape('M-70,206 L0,520 L70,206 Z', '#F7E6CC') +
              line('M0,520 V780', '#141A40', 7) +
              bothSides(
                times(4, (index) => circle(70, 430 + index * 76, 13, GOLD)) +
                  line('M34,420 H104 M34,496 H104', GOLD, 5, 'opacity=".7"'),
              ),
          ) +
          bothSides(
            shape(
              'M66,196 L150,240 L164,340 L96,352 L0,520 L44,320 Z',
              linear(['#D8473F', '#8C2436']),
            ) +
              shape('M150,262 C200,240 262,280 272,350 C236,330 190,316 150,322 Z', GOLD) +
              times(7, (index) =>
                line(`M${158 + index * 17},${318 + index * 4} v32`, '#C98A32', 6),
              ),
          ) +
          shape(
            'M-66,178 C-40,214 40,214 66,178 C100,196 104,250 60,276 C40,290 -40,290 -60,276 C-104,250 -100,196 -66,178 Z',
            linear(['#FFF2DE', '#DDA984']),
          ) +
          line(
            'M-70,214 C-30,246 30,246 72,212 M-58,246 C-20,268 24,268 58,246',
            '#C48A6A',
            5,
            'opacity=".6"',
          ),
        worn: goggles() + earrings(hoop(GOLD)),
      }),
    },

    'ember-and-the-dragon': {
      scene: 'dragonKeep',
      light: { color: '#FFC66B', from: 'right' },
      figure:
        person({
          skin: SKINS.fair,
          hair: {
            color: '#D9512C',
            light: '#FFB06A',
            dark: '#8C2A24',
            back: 'M0,-176 C-112,-180 -150,-92 -146,0 C-144,60 -150,100 -130,130 L130,130 C150,100 144,60 146,0 C150,-92 112,-180 0,-176 Z',
            front:
              'M0,-142 C-60,-128 -104,-80 -110,0 C-110,40 -118,70 -128,96 C-154,40 -158,-30 -144,-80 C-122,-156 -56,-186 0,-180 C56,-186 122,-156 144,-80 C158,-30 154,40 128,96 C118,70 110,40 110,0 C104,-80 60,-128 0,-142 Z',
            strands: [
              'M-8,-160 C-80,-140 -124,-80 -130,20',
              'M8,-160 C80,-140 124,-80 130,20',
              'M-20,-170 C-100,-150 -140,-80 -142,0',
            ],
          },
          eyes: '#4E9A5C',
          brow: { color: '#9C3A26', weight: 1.1 },
          expression: 'smile',
          lashes: true,
          tilt: 3,
          turn: 0.7,
          marks: freckles('#C2603C'),
          outfit:
            garment(
              '#8C5230',
              '#4A2420',
              shape('M-68,206 L0,360 L68,206 Z', '#F3DFC0') +
                line('M-34,290 L30,320 M34,290 L-30,320 M-20,340 L20,366', '#4A2420', 6) +
                line('M-250,330 L120,780', '#3A1A1A', 30, 'opacity=".8"') +
                circle(-92, 522, 22, GOLD),
            ) +
            braid(-128, 108, 1) +
            braid(128, 108, -1),
          worn:
            line('M-112,-84 C-50,-118 50,-118 112,-84', GOLD, 8) + circle(0, -110, 11, '#E5533C'),
        }) + moved(dragon(), -212, 166, 1.12),
    },

    'professor-hoot': {
      scene: 'library',
      light: { color: '#FFD79A', from: 'right' },
      figure: owl(),
    },

    'nani-tara': {
      scene: 'courtyard',
      light: { color: '#FFF6D0', from: 'right' },
      figure: person({
        skin: SKINS.brown,
        hair: {
          color: '#E4DEE2',
          light: '#FFFFFF',
          dark: '#A79CAE',
          back: 'M-60,-150 C-80,-220 80,-226 66,-152 C120,-120 140,-60 130,20 L-130,20 C-140,-60 -120,-120 -60,-150 Z',
          front:
            'M0,-146 C-62,-132 -104,-84 -110,-6 C-132,-30 -138,-80 -120,-118 C-92,-166 -40,-178 0,-172 C40,-178 92,-166 120,-118 C138,-80 132,-30 110,-6 C104,-84 62,-132 0,-146 Z',
          strands: ['M-6,-158 C-70,-146 -116,-90 -120,-40', 'M6,-158 C70,-146 116,-90 120,-40'],
        },
        eyes: '#5A3A28',
        brow: { color: '#B8ACB8', weight: 1.1, tilt: -4 },
        expression: 'warm',
        lids: 0.25,
        tilt: -4,
        turn: 0.4,
        marks: circle(0, -60, 9, '#C8343F') + wrinkles('#8A4F39') + circle(25, 56, 4.5, GOLD),
        outfit: garment(
          '#2F8C7A',
          '#16544E',
          neckline(GOLD) +
            shape(
              'M-300,290 C-200,240 -120,236 -70,214 C10,330 160,520 300,640 V780 H-300 Z',
              linear(['#F59A3C', '#C2502F']),
            ) +
            line('M-70,214 C10,330 160,520 300,640', GOLD, 16) +
            line('M-96,240 C-20,350 130,560 290,690', '#FFE3A0', 5, 'stroke-dasharray="2 18"') +
            line(
              'M-190,270 C-100,420 20,600 120,780 M-250,300 C-180,460 -90,640 -20,780',
              '#A8402A',
              8,
              'opacity=".45"',
            ),
        ),
        worn: roundGlasses('#B5823C') + earrings(jhumka()),
      }),
    },

    'noor-map-of-dunes': {
      scene: 'dunes',
      light: { color: '#FFE0A0', from: 'left' },
      figure: person({
        skin: SKINS.wheat,
        hair: {
          color: '#1F8C93',
          light: '#8CE0D2',
          dark: '#115560',
          back: 'M0,-186 C-130,-190 -172,-96 -164,20 C-158,130 -216,190 -226,300 C-180,360 180,360 226,300 C216,190 158,130 164,20 C172,-96 130,-190 0,-186 Z',
          front:
            'M0,-112 C-66,-112 -100,-70 -104,0 C-106,70 -84,126 -30,156 C-70,190 -130,180 -156,120 C-184,20 -172,-100 -120,-150 C-60,-200 60,-200 120,-150 C172,-100 184,20 156,120 C130,180 70,190 30,156 C84,126 106,70 104,0 C100,-70 66,-112 0,-112 Z',
          strands: [
            'M-30,-176 C-110,-130 -150,-20 -124,110',
            'M30,-176 C110,-130 150,-20 124,110',
            'M0,-180 C-70,-150 -130,-60 -138,40',
          ],
        },
        eyes: '#B5782E',
        brow: { color: '#3A2028', weight: 1.2 },
        expression: 'calm',
        lashes: true,
        jaw: 'slim',
        tilt: 3,
        turn: -0.6,
        outfit:
          garment(
            '#7A2F62',
            '#3E1640',
            line('M-240,420 C-100,520 100,520 240,420', GOLD, 8, 'opacity=".8"'),
          ) +
          shape(
            'M-196,262 C-160,170 -120,120 -76,96 L76,96 C120,120 160,170 196,262 C150,360 60,330 -10,386 C-60,330 -160,350 -196,262 Z',
            linear(['#2FA6A6', '#156270']),
          ) +
          line(
            'M-150,250 C-80,300 40,300 140,236 M-110,300 C-50,330 40,330 100,296',
            '#0E4652',
            8,
            'opacity=".5"',
          ),
        worn: coins(),
      }),
    },

    'chef-ishaan': {
      scene: 'kitchen',
      light: { color: '#FFC070', from: 'right' },
      figure: person({
        skin: SKINS.wheat,
        hair: {
          color: '#2E1D1C',
          light: '#A87450',
          dark: '#170E10',
          front:
            'M-112,-20 C-124,-60 -122,-96 -104,-120 C-110,-176 -40,-206 20,-198 C90,-206 138,-160 122,-104 C126,-74 120,-44 112,-18 C108,-44 104,-66 98,-84 C60,-78 20,-92 -8,-116 C-30,-92 -70,-80 -98,-84 C-104,-64 -108,-42 -112,-20 Z',
          strands: [
            'M-90,-128 C-50,-170 10,-186 60,-176',
            'M-70,-110 C-30,-146 30,-164 90,-150',
            'M-10,-124 C30,-130 80,-126 112,-110',
          ],
        },
        eyes: '#6B4226',
        brow: { color: '#211412', weight: 1.5, tilt: 5 },
        expression: 'smirk',
        jaw: 'strong',
        tilt: 4,
        turn: 0.6,
        marks: stubble('#2E1D1C') + line('M60,-56 L74,-30', '#F2C193', 6),
        outfit:
          garment(
            '#FFF7EA',
            '#D9B49A',
            bothSides(times(4, (index) => circle(52, 350 + index * 84, 11, '#C8343F'))) +
              line('M-70,240 C-20,330 -8,420 -8,780', '#C9A48C', 6),
          ) +
          shape(
            'M-64,184 C-40,226 40,226 64,184 C90,196 104,220 98,240 C50,290 -50,290 -98,240 C-104,220 -90,196 -64,184 Z',
            linear(['#E0483C', '#A3263A']),
          ) +
          shape('M-20,268 L-46,350 L-6,330 L14,364 L26,268 Z', '#C8343F'),
        worn: bandana(),
      }),
    },

    'pip-garden-robot': {
      scene: 'greenhouse',
      light: { color: '#FFFBE0', from: 'right' },
      figure: robot(),
    },

    'lord-vesper': {
      scene: 'gothicHall',
      light: { color: '#FFB59A', from: 'right' },
      figure: person({
        skin: SKINS.pale,
        hair: {
          color: '#1C1226',
          light: '#7A5CA8',
          dark: '#0C0714',
          front:
            'M0,-84 C-26,-118 -70,-118 -92,-80 C-108,-50 -108,0 -112,40 C-140,0 -146,-70 -126,-118 C-96,-178 -40,-186 0,-178 C40,-186 96,-178 126,-118 C146,-70 140,0 112,40 C108,0 108,-50 92,-80 C70,-118 26,-118 0,-84 Z',
          strands: [
            'M-6,-100 C-30,-140 -80,-150 -112,-110',
            'M6,-100 C30,-140 80,-150 112,-110',
            'M0,-110 C-20,-150 -60,-172 -96,-150',
            'M0,-110 C20,-150 60,-172 96,-150',
          ],
        },
        eyes: '#C23A4A',
        brow: { color: '#140C1C', weight: 1.2, tilt: 8 },
        expression: 'smirk',
        lids: 0.25,
        jaw: 'slim',
        tilt: -4,
        turn: 0.5,
        marks: shape('M18,101 l10,-2 l-4,15 Z', '#FFFFFF'),
        behind: bothSides(
          shape(
            'M40,250 C90,190 118,80 176,20 C236,110 250,230 214,330 Z',
            linear(['#C22E4A', '#5E1030']),
          ) + line('M176,20 C236,110 250,230 214,330', '#1A0A1E', 12),
        ),
        outfit:
          garment(
            '#34193F',
            '#170A22',
            line(
              'M-60,420 C-40,500 -40,600 -46,780 M60,420 C40,500 40,600 46,780',
              GOLD,
              5,
              'opacity=".7"',
            ) + times(4, (index) => circle(0, 470 + index * 70, 9, GOLD)),
          ) +
          shape(
            'M-76,200 C-30,240 30,240 76,200 C90,250 66,290 40,304 C62,340 50,392 0,426 C-50,392 -62,340 -40,304 C-66,290 -90,250 -76,200 Z',
            linear(['#FFF8F2', '#CDB6CC']),
          ) +
          line(
            'M-40,304 C-14,290 14,290 40,304 M-34,350 C-10,338 10,338 34,350 M-14,262 C-18,300 -16,360 0,410',
            '#A88CAE',
            5,
            'opacity=".7"',
          ) +
          circle(0, 268, 20, GOLD) +
          circle(0, 268, 13, '#C22E4A') +
          circle(-4, 263, 4, '#FFFFFF', 'opacity=".8"'),
      }),
    },

    'tenzin-above-the-clouds': {
      scene: 'himalaya',
      light: { color: '#FFF3D6', from: 'right' },
      figure: person({
        skin: SKINS.wheat,
        hair: {
          color: '#241A24',
          light: '#7A6272',
          dark: '#120C14',
          front:
            'M-112,10 C-122,-40 -118,-80 -100,-100 C-40,-70 40,-70 100,-100 C118,-80 122,-40 112,10 C106,-20 102,-46 92,-64 C40,-46 -50,-46 -92,-64 C-102,-46 -106,-20 -112,10 Z',
        },
        eyes: '#4A2E22',
        brow: { color: '#1D141C', weight: 1.4, tilt: -2 },
        expression: 'smile',
        lids: 0.3,
        tilt: 3,
        turn: 0.5,
        marks: blurred(bothSides(ellipse(66, 60, 28, 18, '#D8503F', 'opacity=".45"')), 7),
        behind: furHood(),
        outfit:
          garment(
            '#D8503F',
            '#8A2838',
            line('M0,280 V780', '#5E1828', 9) +
              shape(
                'M-300,470 C-120,440 120,440 300,470 V530 C120,500 -120,500 -300,530 Z',
                '#F2B23F',
              ) +
              line(
                'M-200,290 C-180,460 -190,620 -196,780 M200,290 C180,460 190,620 196,780',
                '#2C3F70',
                34,
              ),
          ) + furCollar(),
        worn: woolHat(),
      }),
    },
  };
}
