/**
 * Builds a red disc on a dark rim with six white bars, each centred on y = 84: a height of 68 runs
 * from 50 to 118.
 */
const BAR_HEIGHTS = [22, 46, 68, 40, 56, 24];

/** A badge with the bars of a voice, in 168 × 168. */
export function waveform(): string {
  // The row spans 39.5 to 128.5, which centres it on 84.
  const bars = BAR_HEIGHTS.map(
    (height, index) =>
      `<rect x="${39.5 + index * 16}" y="${84 - height / 2}" width="9" height="${height}" rx="4.5" fill="#FFFFFF"/>`,
  );
  return `
    <linearGradient id="badge" x2="0" y2="1"><stop stop-color="#F85A5F"/><stop offset="1" stop-color="#B71B1E"/></linearGradient>
    <circle cx="84" cy="84" r="82" fill="#0D0D0D"/>
    <circle cx="84" cy="84" r="71" fill="url(#badge)"/>
    ${bars.join('')}`;
}
