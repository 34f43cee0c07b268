/** The bundler gives the address of such a file. */
declare module '*.wasm' {
  const address: string;
  export default address;
}

declare module 'sql.js/dist/sql-wasm-browser.js' {
  export { default } from 'sql.js';
}
