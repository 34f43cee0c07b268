/*
 * Sorts a message's media into flags and first assets, from which `mediaSlotsOf` picks what a
 * bubble draws.
 */
import { type ChatMessage, MODALITY_TYPES } from '@/services/chat/chatMessage';

export type MediaInfo = ReturnType<typeof buildMediaInfo>;

/** What media a message carries: the one of its modality, or else its assets. */
export function buildMediaInfo({ modality, media_url, assets }: ChatMessage) {
  // Both parts are needed: a `video` modality without an address falls back to the assets. A
  // modality of another kind with an address, such as markdown, still hides the assets and sets
  // `hasMedia`, while all three modality flags stay false.
  const hasModality = Boolean(modality && media_url);
  const firstAsset = (type: string) =>
    hasModality ? undefined : assets?.find((asset) => asset.type === type);
  const videoAsset = firstAsset(MODALITY_TYPES.video);
  const audioAsset = firstAsset(MODALITY_TYPES.audio);
  const imageAsset = firstAsset(MODALITY_TYPES.image);

  return {
    hasModality,
    isVideoModality: hasModality && modality === MODALITY_TYPES.video,
    isAudioModality: hasModality && modality === MODALITY_TYPES.audio,
    isImageModality: hasModality && modality === MODALITY_TYPES.image,
    videoAsset,
    audioAsset,
    imageAsset,
    hasVideoAsset: Boolean(videoAsset),
    hasAudioAsset: Boolean(audioAsset),
    hasImageAsset: Boolean(imageAsset),
    hasMedia: hasModality || Boolean(videoAsset ?? audioAsset ?? imageAsset),
  };
}

export function hasAudio({ isAudioModality, hasAudioAsset }: MediaInfo): boolean {
  return isAudioModality || hasAudioAsset;
}
