/*
 * Builds a table of finished portraits keyed by slug, each pairing a scene and a light colour with
 * a figure drawn as one string of SVG markup. An entry picks skin, hair, expression and clothing,
 * and `woman` or `man` fills in the remaining defaults before `person` draws the figure; animals
 * and the ghost go to their own builders instead. `portrait` then wraps the markup with its scene
 * and light. Pieces are joined with `+`, and SVG paints in document order, so the right-hand piece
 * of a sum covers the left-hand one. The figures are drawn on each call of `ensemble`, not when
 * the module loads.
 */
import { bothSides, circle, ellipse, line, moved, rect } from '../svg';
import { animal, ghost, longEar, pointedEar, roundEar, whiskers } from './animals';
import type { Portrait } from './cast';
import {
  antennae,
  beads,
  beret,
  bowTie,
  brimmedHat,
  cap,
  crown,
  flower,
  headphones,
  heroMask,
  hoodie,
  jacket,
  knightHelmet,
  moustache,
  necktie,
  sash,
  scarf,
  spaceHelmet,
  squareGlasses,
  striped,
  topHat,
  toque,
  tricorn,
  turban,
  uniformCap,
  witchHat,
} from './costumes';
import { hair } from './hair';
import { garment, type Person, person, SKINS } from './person';
import {
  beard,
  earrings,
  freckles,
  furCollar,
  GOLD,
  goggles,
  hoop,
  jhumka,
  neckline,
  roundGlasses,
  shawl,
  starPin,
  stubble,
  wrinkles,
} from './wardrobe';

/**
 * What an entry has to supply and what it may leave out. The four picked fields stay required
 * because neither preset has a value for them, while the `Partial` half makes the rest of `Person`
 * optional. That matters for `eyes`, which `Person` demands but both presets provide:
 * `grandmaster-irina` sets '#4A84B8', while `riya-unplugged` omits it and gets the preset
 * '#7A4E2C'. In an intersection a field is required if either side requires it, so naming it in
 * the `Pick` is enough. A new required field in `Person` needs either a value in both presets or a
 * place in this list.
 */
type Look = Pick<Person, 'skin' | 'hair' | 'expression' | 'outfit'> & Partial<Person>;

/**
 * Spreads `look` last so that a field named by an entry beats the preset. `tilt: 0` in
 * `signal-from-saturn` therefore holds the head upright, whereas leaving `tilt` out gives -4. An
 * explicit `undefined` would also overwrite a preset, so drop a field instead of setting it to
 * undefined. The turn of -0.5 moves the features by -0.5 * 9 = -4.5 units and the pupils by a
 * further 1.68 in the same direction. No `brow` is given here, so the brows take the hair's `dark`
 * tone at weight 1 unless an entry such as `the-alibi` brings its own.
 */
const woman = (look: Look) =>
  person({ eyes: '#7A4E2C', lashes: true, jaw: 'slim', tilt: -4, turn: -0.5, ...look });

/**
 * Tilts and turns the opposite way from `woman`. The brow is built from `look.hair.dark`, so it
 * follows the entry's hair colour, and weight 1.5 stretches its height by half. The spread is
 * shallow, so an entry with its own `brow` replaces the whole object. `kai-of-the-tides` has blond
 * hair and gives '#5A3420', darker than the '#B07432' it would otherwise take; it has to state its
 * weight of 1.4 too, because a missing weight falls back to 1 in `features`, not to 1.5. Lashes
 * stay off, which gives the thinner lid line.
 */
const man = (look: Look) =>
  person({
    eyes: '#5A3520',
    jaw: 'strong',
    tilt: 4,
    turn: 0.5,
    brow: { color: look.hair.dark, weight: 1.5 },
    ...look,
  });

/**
 * Packs one entry into the `Portrait` shape; `figure` arrives as finished markup. The light comes
 * from the left for every portrait made here and only its colour varies. `person` bakes a matching
 * direction into its drawing, with the face shading and the nose shadow on the right, so changing
 * 'left' here would not move those shadows. `hue` is optional and comes last:
 * `wren-almost-a-witch` passes 120 and `the-alibi` passes -75. When it is left out, the result
 * still has the key, holding undefined, so test its value and not its presence.
 */
const portrait = (
  scene: Portrait['scene'],
  color: string,
  figure: string,
  hue?: number,
): Portrait => ({ scene, figure, hue, light: { color, from: 'left' } });

/**
 * Kept outside `SKINS`, so it is no choice in the shared palette, yet it has the five tones that
 * `Skin` asks for, and the compiler checks them where `man` receives it. `zib-exchange-student`
 * reads it twice, whole as `skin` and `base` alone for the antennae, so both stay the same green
 * when the colour is edited. The tones play the same parts as in other skins: the face runs from
 * `light` into `base`, `shade` darkens its right side at 28% opacity, and `blush` is blurred over
 * the cheeks. The freckles have their own green in the entry and must be adjusted separately.
 */
const GREEN_SKIN = {
  base: '#8CDC84',
  light: '#C0F5A8',
  shade: '#449C6C',
  blush: '#F0A0A0',
  lips: '#3A7C5C',
};

/** The characters that are put together from shared cuts, costumes and scenes. */
export const ensemble = (): Record<string, Portrait> => ({
  'signal-from-saturn': portrait(
    'orbit',
    '#FFE3B0',
    woman({
      skin: SKINS.deep,
      hair: hair('curly', 'black'),
      expression: 'calm',
      tilt: 0,
      outfit: garment(
        '#F5F5FA',
        '#9CAAC8',
        bothSides(rect(130, 250, 36, 200, '#F07A2C')) +
          rect(-50, 290, 100, 60, '#2C3C6C', 'rx="12"') +
          circle(-20, 320, 10, '#6AF0C0'),
      ),
      worn: spaceHelmet(),
    }),
  ),
  'riya-unplugged': portrait(
    'concert',
    '#8CF0FF',
    woman({
      skin: SKINS.wheat,
      hair: hair('sideBob', 'pink'),
      expression: 'grin',
      tilt: 6,
      outfit: jacket('#34304C', '#16142A', '#FFE45A'),
      marks: starPin(74, 50, 0.6),
      worn: headphones('#4AE0FF', '#1C2450'),
    }),
  ),
  'grandmaster-irina': portrait(
    'chess',
    '#E8FFFF',
    woman({
      skin: SKINS.pale,
      hair: hair('bob', 'blond'),
      eyes: '#4A84B8',
      expression: 'smirk',
      lids: 0.3,
      outfit: garment('#A8243C', '#5A1028') + beads('#FFF8F0'),
    }),
  ),
  'the-midnight-mail': portrait(
    'nightTrain',
    '#FFE0A0',
    man({
      skin: SKINS.brown,
      hair: hair('short', 'silver'),
      expression: 'calm',
      lids: 0.2,
      marks: wrinkles('#8A4F39') + moustache('#F0ECF2'),
      outfit: jacket('#2C3C7C', '#161E48', '#FFF8EC', necktie('#C8343F')),
      worn: uniformCap('#2C3C7C', '#C8343F'),
    }),
  ),
  'haru-under-the-blossoms': portrait(
    'blossom',
    '#FFFFFF',
    man({
      skin: SKINS.fair,
      hair: hair('spiky', 'black'),
      jaw: 'slim',
      expression: 'smile',
      outfit: garment('#F0E4D0', '#B8A488') + scarf('#4A7CC8', '#2A4C90'),
    }),
  ),
  'the-sphinxs-cat': portrait(
    'pyramids',
    '#FFE9A8',
    animal({
      fur: ['#4A4068', '#221C38'],
      ear: pointedEar('#342C50', '#E0909C'),
      muzzle: '#6A5E8C',
      nose: '#F0A0AC',
      eyes: '#F5D03C',
      tilt: -5,
      outfit:
        garment('#342C50', '#1A142C') +
        beads(GOLD, 10) +
        moved(beads('#2CC8C0', 14), 0, -34, 1.25) +
        moved(beads(GOLD, 16), 0, -68, 1.5),
      worn: whiskers('#E8E0F5') + moved(hoop(GOLD), 152, -130),
    }),
  ),
  'the-borrowed-crown': portrait(
    'palace',
    '#FFE3B0',
    woman({
      skin: SKINS.brown,
      hair: hair('straight', 'black'),
      expression: 'calm',
      tilt: 3,
      marks: circle(0, -60, 6, '#1F8C6A'),
      outfit: garment('#14846C', '#0A4844', neckline(GOLD)) + beads(GOLD, 40),
      worn: crown(GOLD, '#1FA884') + earrings(jhumka()),
    }),
  ),
  'arjun-last-over': portrait(
    'stadium',
    '#FFFFFF',
    man({
      skin: SKINS.brown,
      hair: hair('short', 'black'),
      expression: 'grin',
      marks: stubble('#150D1C') + bothSides(line('M44,48 L80,44', '#FFFFFF', 9)),
      outfit: garment(
        '#2C84E8',
        '#1444A0',
        neckline('#FF9A2C') + bothSides(line('M120,240 L250,320', '#FF9A2C', 16)),
      ),
      worn: cap('#2C84E8', '#1444A0'),
    }),
  ),
  'the-drowned-bell': portrait(
    'reef',
    '#D8FFFF',
    woman({
      skin: SKINS.wheat,
      hair: hair('waves', 'violet'),
      eyes: '#1FA8A8',
      expression: 'smile',
      tilt: 6,
      outfit: striped('#2CC8B0', '#14708C', '#8CF0DC') + beads('#FFF3F0'),
      worn: flower(104, -108, 1.4, '#FF8A7A', '#FFF3F0'),
    }),
  ),
  'outsmart-glitch': portrait(
    'neon',
    '#6AF0FF',
    man({
      skin: SKINS.wheat,
      hair: hair('spiky', 'teal'),
      jaw: 'slim',
      expression: 'smirk',
      tilt: -5,
      outfit: hoodie('#3A3060', '#1A1438'),
      worn: squareGlasses('#3CE8FF', '#FF3C9C55'),
    }),
  ),
  'mabel-the-ghost': portrait(
    'manor',
    '#D8FFF0',
    moved(
      ghost(
        moved(
          brimmedHat('#9C6AD0', '#5E3C98', '#FFC0DA') + flower(84, -112, 1, '#FFF3F8'),
          10,
          -44,
          0.9,
          8,
        ) + moved(beads('#E878A8'), 0, -80),
      ),
      0,
      0,
      1,
      -4,
    ),
  ),
  'daughter-of-the-aurora': portrait(
    'aurora',
    '#A8FFDC',
    woman({
      skin: SKINS.pale,
      hair: hair('long', 'silver'),
      eyes: '#3A9CD8',
      expression: 'calm',
      outfit: garment('#3A6CC0', '#1C3474') + furCollar(),
      worn: crown('#9CDCF5', '#4A7CE0'),
    }),
  ),
  'haggle-with-farooq': portrait(
    'bazaar',
    '#FFD890',
    man({
      skin: SKINS.wheat,
      hair: hair('short', 'brown'),
      expression: 'grin',
      tilt: -4,
      marks: beard('#4A3430', '#2A1C1E'),
      outfit: jacket('#1F7C7C', '#12484E', '#FFF0D8'),
      worn: turban('#FFF0D0', '#D0A070') + circle(0, -124, 15, '#D82C54'),
    }),
  ),
  'bao-takes-it-slow': portrait(
    'bamboo',
    '#FFFFE0',
    animal({
      fur: ['#FFFFFF', '#DCDCE4'],
      ear: roundEar('#2A2434', '#463E54'),
      muzzle: '#FFFFFF',
      eyes: '#B88A5A',
      marks: bothSides(moved(ellipse(0, 0, 44, 56, '#2A2434'), 72, 2, 1, -28)),
      tilt: 7,
      outfit: jacket('#E0503C', '#9C2C2C', '#F5F0F0'),
    }),
  ),
  'the-temple-that-moves': portrait(
    'jungle',
    '#FFF3B0',
    woman({
      skin: SKINS.wheat,
      hair: hair('sideBob', 'brown'),
      eyes: '#4E8A4C',
      jaw: 'round',
      expression: 'warm',
      marks: freckles('#A05A3A'),
      outfit: jacket('#D0B078', '#947444', '#FFF8EC') + scarf('#E85A3C', '#A8342C'),
      worn: brimmedHat('#E0C48C', '#A88450', '#5A3A24'),
    }),
  ),
  'wren-almost-a-witch': portrait(
    'forest',
    '#F0D0FF',
    woman({
      skin: SKINS.fair,
      hair: hair('waves', 'ginger'),
      eyes: '#4E9A5C',
      jaw: 'round',
      expression: 'grin',
      marks: freckles('#C2603C'),
      outfit: garment('#2A7C6C', '#164044', neckline(GOLD)),
      worn: witchHat('#3A4C8C', '#1C2050') + starPin(-10, -220, 1.2),
    }),
    120,
  ),
  'the-great-zandini': portrait(
    'circus',
    '#FFF0C0',
    man({
      skin: SKINS.fair,
      hair: hair('short', 'black'),
      eyes: '#3E8C6A',
      jaw: 'slim',
      expression: 'smirk',
      marks: moustache('#1C1226'),
      outfit: jacket('#5A34A0', '#2C1860', '#FFFFFF', bowTie(GOLD)),
      worn: topHat('#241A3C', GOLD),
    }),
  ),
  'the-thirteenth-hour': portrait(
    'clockTower',
    '#FFE9B8',
    woman({
      skin: SKINS.deep,
      hair: hair('twoBuns', 'black'),
      jaw: 'round',
      expression: 'smile',
      tilt: 5,
      outfit: garment(
        '#2C8C94',
        '#16505C',
        bothSides(rect(96, 220, 40, 300, '#6E3A22') + circle(116, 330, 12, GOLD)),
      ),
      worn: goggles(),
    }),
  ),
  'kai-of-the-tides': portrait(
    'beach',
    '#FFFFFF',
    man({
      skin: SKINS.brown,
      hair: hair('curly', 'blond'),
      brow: { color: '#5A3420', weight: 1.4 },
      expression: 'warm',
      tilt: -6,
      outfit:
        garment(
          '#F5644A',
          '#C0383C',
          bothSides(flower(150, 310, 1.3, '#FFF3E0') + flower(60, 380, 1, '#FFF3E0')),
        ) + beads('#FFF8EC', -14),
    }),
  ),
  'miss-fernandes-pop-quiz': portrait(
    'classroom',
    '#FFF8D8',
    woman({
      skin: SKINS.brown,
      hair: hair('bun', 'brown'),
      expression: 'smirk',
      outfit: jacket('#F0B83C', '#C08424', '#FFFFFF', bowTie('#2C5CA8')),
      worn: squareGlasses('#C8243C') + line('M-84,-226 L86,-176', GOLD, 9),
    }),
  ),
  'red-dust-radio': portrait(
    'mars',
    '#FFD8A8',
    man({
      skin: SKINS.fair,
      hair: hair('swept', 'ginger'),
      eyes: '#4A7CA8',
      expression: 'warm',
      marks: beard('#C0542C', '#8C3424'),
      outfit: hoodie('#4A7084', '#28404E'),
      worn: headphones('#F0E8DC', '#34303C'),
    }),
  ),
  'amaras-bakery': portrait(
    'bakery',
    '#FFFFFF',
    woman({
      skin: SKINS.deep,
      hair: hair('afro', 'black'),
      jaw: 'round',
      expression: 'warm',
      outfit: striped('#FFD45A', '#E0A030', '#FFF3D0'),
      worn: moved(toque(), 14, -44, 0.85, 8) + earrings(hoop(GOLD)),
    }),
  ),
  'get-past-sir-odo': portrait(
    'dragonKeep',
    '#D8ECFF',
    man({
      skin: SKINS.fair,
      hair: hair('short', 'brown'),
      eyes: '#4A7CB8',
      expression: 'calm',
      lids: 0.35,
      marks: moustache('#A85A2C'),
      outfit: garment(
        '#C8D0E0',
        '#6A7894',
        rect(-96, 220, 192, 300, '#C8343F') + starPin(0, 330, 2.2),
      ),
      worn: knightHelmet('#E8444A'),
    }),
    210,
  ),
  'the-book-that-reads-you': portrait(
    'library',
    '#D8FFE8',
    man({
      skin: SKINS.deep,
      hair: hair('curly', 'black'),
      jaw: 'round',
      expression: 'smile',
      outfit: jacket('#C8783C', '#8C4824', '#F5ECD8', necktie('#1F6A5A')),
      worn: roundGlasses(GOLD),
    }),
    -80,
  ),
  'gul-paints-the-day': portrait(
    'sunflowers',
    '#FFFBE0',
    woman({
      skin: SKINS.wheat,
      hair: hair('fringed', 'brown'),
      expression: 'smile',
      tilt: 5,
      marks: line('M54,58 l26,-8', '#3A8CE0', 9),
      outfit: striped('#FFFFFF', '#C8D0E0', '#2C4C94'),
      worn: beret('#D8343F'),
    }),
  ),
  'hero-by-accident': portrait(
    'comic',
    '#FFFFFF',
    man({
      skin: SKINS.wheat,
      hair: hair('swept', 'black'),
      expression: 'grin',
      tilt: -5,
      marks: heroMask('#1F5CD0'),
      outfit: garment('#2C6CE0', '#183C94', shawl('#E8343C', '#A01C30') + starPin(0, 330, 2.6)),
    }),
  ),
  'the-alibi': portrait(
    'noirCity',
    '#C0F0FF',
    woman({
      skin: SKINS.brown,
      hair: hair('sideBob', 'black'),
      jaw: 'round',
      brow: { color: '#150D1C', weight: 1.3, tilt: -8 },
      expression: 'calm',
      lids: 0.35,
      tilt: 0,
      outfit:
        jacket('#C8A468', '#8C6C3C', '#E8D4A4', necktie('#2A2C50')) +
        bothSides(starPin(190, 290, 0.9)),
      worn: uniformCap('#B89458', '#2A2C50'),
    }),
    -75,
  ),
  'barnaby-bear': portrait(
    'autumn',
    '#FFF3C4',
    animal({
      fur: ['#A86C40', '#70422A'],
      ear: roundEar('#84502E', '#D8A070'),
      muzzle: '#F0D0A4',
      tilt: -5,
      outfit: striped('#2C7C64', '#184C44', '#F5E8C8') + scarf('#F5E8C8', '#C8AC7C'),
      worn: moved(roundGlasses(GOLD), 0, -17, 1.32),
    }),
  ),
  'a-thousand-lanterns': portrait(
    'lanterns',
    '#FFC880',
    woman({
      skin: SKINS.fair,
      hair: hair('twoBuns', 'black'),
      eyes: '#4A2E22',
      expression: 'smile',
      lids: 0.15,
      outfit: garment(
        '#D8343C',
        '#8C1830',
        neckline(GOLD) + line('M0,262 Q60,330 150,330', GOLD, 8),
      ),
      worn: bothSides(flower(112, -108, 0.9, '#FF8A8A')),
    }),
  ),
  'antakshari-with-dolly': portrait(
    'wedding',
    '#FFF0B8',
    woman({
      skin: SKINS.wheat,
      hair: hair('waves', 'brown'),
      jaw: 'round',
      expression: 'grin',
      tilt: 7,
      marks: circle(0, -60, 8, '#C8243C'),
      outfit: garment('#7A34B0', '#481C78', sash('#1FB0B8')) + beads(GOLD),
      worn: earrings(jhumka()) + moved(squareGlasses(GOLD, '#3A1C48'), 0, -146, 0.95),
    }),
  ),
  'zib-exchange-student': portrait(
    'nebula',
    '#FFC0F0',
    man({
      skin: GREEN_SKIN,
      hair: hair('curly', 'violet'),
      eyes: '#B04CE0',
      jaw: 'slim',
      expression: 'grin',
      tilt: -8,
      marks: freckles('#2C7C54'),
      outfit: hoodie('#FFC83C', '#D88A24'),
      worn: antennae(GREEN_SKIN.base, '#FFF07A'),
    }),
  ),
  'queen-of-the-monsoon-sea': portrait(
    'monsoonSea',
    '#F0FFC8',
    woman({
      skin: SKINS.brown,
      hair: hair('waves', 'black'),
      eyes: '#B5782E',
      expression: 'smirk',
      tilt: 5,
      outfit: jacket('#B02838', '#681428', '#FFF3E0') + beads(GOLD),
      worn: tricorn('#4A1828') + earrings(hoop(GOLD)),
    }),
  ),
  'coach-simran': portrait(
    'sunrisePark',
    '#FFFBE0',
    woman({
      skin: SKINS.wheat,
      hair: hair('ponytail', 'black'),
      expression: 'warm',
      outfit: hoodie('#14B0A0', '#0C6C74'),
      worn: line('M-108,-78 C-60,-122 60,-122 108,-78', '#FFE45A', 24),
    }),
  ),
  'the-moon-rabbit': portrait(
    'moonField',
    '#FFFFFF',
    animal({
      fur: ['#FFFFFF', '#D0CCEC'],
      ear: longEar('#F0ECFA', '#F5B0C4'),
      muzzle: '#FFFFFF',
      nose: '#F08AA4',
      eyes: '#6A5CC0',
      tilt: 6,
      outfit: jacket('#3A3C98', '#202060', '#FFFFFF') + bothSides(starPin(180, 330, 1)),
      worn: whiskers('#9C94C8'),
    }),
  ),
});
