import { baseUrl } from './buildConfig';

const IMAGE_SERVICE = process.env.EXPO_PUBLIC_IMAGE_SERVICE_URL || `${baseUrl}/media`;

export const STUDIO_SUCCESS_BADGES = {
  live: { uri: `${IMAGE_SERVICE}/studio/badge-live.webp` },
  private: { uri: null },
};

/** Stands in for the cover of a published story that has none. */
export const STUDIO_SUCCESS_SAMPLE_BANNER = `${IMAGE_SERVICE}/characters/a-thousand-lanterns-cover.webp`;

/** Stands beside the author's own story in the preview of a feed. */
export const STUDIO_SAMPLE_STORY = {
  title: 'The Midnight Mail',
  posterUri: `${IMAGE_SERVICE}/characters/the-midnight-mail-cover.webp`,
};
