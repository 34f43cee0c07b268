/*
 * Chooses how to draw a message's media. `mediaSlotsOf` sorts the media into slots, and each
 * filled slot goes to its own component with a spoken name and the handler it needs. A grid stands
 * alone; otherwise video, audio and picture follow in that order.
 */
import type { SharedValue } from 'react-native-reanimated';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { AudioMessage } from '../audio/AudioMessage';
import type { BubbleHandlers } from '../messageProps';
import { mediaNameOf } from '../spokenText';
import { ChatImage } from './ChatImage';
import { MultiAssetGrid } from './MultiAssetGrid';
import type { MediaInfo } from './mediaInfo';
import { mediaSlotsOf } from './mediaSlots';
import { VideoMessage } from './VideoMessage';

interface MessageMediaProps
  extends Pick<BubbleHandlers, 'onVideoPress' | 'onImagePress' | 'onRetryVoiceUpload'> {
  item: ChatMessage;
  mediaInfo: MediaInfo;
  /**
   * Reaches only the voice message; the other media take no part in the flash.
   */
  redFlash?: SharedValue<number>;
}

/** What a message carries beside its text, as wide as its bubble. */
export function MessageMedia({
  item,
  mediaInfo,
  onVideoPress,
  onImagePress,
  onRetryVoiceUpload,
  redFlash,
}: MessageMediaProps) {
  // Part of the voice message's key: another message in the same place mounts a fresh one and does
  // not take over its state.
  const { id } = item;
  const { grid, video, audio, image } = mediaSlotsOf(item, mediaInfo);
  // Returns before the single slots are looked at, so a message with a grid shows nothing else
  // here.
  if (grid) return <MultiAssetGrid assets={grid} name={mediaNameOf(item)} />;

  // A video appears only when there is a handler to open it, whereas a picture without one is
  // still drawn but cannot be pressed.
  return (
    <>
      {video && onVideoPress && (
        <VideoMessage
          name={mediaNameOf(item, video.duration)}
          videoUrl={video.url}
          thumbnailUrl={video.thumbnail_url}
          onPress={() => onVideoPress(video.url)}
        />
      )}
      {audio && (
        <AudioMessage
          key={`audio-${id}`}
          name={mediaNameOf(item, audio.duration)}
          messageId={id}
          audioUrl={audio.url}
          duration={audio.duration}
          fromBot={item.fromBot}
          isUploading={item.isUploading}
          uploadProgress={item.uploadProgress}
          uploadError={item.uploadError}
          retryCount={item.retryCount}
          onRetry={onRetryVoiceUpload && (() => onRetryVoiceUpload(id))}
          redFlash={redFlash}
        />
      )}
      {image && (
        <ChatImage
          uri={image.url}
          messageId={id}
          onImagePress={onImagePress}
          openLabel={`Open picture, ${mediaNameOf(item)}`}
        />
      )}
    </>
  );
}
