import type { Bot } from '../../bots/bot';
import { ALIBI } from './challengers/alibi';
import { DOLLY } from './challengers/dolly';
import { FAROOQ } from './challengers/farooq';
import { FENNICK } from './challengers/fennick';
import { GLITCH } from './challengers/glitch';
import { HOOT } from './challengers/hoot';
import { IRINA } from './challengers/irina';
import { ISHAAN } from './challengers/ishaan';
import { MISS_FERNANDES } from './challengers/missFernandes';
import { SIR_ODO } from './challengers/sirOdo';
import { SPHINXS_CAT } from './challengers/sphinxsCat';
import { ZANDINI } from './challengers/zandini';
import { AMARA } from './companions/amara';
import { ARJUN } from './companions/arjun';
import { BAO } from './companions/bao';
import { BARNABY } from './companions/barnaby';
import { GUL } from './companions/gul';
import { HARU } from './companions/haru';
import { KABIR } from './companions/kabir';
import { KAI } from './companions/kai';
import { MABEL } from './companions/mabel';
import { MEERA } from './companions/meera';
import { NANI_TARA } from './companions/naniTara';
import { PIP } from './companions/pip';
import { RIYA } from './companions/riya';
import { ROOK } from './companions/rook';
import { SIMRAN } from './companions/simran';
import { VESPER } from './companions/vesper';
import { WREN } from './companions/wren';
import { ZIB } from './companions/zib';
import type { Drawn, Script } from './format/script';
import { SHARED_COMPANION } from './shared/companion';
import { ABOVE_THE_CLOUDS } from './stories/aboveTheClouds';
import { AURORA } from './stories/aurora';
import { BORROWED_CROWN } from './stories/borrowedCrown';
import { DROWNED_BELL } from './stories/drownedBell';
import { EMBER } from './stories/ember';
import { HERO } from './stories/heroByAccident';
import { LANTERNS } from './stories/lanterns';
import { LIGHTHOUSE } from './stories/lighthouse';
import { MIDNIGHT_MAIL } from './stories/midnightMail';
import { MONSOON } from './stories/monsoon';
import { MOON_RABBIT } from './stories/moonRabbit';
import { NOOR } from './stories/noor';
import { READING_BOOK } from './stories/readingBook';
import { RED_DUST } from './stories/redDust';
import { SATURN } from './stories/saturn';
import { TEMPLE } from './stories/temple';
import { THIRTEENTH_HOUR } from './stories/thirteenthHour';
import { ZOYA } from './stories/zoya';
import type { Written } from './studio/authorsWords';
import { drawFor } from './studio/drawn';
import { studioStory } from './studio/studioStory';

/** By the slug of the sample bot. */
export const OWN_SCRIPTS: ReadonlyMap<string, Script> = new Map(
  Object.entries<Script>({
    'meera-stargazer': MEERA,
    'kabir-after-rain': KABIR,
    'captain-rook': ROOK,
    'the-last-lighthouse': LIGHTHOUSE,
    'fennick-riddle-fox': FENNICK,
    'nani-tara': NANI_TARA,
    'lord-vesper': VESPER,
    'pip-garden-robot': PIP,
    'zoya-case-no-9': ZOYA,
    'ember-and-the-dragon': EMBER,
    'noor-map-of-dunes': NOOR,
    'tenzin-above-the-clouds': ABOVE_THE_CLOUDS,
    'signal-from-saturn': SATURN,
    'the-midnight-mail': MIDNIGHT_MAIL,
    'the-borrowed-crown': BORROWED_CROWN,
    'the-drowned-bell': DROWNED_BELL,
    'daughter-of-the-aurora': AURORA,
    'the-temple-that-moves': TEMPLE,
    'the-thirteenth-hour': THIRTEENTH_HOUR,
    'red-dust-radio': RED_DUST,
    'the-book-that-reads-you': READING_BOOK,
    'hero-by-accident': HERO,
    'a-thousand-lanterns': LANTERNS,
    'queen-of-the-monsoon-sea': MONSOON,
    'the-moon-rabbit': MOON_RABBIT,
    'professor-hoot': HOOT,
    'chef-ishaan': ISHAAN,
    'arjun-last-over': ARJUN,
    'haru-under-the-blossoms': HARU,
    'mabel-the-ghost': MABEL,
    'riya-unplugged': RIYA,
    'amaras-bakery': AMARA,
    'bao-takes-it-slow': BAO,
    'barnaby-bear': BARNABY,
    'gul-paints-the-day': GUL,
    'kai-of-the-tides': KAI,
    'coach-simran': SIMRAN,
    'wren-almost-a-witch': WREN,
    'zib-exchange-student': ZIB,
    'grandmaster-irina': IRINA,
    'the-sphinxs-cat': SPHINXS_CAT,
    'outsmart-glitch': GLITCH,
    'haggle-with-farooq': FAROOQ,
    'the-great-zandini': ZANDINI,
    'miss-fernandes-pop-quiz': MISS_FERNANDES,
    'get-past-sir-odo': SIR_ODO,
    'the-alibi': ALIBI,
    'antakshari-with-dolly': DOLLY,
  }).map(([slug, script]) => [slug, { ...script, talk: slug }]),
);

/** Without the author's notes, a story of the studio has the same page and length, but may go another way. */
export function scriptOf(bot: Pick<Bot, 'slug' | 'type'> & Written, drawn?: Drawn): Script {
  const own = OWN_SCRIPTS.get(bot.slug);
  if (own) return own;
  // Every challenge has its own.
  return bot.type === 'story' ? studioStory(drawn ?? drawFor(bot)) : SHARED_COMPANION;
}
