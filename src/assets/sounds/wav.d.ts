/** An asset's address in a browser, its number in the bundle on phones. */
declare module '*.wav' {
  const asset: string | number;
  export default asset;
}
