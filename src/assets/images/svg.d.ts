/** A picture file, as the image views take it. */
declare module '*.svg' {
  const source: number;
  export default source;
}
