/*
 * Draws the media library's card: a horizontal strip of items under a header that opens the
 * gallery. A press on a thumb goes through `openMedia` to a viewer drawn by this card, while the
 * gallery gets the same library and runs the viewer hook for itself. Whether the gallery is open
 * is kept here.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { useOnScreenCovered } from '@/components/lifecycle/useOnScreenCovered';
import { renderScroller } from '@/components/scrolling/renderScroller';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import type { MediaItem } from '../data/botProfileViewModel';
import { SectionCard } from '../sections/SectionCard';
import { BotProfileMediaGalleryModal } from './BotProfileMediaGalleryModal';
import { mediaKey } from './mediaRules';
import { THUMB_HEIGHT, Thumb } from './tiles';
import { useBotProfileMediaViewer } from './useBotProfileMediaViewer';

interface BotProfileImagesProps {
  /** Of every kind. */
  images: readonly MediaItem[];
  botName: string;
  botAvatar?: string | null;
}

/** The card of the media library: a strip of its items, and the way to the gallery. */
export function BotProfileImages({ images, botName, botAvatar }: BotProfileImagesProps) {
  // One object for both the viewer hook and the gallery, so that they work on the same items and
  // the same bot.
  const library = { media: images, botName, botAvatar };
  const { openMedia, viewerNodes } = useBotProfileMediaViewer(library);
  const [isGalleryOpen, setIsGalleryOpen] = useState(false);
  const closeGallery = () => setIsGalleryOpen(false);
  useOnScreenCovered(closeGallery);

  // The viewers stand beside the list, not in its rows, so recycling a row cannot take an open one
  // away. A single item is both first and last.
  return (
    <SectionCard
      title={`Media Library (${images.length})`}
      headerRight={<Icon name="chevron-right" size={S(16)} color={palette.neutral[500]} />}
      onHeaderPress={() => setIsGalleryOpen(true)}
    >
      <View style={styles.strip}>
        <FlashList
          testID="media_strip"
          horizontal
          data={images}
          keyExtractor={mediaKey}
          renderItem={({ item, index }) => (
            <Thumb
              item={item}
              isFirst={index === 0}
              isLast={index === images.length - 1}
              onPress={openMedia}
            />
          )}
          ItemSeparatorComponent={ItemSeparator}
          renderScrollComponent={renderScroller}
          showsHorizontalScrollIndicator={false}
        />
      </View>
      <BotProfileMediaGalleryModal {...library} visible={isGalleryOpen} onClose={closeGallery} />
      {viewerNodes}
    </SectionCard>
  );
}

/**
 * Defined outside the card, because a component created during render would have a new identity
 * and be mounted afresh each time.
 */
function ItemSeparator() {
  return <View style={styles.separator} />;
}

/**
 * The strip is exactly one thumb high, which gives the horizontal list a bounded space to lay out
 * in.
 */
const styles = StyleSheet.create({
  strip: { height: THUMB_HEIGHT, marginBottom: S(4) },
  separator: { width: S(4) },
});
