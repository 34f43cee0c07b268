import { baseUrl } from './buildConfig';

/** Schemes and hosts of our media servers, with commas between them; the backend is one always. */
const MEDIA_HOSTS = [baseUrl, ...(process.env.EXPO_PUBLIC_MEDIA_HOSTS ?? '').split(',')]
  .map((host) => host.trim())
  .filter(Boolean);

export const isOwnMedia = (address: string): boolean =>
  MEDIA_HOSTS.some((host) => address.startsWith(`${host}/`));
