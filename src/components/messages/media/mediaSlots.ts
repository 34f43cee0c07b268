import type { ChatMessage, MessageAsset } from '@/services/chat/chatMessage';
import type { MediaInfo } from './mediaInfo';

export interface MediaSlots {
  grid?: readonly MessageAsset[];
  video?: MessageAsset;
  audio?: MessageAsset;
  image?: MessageAsset;
}

/** What a bubble draws of a message's media. Several assets make a grid, and nothing beside it. */
export function mediaSlotsOf(message: ChatMessage, info: MediaInfo): MediaSlots {
  const { assets = [], modality = '', media_url = '', thumbnail_url, duration } = message;
  if (!info.hasMedia) return {};
  if (assets.length > 1) return { grid: assets };

  const own = { type: modality, url: media_url, thumbnail_url, duration };
  return {
    video: info.isVideoModality ? own : info.videoAsset,
    audio: info.isAudioModality ? own : info.audioAsset,
    image: info.isImageModality ? own : info.imageAsset,
  };
}
