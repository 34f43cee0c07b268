/*
 * Holds which media item is being viewed and renders a viewer for each kind, of which at most one
 * is visible. openMedia stores the chosen item and marks it open, and its resolved kind then
 * decides which viewer shows. Closing, whether from a viewer or because another screen covers this
 * one, lowers the flag alone. The caller must render viewerNodes, or opening an item shows
 * nothing.
 */
import { useState } from 'react';
import { useOnScreenCovered } from '@/components/lifecycle/useOnScreenCovered';
import { FullScreenVideoModal } from '@/components/video/fullScreen/FullScreenVideoModal';
import type { MediaItem, MediaKind } from '../data/botProfileViewModel';
import { BotProfileImageViewerModal } from './BotProfileImageViewerModal';
import { FullScreenAudioModal } from './FullScreenAudioModal';
import { FullScreenPdfModal } from './FullScreenPdfModal';
import { resolveKind } from './mediaRules';

export interface MediaLibrary {
  media: readonly MediaItem[];
  botName: string;
  botAvatar?: string | null;
}

/** A viewer fades out with what it showed, so a closing keeps the item. */
interface Viewing {
  item: MediaItem;
  isOpen: boolean;
}

/**
 * With neither kind nor isVideo this item resolves to a picture, so isOpen alone keeps the image
 * viewer shut at the start.
 */
const NOTHING: Viewing = { item: { uri: '' }, isOpen: false };

/** Opens each item in the viewer of its kind. */
export function useBotProfileMediaViewer({ media, botName, botAvatar }: MediaLibrary) {
  const [{ item, isOpen }, setViewing] = useState(NOTHING);
  const openMedia = (chosen: MediaItem) => setViewing({ item: chosen, isOpen: true });
  // The updater form reads the latest state, so a close called from an older render cannot bring
  // back an earlier item.
  const close = () => setViewing((viewing) => ({ ...viewing, isOpen: false }));
  // A link or a notification may open another screen meanwhile.
  useOnScreenCovered(close);

  const images = media.filter((entry) => resolveKind(entry) === 'image');
  // Compared by identity, not by address, so the same address listed twice still opens at the
  // entry pressed. An item that is not one of these objects gives -1, which is raised to 0 below.
  const imageIndex = images.indexOf(item);
  // An item has a single resolved kind, so `visible` can be true for one viewer at a time.
  const viewerOf = (kind: MediaKind) => ({
    visible: isOpen && resolveKind(item) === kind,
    onClose: close,
  });
  const bot = { botName, botAvatar };

  const viewerNodes = (
    <>
      <FullScreenVideoModal
        {...viewerOf('video')}
        {...bot}
        videoUrl={resolveKind(item) === 'video' ? item.uri : ''}
        showStartTalkingButton={false}
        onStartTalking={close}
      />
      <BotProfileImageViewerModal
        {...viewerOf('image')}
        images={images}
        initialIndex={Math.max(0, imageIndex)}
      />
      <FullScreenAudioModal {...viewerOf('audio')} {...bot} uri={item.uri} title={item.title} />
      <FullScreenPdfModal {...viewerOf('pdf')} uri={item.uri} title={item.title} />
    </>
  );

  return { openMedia, viewerNodes };
}
