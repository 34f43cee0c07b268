/*
 * Shows pictures full screen, one to a page, with dots and a close button beneath. `PageRow`
 * reports the current page, which decides both the active dot and which pictures are mounted.
 * Picture, dots and button are placed from the same measured width and height, so they move
 * together when the window changes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { useWindowHeight } from '@/components/layout/useWindowHeight';
import { FRAME_RATIO } from '@/components/mediaPager/MediaPage';
import { PageDots, PageRow } from '@/components/mediaPager/PageRow';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import type { MediaItem } from '../data/botProfileViewModel';
import { RoundCloseButton } from '../roundButtons';
import { BlackStage } from './BlackStage';
import { mediaKey } from './mediaRules';

interface PagesProps {
  images: readonly MediaItem[];
  initialIndex: number;
  onClose: () => void;
}

const SIDE = S(16);
/** Kept free under the pictures. */
const BAND = S(160);

export function BotProfileImageViewerModal({
  visible,
  ...pages
}: PagesProps & { visible: boolean }) {
  return (
    <BlackStage visible={visible} label="Pictures" onClose={pages.onClose}>
      <Pages {...pages} />
    </BlackStage>
  );
}

function Pages({ images, initialIndex, onClose }: PagesProps) {
  const width = useColumnWidth();
  const height = useWindowHeight();
  // `initialIndex` counts only at the mount; a later value does not move this state.
  const [page, setPage] = useState(initialIndex);

  // In a low window the picture shrinks, so that the close button stays on the screen.
  const pictureHeight = Math.min((width - 2 * SIDE) / FRAME_RATIO, height - BAND - 2 * SIDE);
  // The page's bottom padding centres the picture in the space above the band. With a height of
  // 800, a band of 160 and a picture of 400, its lower edge lies at (640 + 400) / 2 = 520, and
  // dots and button are placed down from there.
  const pictureBottom = (height - BAND + pictureHeight) / 2;

  // Only the current page and its neighbours mount their picture: on page 3 those are 2, 3 and 4.
  // The others keep an empty box of the same size, so the pages do not shift.
  return (
    <>
      <PageRow count={images.length} initialIndex={initialIndex} onPage={setPage}>
        {images.map((image, position) => (
          <View key={mediaKey(image, position)} style={[styles.page, { width, height }]}>
            <View style={[styles.picture, { height: pictureHeight }]}>
              {Math.abs(position - page) <= 1 && (
                <OptimizedImage
                  uri={image.uri}
                  aria-label={image.title}
                  style={StyleSheet.absoluteFill}
                />
              )}
            </View>
          </View>
        ))}
      </PageRow>
      <PageDots
        count={images.length}
        activeIndex={page}
        inactiveColor={palette.neutral[500]}
        style={{ top: pictureBottom + S(16) }}
      />
      <RoundCloseButton
        isLarge
        onPress={onClose}
        style={[styles.close, { top: pictureBottom + S(48) }]}
      />
    </>
  );
}

/**
 * The picture's width follows from its height through `aspectRatio`, so limiting the height also
 * narrows it.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', paddingBottom: BAND },
  picture: {
    overflow: 'hidden',
    aspectRatio: FRAME_RATIO,
    borderRadius: S(16),
    backgroundColor: palette.neutral[1000],
  },
  close: { position: 'absolute', alignSelf: 'center' },
});
