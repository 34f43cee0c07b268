import path from 'node:path';

/** Where what is drawn, filmed and spoken here is committed. */
export const MEDIA = path.join(__dirname, '..', 'media');
