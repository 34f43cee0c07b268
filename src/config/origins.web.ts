/** In a browser the server that delivered the page is the backend. */
export const apiOrigin = globalThis.location?.origin ?? 'http://localhost';
export const socketOrigin = apiOrigin;
export const pageOrigin: string | null = apiOrigin;
