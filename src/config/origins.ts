/** Where the backend is, for a phone build. */
export const apiOrigin = process.env.EXPO_PUBLIC_BASE_URL ?? '';
export const socketOrigin = process.env.EXPO_PUBLIC_SOCKET_URL ?? apiOrigin;
/** A phone shows no page. */
export const pageOrigin: string | null = null;
