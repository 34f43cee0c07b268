/**
 * Builds a background of tilted bubbles on a grid and lays a dark ellipse over its middle. The
 * size is exported so that whoever renders the fragment can match it.
 */
export const HISTORY_PATTERN = { width: 960, height: 264 };

const STEP = 88;

/** Rows of speech bubbles that fade towards the middle, where a day's total stands. */
export function historyPattern(): string {
  const { width, height } = HISTORY_PATTERN;
  const bubbles = [0, 1, 2, 3].flatMap((row) =>
    Array.from({ length: 12 }, (_, column) => {
      // Odd rows move by half a step, 44. Rows 0 and 3 are centred on the top and bottom edges,
      // which cut them.
      const x = (column + (row % 2) / 2) * STEP;
      const isReply = (row + column) % 2 === 1;
      // The mirror is applied after the turn, so replies lean the other way.
      const turn = isReply ? 'scale(-1 1) rotate(-10)' : 'rotate(-10)';
      return `<use href="#bubble" transform="translate(${x} ${row * STEP}) ${turn}"/>`;
    }),
  );
  return `
    <defs>
      <path id="bubble" d="M-14-18h28a10 10 0 0 1 10 10v12a10 10 0 0 1-10 10h-22l-16 10v-32a10 10 0 0 1 10-10ZM-12-7h24M-12 3h14"/>
      <radialGradient id="calm"><stop offset="0.25" stop-color="#1F1516"/><stop offset="1" stop-color="#1F1516" stop-opacity="0"/></radialGradient>
    </defs>
    <rect width="${width}" height="${height}" fill="#2B1416"/>
    <g fill="none" stroke="#F85A5F" stroke-opacity="0.26" stroke-width="3" stroke-linecap="round" stroke-linejoin="round">${bubbles.join('')}</g>
    <ellipse cx="${width / 2}" cy="${height / 2}" rx="${width * 0.58}" ry="${height * 1.6}" fill="url(#calm)"/>`;
}
