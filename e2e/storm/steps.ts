/** The characters that a storm talks to: each answers in plain bubbles. */
export const CHATS = {
  meera: 'meera-stargazer',
  tara: 'nani-tara',
  pip: 'pip-garden-robot',
} as const;

/**
 * Faults are drawn evenly, one for each round. Three of them last, and the rest need no "calm"
 * afterwards.
 */
const FAULTS = [
  'cut',
  'fade 130',
  'fade 210',
  'fade 290',
  'down',
  'offline',
  'slow',
  'restart',
  'expire',
  'next torn',
  'next swallowed 130',
  'next swallowed 210',
  'next swallowed 290',
  'next unanswered 0',
  'next unanswered 210',
  'next restarts before',
  'next restarts after',
  'history fails',
  'history breaks',
  'history waits',
];
/** These last until "calm". */
const LASTING = ['down', 'offline', 'slow'];
/** Refused once, not answered, answered with nothing or in three frames, or written before. */
const WORDS = ['/401', '/401', '/fail', '/silent', '/frames', 'same', 'same'];
/**
 * Repeats are weights: 0 and 2600 come up twice as often as 50, 400, 1500 or 6000.
 */
const PAUSES = [0, 0, 50, 400, 1500, 2600, 2600, 6000];
/** Loading the page costs as much as many of them. */
const ROUNDS = 40;

/** One piece of a storm, in words. The same numbers always give the same steps. */
export function stepsOf(seed: number, piece: number): string[] {
  // The wide factor keeps pieces of neighbouring seeds apart: seed 1, piece 2 gives 100005, while
  // seed 2, piece 1 gives 200007.
  const random = randomFrom(seed * 100_003 + piece);
  const pick = <Choice>(choices: readonly Choice[]) =>
    choices[Math.floor(random() * choices.length)] as Choice;
  const isLikely = (share: number) => random() < share;

  // Even pieces never leave the first chat, so staysInOneChat holds for them.
  const stays = piece % 2 === 0;
  const steps = ['open meera'];
  let place: 'chat' | 'cover' | 'home' = 'chat';
  const open = () => {
    place = 'chat';
    return `open ${pick(Object.keys(CHATS))}`;
  };
  // Gives the next step and updates place, so that no step is impossible where the user stands:
  // from home only a chat can be opened, and under a cover nothing can be written.
  const move = () => {
    if (place === 'home') return open();
    if (place === 'cover') {
      if (isLikely(0.5)) return open();
      place = 'chat';
      return 'uncover';
    }
    if (isLikely(stays ? 0.8 : 0.5)) {
      const words = isLikely(0.3) ? ` ${pick(WORDS)}` : '';
      return `write ${pick([1, 1, 1, 2, 3])}${words}`;
    }
    if (stays) return pick(['regenerate', 'hide', 'pause 2600']);
    if (isLikely(0.1)) {
      place = 'home';
      return pick(['reload', 'reload', 'close', 'kill', 'account']);
    }
    const next = pick(['open', 'open', 'leave', 'leave', 'cover', 'regenerate', 'hide']);
    if (next === 'open') return open();
    if (next === 'leave') place = 'home';
    if (next === 'cover') place = 'cover';
    return next;
  };

  let isCalm = true;
  for (let round = 0; round < ROUNDS; round += 1) {
    // A lasting fault may run on for several rounds, with others on top of it, before a calm is
    // drawn.
    if (!isCalm && isLikely(0.5)) {
      steps.push('calm');
      isCalm = true;
    }
    const fault = pick(FAULTS);
    const moves = [move(), ...(isLikely(0.5) ? [move()] : [])];
    // The fault strikes either before the moves or after them, so it can meet a message on its
    // way.
    steps.push(...(isLikely(0.5) ? [fault, ...moves] : [...moves, fault]), `pause ${pick(PAUSES)}`);
    if (LASTING.includes(fault)) isCalm = false;
  }
  return steps;
}

/**
 * The first step opens the chat and is left out. The pattern is tied to the start, so "uncover"
 * does not count as "cover".
 */
export const staysInOneChat = (steps: readonly string[]) =>
  !steps.slice(1).some((step) => /^(open|leave|cover|reload|close|kill|account)/.test(step));

/** Mulberry32. */
function randomFrom(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    // The shift makes the number unsigned, so the quotient is at least 0 and below 1, and pick
    // stays inside its list.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4_294_967_296;
  };
}
