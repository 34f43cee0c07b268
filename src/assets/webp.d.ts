/** A picture file, as the image views take it. */
declare module '*.webp' {
  const source: number;
  export default source;
}
