/** Where the backend is, for a phone build. */
export const apiOrigin = requireAddress(process.env.EXPO_PUBLIC_BASE_URL);
export const socketOrigin = process.env.EXPO_PUBLIC_SOCKET_URL ?? apiOrigin;
/** A phone shows no page. */
export const pageOrigin: string | null = null;

/** Without one the app could only show a sign-in that leads nowhere. */
function requireAddress(address: string | undefined): string {
  if (address) return address;
  throw new Error('This build knows no server. `npm run android` and `npm run ios` give it one.');
}
