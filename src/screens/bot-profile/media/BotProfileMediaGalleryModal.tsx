/*
 * Shows the whole media library as a grid inside a titled modal. The modal's own props are split
 * off, and the rest goes to `Grid`, which opens a pressed tile in a viewer.
 */
import { FlashList } from '@shopify/flash-list';
import { StyleSheet } from 'react-native';
import { columnsFor, S } from '@/platform/display/scaling';
import { mediaKey } from './mediaRules';
import { TitledModal } from './TitledModal';
import { BotProfileMediaTile } from './tiles';
import { type MediaLibrary, useBotProfileMediaViewer } from './useBotProfileMediaViewer';

interface GalleryProps extends MediaLibrary {
  visible: boolean;
  onClose: () => void;
}

export function BotProfileMediaGalleryModal({ visible, onClose, ...library }: GalleryProps) {
  return (
    <TitledModal visible={visible} title="Media Library" onClose={onClose}>
      <Grid {...library} />
    </TitledModal>
  );
}

/** Its viewers stand inside the gallery, so they lie above it and close onto it. */
function Grid(library: MediaLibrary) {
  const { openMedia, viewerNodes } = useBotProfileMediaViewer(library);
  // The viewers are siblings of the list, so recycling a tile leaves an open one alone.
  return (
    <>
      <FlashList
        data={library.media}
        numColumns={columnsFor(3)}
        keyExtractor={mediaKey}
        renderItem={({ item }) => <BotProfileMediaTile item={item} onPress={openMedia} />}
        contentContainerStyle={styles.grid}
        showsVerticalScrollIndicator={false}
      />
      {viewerNodes}
    </>
  );
}

/**
 * Padding the content, not the list, lets tiles scroll to the modal's edge.
 */
const styles = StyleSheet.create({ grid: { paddingHorizontal: S(16), paddingBottom: S(24) } });
